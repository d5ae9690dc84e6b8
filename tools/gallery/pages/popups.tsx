/*
 * Opens two kinds of pop-up from four buttons and lists confirmed answers as text. A single state
 * value says which one is open, so two can't be open together. The bottom pop-up is mounted just
 * while it is needed, whereas the confirm modal stays mounted and is switched through isVisible.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { ICON_TYPE } from '@/design/icons';
import { AppText } from '@/design/text';
import { SPACING } from '@/design/theme';

export function Page() {
  // Two values share each component: 'top' is the bottom pop-up with stickToTop and showShadow,
  // and 'busy' is the confirm modal with actionInProgress.
  const [open, setOpen] = useState<'popup' | 'top' | 'confirm' | 'busy'>();
  const [reports, setReports] = useState<string[]>([]);
  // Returns a handler instead of reporting at once. The updater form adds to the latest list, so
  // quick successive reports don't overwrite each other.
  const report = (name: string) => () => setReports((all) => [...all, name]);
  const close = () => setOpen(undefined);

  return (
    <View style={styles.screen}>
      <Button label="Pop-up" onPress={() => setOpen('popup')} />
      <Button label="At the top" onPress={() => setOpen('top')} />
      <Button label="Confirm" onPress={() => setOpen('confirm')} />
      <Button label="Busy" onPress={() => setOpen('busy')} />
      <AppText testID="reports" text={reports.join(' ')} />
      {(open === 'popup' || open === 'top') && (
        <BottomPopupModal
          title="Customise program"
          onClosePressed={close}
          stickToTop={open === 'top'}
          showShadow={open === 'top'}
        >
          <AppText text="How many days a week do you want to train?" />
          <Button label="Save" size={BUTTON_SIZE.Large} style={styles.below} onPress={close} />
        </BottomPopupModal>
      )}
      <ActionConfirmModal
        isVisible={open === 'confirm' || open === 'busy'}
        theme="Referral Consent"
        iconHeader={ICON_TYPE.Trophy}
        title="Swap your challenge?"
        description="Joining this challenge will replace your current one."
        confirmText="Yes"
        actionInProgress={open === 'busy'}
        onConfirm={() => {
          // The second pair of parentheses runs the handler that report returns; without it
          // nothing would be recorded.
          report('confirmed')();
          // Visibility follows open, so it has to be cleared here as well as on decline.
          close();
        }}
        onDecline={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { height: 844, padding: SPACING.M, gap: SPACING.Xs },
  below: { marginTop: SPACING.M },
});

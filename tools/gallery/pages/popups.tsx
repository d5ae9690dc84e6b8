import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { BottomSheetHeader } from '@/components/popups/BottomSheetHeader';
import { type SheetHandle, TrackedBottomSheet } from '@/components/popups/TrackedBottomSheet';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { ICON_TYPE } from '@/design/icons';
import { AppText, H3 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';

export function Page() {
  const sheet = useRef<SheetHandle>(null);
  const [open, setOpen] = useState<'popup' | 'top' | 'confirm' | 'busy'>();
  const [reports, setReports] = useState<string[]>([]);
  const report = (name: string) => () => setReports((all) => [...all, name]);
  const close = () => setOpen(undefined);

  return (
    <GestureHandlerRootView style={styles.screen}>
      <Button label="Sheet" onPress={() => sheet.current?.snapTo(1)} />
      <Button label="Pop-up" onPress={() => setOpen('popup')} />
      <Button label="At the top" onPress={() => setOpen('top')} />
      <Button label="Confirm" onPress={() => setOpen('confirm')} />
      <Button label="Busy" onPress={() => setOpen('busy')} />
      <AppText testID="reports" text={reports.join(' ')} />
      <TrackedBottomSheet
        ref={sheet}
        theme="Gallery Sheet"
        snapPoints={[0, 300]}
        renderHeader={() => <BottomSheetHeader />}
        renderContent={() => (
          <View style={styles.sheet}>
            <H3 text="Choose a day" />
            <Button label="In the sheet" onPress={report('pressed')} />
          </View>
        )}
        onOpenStart={report('openStart')}
        onOpenEnd={report('openEnd')}
        onCloseStart={report('closeStart')}
        onCloseEnd={report('closeEnd')}
      />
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
          report('confirmed')();
          close();
        }}
        onDecline={close}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  screen: { height: 844, padding: SPACING.M, gap: SPACING.Xs },
  sheet: {
    flex: 1,
    padding: SPACING.M,
    gap: SPACING.Xs,
    backgroundColor: PrimaryColour.White,
  },
  below: { marginTop: SPACING.M },
});

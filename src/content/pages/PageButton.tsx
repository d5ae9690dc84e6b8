import { StyleSheet, View } from 'react-native';
import { BottomFadeOverlay } from '@/components/small/BottomFadeOverlay';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { SPACING } from '@/design/theme';
import { useFootRoom } from '@/shell/screen/TabBarRoom';

type PageButtonProps = { testID: string; label: string; onPress: () => void };

/** Leads on from a page, over whose foot it stands. */
export function PageButton(button: PageButtonProps) {
  const footRoom = useFootRoom();
  return (
    <>
      <BottomFadeOverlay />
      <View style={[styles.foot, { bottom: footRoom + SPACING.Xs }]}>
        <Button {...button} size={BUTTON_SIZE.Large} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: SPACING.S, right: SPACING.S },
});

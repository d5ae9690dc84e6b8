import { StyleSheet } from 'react-native';
import { ButtonText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { pallette, Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { HomeIcon } from './drawings';
import { HeaderButton } from './HeaderButton';

export type BackControlProps = {
  navigation?: Navigation;
  canGoBack?: boolean;
  /** Runs in place of the usual way back. */
  customGoBack?: () => void;
  /** The way back may leave the stack; otherwise it ends at the first screen of the stack. */
  goBackToPreviousStack?: boolean;
  /** Shows a house in place of the arrow. */
  goBackHome?: boolean;
  hideBackText?: boolean;
  backNavColor?: string;
  /** Puts the control into a white circle. */
  circleBack?: boolean;
  /** For headers over dark pictures. */
  themeLight?: boolean;
  lightHeaderContent?: boolean;
};

export function BackControl({
  goBackHome,
  hideBackText,
  backNavColor = PrimaryColour.Midnight,
  circleBack,
  themeLight,
  lightHeaderContent,
  ...way
}: BackControlProps) {
  return (
    <Touchable
      testID="navBackBtn"
      aria-label={goBackHome ? 'Home' : ButtonText.BACK}
      hitSlop={circleBack ? SPACING.Xxs : undefined}
      disabled={lightHeaderContent}
      onPress={backAction(way)}
      style={[
        styles.row,
        circleBack ? Styles.circleBack : styles.room,
        lightHeaderContent && styles.faded,
      ]}
    >
      {goBackHome ? (
        <HomeIcon fill={themeLight ? PrimaryColour.White : pallette.brandNavy} />
      ) : (
        <>
          <SvgIcons type={ICON_TYPE.ArrowLeft} size={ICON_SIZE.S} fill={backNavColor} />
          {!hideBackText && <AppText text={ButtonText.BACK} color={backNavColor} />}
        </>
      )}
    </Touchable>
  );
}

/** An arrow alone. */
export const BareBackControl = ({ themeLight, lightHeaderContent, ...way }: BackControlProps) => (
  <HeaderButton
    aria-label={ButtonText.BACK}
    disabled={lightHeaderContent}
    onPress={backAction(way)}
    style={styles.bare}
  >
    <SvgIcons
      type={ICON_TYPE.ArrowLeft}
      fill={themeLight ? PrimaryColour.White : PrimaryColour.Midnight}
    />
  </HeaderButton>
);

function backAction({
  navigation,
  canGoBack,
  customGoBack,
  goBackToPreviousStack,
}: BackControlProps) {
  if (customGoBack) return () => customGoBack();
  if (!canGoBack) return undefined;
  return () => (goBackToPreviousStack ? navigation?.goBack() : navigation?.pop());
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // For a finger, without moving what stands around it.
  room: { padding: SPACING.Xxs, margin: -SPACING.Xxs },
  faded: { opacity: 0.5 },
  bare: { alignItems: 'flex-start' },
});

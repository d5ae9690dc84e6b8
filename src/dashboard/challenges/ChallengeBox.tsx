import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { askToQuit } from '@/challenges/askToQuit';
import { CHALLENGE_TEXT } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';

type ChallengeBoxProps = {
  challengeId: string;
  canDismiss: boolean;
  /** She does not want it. */
  onDismiss: () => void;
  children: ReactNode;
};

/** What stands around a challenge: she can send it away once it has started without her. */
export function ChallengeBox({ challengeId, canDismiss, onDismiss, children }: ChallengeBoxProps) {
  const ask = () => askToQuit(CHALLENGE_TEXT.QUIT_NO_JOIN_TEXT, onDismiss);
  return (
    <View testID={`challengeBox-${challengeId}`}>
      {children}
      {canDismiss && (
        <Touchable
          aria-label={CHALLENGE_TEXT.DISMISS}
          hitSlop={12}
          onPress={ask}
          style={styles.dismiss}
        >
          <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.S} />
        </Touchable>
      )}
    </View>
  );
}

export const JoinedPill = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.pill, style]}>
    <AppText
      text={CHALLENGE_TEXT.JOINED}
      uppercase
      fontSize={FONT_SIZE.S}
      weight={WEIGHT.SemiBold}
      color={PrimaryColour.White}
    />
  </View>
);

const styles = StyleSheet.create({
  // Seen on any picture.
  dismiss: {
    position: 'absolute',
    top: 16,
    right: 10,
    padding: 5,
    borderRadius: 14,
    backgroundColor: PrimaryColour.White,
  },
  pill: {
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: SPACING.Xxs,
    borderRadius: 14,
    backgroundColor: SecondaryColour.Turquoise,
  },
});

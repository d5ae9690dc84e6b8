import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { askToQuit } from '@/challenges/askToQuit';
import { DismissButton } from '@/components/small/DismissButton';
import { CHALLENGE_TEXT } from '@/constants/texts';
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
        <DismissButton aria-label={CHALLENGE_TEXT.DISMISS} onPress={ask} style={styles.dismiss} />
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
  dismiss: { top: 16 },
  pill: {
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: SPACING.Xxs,
    borderRadius: 14,
    backgroundColor: SecondaryColour.Turquoise,
  },
});

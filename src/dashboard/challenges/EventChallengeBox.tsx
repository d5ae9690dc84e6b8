import { StyleSheet } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { STATS_INTERVAL } from '@/constants/enums';
import { NavigationScreens } from '@/constants/routes';
import { CHALLENGE_TEXT } from '@/constants/texts';
import { Button } from '@/design/buttons';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { JoinedPill } from './ChallengeBox';
import type { ChallengeViewProps } from './ChallengeViewProps';

/** A goal for some weeks, with a badge at its end. */
export function EventChallengeBox({
  navigation,
  challenge,
  isJoined,
  hasStarted,
}: ChallengeViewProps) {
  const isRunning = isJoined && hasStarted;
  const openChallenge = () =>
    navigation.navigate(NavigationScreens.EVENT_CHALLENGE_SCREEN, { challengeId: challenge.id });
  const openProgress = () =>
    navigation.navigate(NavigationScreens.SHARE_STATS, { interval: STATS_INTERVAL.Month });

  return (
    <AdvancedBackgroundImage
      url={challenge.backgroundImageUrl}
      noPlaceholderBackground
      style={[styles.box, { backgroundColor: challenge.color ?? PrimaryColour.WarmYellow }]}
    >
      <AdvancedImage url={challenge.logoImageUrl} width={129.6} height={97.2} style={styles.logo} />
      {isJoined && <JoinedPill />}
      <AppText text={challenge.description ?? ''} textAlign="center" />
      <Button
        label={isRunning ? CHALLENGE_TEXT.VIEW_PROGRESS : CHALLENGE_TEXT.VIEW_CHALLENGE}
        onPress={isRunning ? openProgress : openChallenge}
      />
      {isRunning && (
        <AppText
          text={CHALLENGE_TEXT.VIEW_CHALLENGE}
          color={PrimaryColour.ActiveBlue}
          onPress={openChallenge}
        />
      )}
    </AdvancedBackgroundImage>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: SPACING.Xxs, padding: SPACING.M, borderRadius: 16 },
  logo: { width: 129.6, height: 97.2, backgroundColor: 'transparent' },
});

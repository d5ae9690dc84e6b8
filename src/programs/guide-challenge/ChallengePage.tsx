import { StyleSheet, View } from 'react-native';
import { ParallaxHeroScrollView } from '@/components/overview/ParallaxHeroScrollView';
import { PictureShade } from '@/components/small/PictureShade';
import { WorkoutTypes } from '@/constants/enums';
import { ButtonText, ImmutableText } from '@/constants/texts';
import { AppText, FONT_SIZE, H2 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { formatDifficulties } from '@/helpers/programLabels';
import { getTrainerNamesForProgram, withNames } from '@/helpers/trainers';
import {
  formatFrequencyToDisplay,
  getGuideChallengeFrequencyToDisplay,
} from '../rules/frequencies';
import type { GuideChallenge } from '../types';
import { ExtraInfoBar } from './ExtraInfoBar';
import { PreviewVideoButton } from './PreviewVideoButton';
import { ScreenTitleBanner } from './ScreenTitleBanner';

type ChallengePageProps = {
  challenge: GuideChallenge;
  /** Stands on the picture. */
  bannerText: string;
  goBack: () => void;
  onDetailViewed: () => void;
  onVideoPreviewPressed: (url: string) => void;
};

/** What a challenge is about. */
export function ChallengePage({
  challenge,
  bannerText,
  goBack,
  onDetailViewed,
  onVideoPreviewPressed,
}: ChallengePageProps) {
  const { name, trainers, difficulties, short_description, workout_colour } = challenge;
  const { video_preview_url: video } = challenge;
  return (
    <ParallaxHeroScrollView
      data={challenge}
      goBack={goBack}
      navTheme
      workoutColour={workout_colour}
      renderHeroImageOverlay={() => (
        <View style={styles.picture}>
          <PictureShade text="bottom" />
          <H2 text={bannerText} color={PrimaryColour.White} style={styles.bannerText} />
          {video && <PreviewVideoButton onPressed={() => onVideoPreviewPressed(video)} />}
        </View>
      )}
      renderContent={() => (
        <View style={styles.content}>
          <ScreenTitleBanner
            title={name}
            subtitle={withNames(getTrainerNamesForProgram(trainers))}
            labelRight={formatDifficulties(difficulties)}
          />
          <ExtraInfoBar
            details={detailsOf(challenge)}
            actionLabel={ButtonText.VIEW_DETAIL}
            onPressAction={onDetailViewed}
          />
          <AppText text={short_description ?? ''} fontSize={FONT_SIZE.S} />
        </View>
      )}
    />
  );
}

function detailsOf(challenge: GuideChallenge) {
  const { duration_weeks, duration_workouts, workout_colour, workout_frequency } = challenge;
  const frequency =
    workout_colour === WorkoutTypes.GUIDE_CHALLENGE
      ? getGuideChallengeFrequencyToDisplay(challenge)
      : formatFrequencyToDisplay(workout_frequency);
  return [
    duration_weeks ? { text: String(duration_weeks), unit: ImmutableText.WEEKS } : undefined,
    { text: frequency, unit: ImmutableText.A_WEEK },
    duration_workouts ? { text: String(duration_workouts), unit: ImmutableText.MINS } : undefined,
  ];
}

const styles = StyleSheet.create({
  picture: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: SPACING.Xxs,
    padding: SPACING.M,
  },
  bannerText: { flex: 1 },
  content: { gap: SPACING.M, padding: SPACING.M },
});

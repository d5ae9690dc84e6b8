import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import workoutComplete from '@/assets/animations/workoutComplete.json';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { PictureShade } from '@/components/small/PictureShade';
import { POSTER_LAYOUT, PosterTitle } from '@/components/small/PosterTitle';
import { DeviceWidth } from '@/constants/appConstants';
import { WorkoutsText } from '@/constants/texts';
import { Styles } from '@/design/styles';
import { FONT_SIZE, H2 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { savedFileAddress } from '@/platform/savedFiles';
import { VectorAnimation } from '@/platform/VectorAnimation';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';
import { summaryLines, WorkoutSummary } from './WorkoutSummary';

type WorkoutCompleteOverviewProps = {
  finished: CompletedWorkout;
  /** It fills more of a picture than of the screen. */
  isCapturing: boolean;
};

/** Celebrates a finished workout on its picture, with what was done in rounds or against the clock. */
export function WorkoutCompleteOverview({ finished, isCapturing }: WorkoutCompleteOverviewProps) {
  const { workout } = finished;
  const [isPictureThere, setPictureThere] = useState(false);
  const hero = isCapturing
    ? Styles.heroContainerWorkoutCompleteCaptureMode
    : Styles.heroContainerWorkoutComplete;
  // A part of a point would leave a bright line under the picture.
  const height = Math.round(hero.height);
  const lines = summaryLines(finished);

  return (
    <AdvancedBackgroundImage
      {...(lines.length > 0 ? { alternative: AlternativeImageType.CIRCUITS } : pictureOf(finished))}
      height={height}
      forcedLoad
      noPlaceholderBackground
      onLoadEnd={() => setPictureThere(true)}
      style={styles.hero}
    >
      {!isCapturing && <PictureShade text="bar" />}
      <View style={styles.texts}>
        <PictureShade text="behind" />
        <VectorAnimation
          source={workoutComplete}
          playing={isPictureThere}
          style={[styles.animation, { height: medalSize(height) }]}
        />
        <PosterTitle
          layout={POSTER_LAYOUT.BETTER_FIRST}
          betterTimesText={WorkoutsText.WORKOUT}
          betterTimeStyle={styles.firstLine}
          zaravovadiText={WorkoutsText.COMPLETE.toUpperCase()}
          zaravovadiSize={FONT_SIZE.Mh2}
          zaravovadiColor={PrimaryColour.White}
        />
        <H2 text={workout.name} color={PrimaryColour.White} textAlign="center" />
        <WorkoutSummary lines={lines} />
      </View>
    </AdvancedBackgroundImage>
  );
}

/** On a low picture it is smaller, so that it leaves her face free. */
const medalSize = (height: number) => Math.min(DeviceWidth / 2, 0.9 * height - 260);

const pictureOf = ({ workout, offline }: CompletedWorkout) =>
  offline && workout.image
    ? { isOffline: true, offline: savedFileAddress(workout.image) }
    : { url: workout.image, alternative: AlternativeImageType.WORKOUT };

const styles = StyleSheet.create({
  hero: { justifyContent: 'flex-end' },
  texts: {
    alignItems: 'center',
    gap: SPACING.Xxxs,
    paddingHorizontal: SPACING.S,
    paddingBottom: SPACING.S,
  },
  // The rays around the medal may lie over the title.
  animation: { aspectRatio: 1, marginBottom: -SPACING.L },
  // It lies over the line below it.
  firstLine: { marginBottom: -SPACING.Xxs },
});

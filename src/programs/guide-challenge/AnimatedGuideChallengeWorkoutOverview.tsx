import type { ComponentProps } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ParallaxOverviewList } from '@/components/overview/ParallaxOverviewList';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { Styles } from '@/design/styles';
import { GraysColour, SPACING } from '@/design/theme';
import { formatDifficulties } from '@/helpers/programLabels';
import { getTrainerNamesForProgram, withNames } from '@/helpers/trainers';
import type { GuideChallenge, GuideChallengeWorkoutGroup } from '../types';
import { ScreenTitleBanner } from './ScreenTitleBanner';

type AnimatedGuideChallengeWorkoutOverviewProps<Item> = Omit<
  ComponentProps<typeof ParallaxOverviewList<GuideChallengeWorkoutGroup<Item>>>,
  'workout' | 'keyExtractor' | 'renderListHeaderComponent'
> & {
  challenge: GuideChallenge;
  difficulties?: readonly string[];
};

/** A challenge with its workouts, group by group. */
export const AnimatedGuideChallengeWorkoutOverview = <Item,>({
  challenge,
  difficulties,
  ...list
}: AnimatedGuideChallengeWorkoutOverviewProps<Item>) => (
  <ParallaxOverviewList
    {...list}
    workout={challenge}
    workoutColour={challenge.workout_colour}
    keyExtractor={({ groupName = '' }) => groupName}
    renderListHeaderComponent={(scrollY) => (
      <Animated.View style={[styles.head, { opacity: fading(scrollY, 1, 0.5) }]}>
        <Animated.View style={{ opacity: fading(scrollY, 0.7, 0) }}>
          <ScreenTitleBanner
            title={challenge.name}
            subtitle={withNames(getTrainerNamesForProgram(challenge.trainers))}
            labelRight={formatDifficulties(difficulties)}
          />
        </Animated.View>
        <CollapsibleText text={challenge.description ?? ''} baseFontStyle={styles.description} />
      </Animated.View>
    )}
    initialNumToRender={2}
    isPlannedWorkout
    hideCalendarIcon
  />
);

/** From 0.3 of the picture's height on, down to an opacity at `end`. */
const fading = (scrollY: Animated.Value, end: number, opacity: number) =>
  scrollY.interpolate({
    inputRange: [0.3, end].map((share) => share * Styles.workoutOverviewHeaderHeight.height),
    outputRange: [1, opacity],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({
  head: {
    gap: SPACING.S,
    marginBottom: SPACING.S,
    padding: SPACING.Xs,
    paddingTop: SPACING.M,
    borderBottomWidth: 1,
    borderColor: GraysColour.LighterGray,
  },
  description: { fontSize: 14 },
});

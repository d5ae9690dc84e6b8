/*
 * Derives what is shown and reported for workouts that may belong to a guide challenge.
 * `workout_colour` decides whether a workout counts as one: if so, its group name and day are
 * shown, otherwise its category and difficulty. Grouping goes by the group name alone and does not
 * look at the colour. The analytics work from a registration, not from a workout.
 */
import { WorkoutTypes } from '@/constants/enums';
import { ImmutableText } from '@/constants/texts';
import { groupInOrder } from './lists';
import { getTrainerDisplayName, type TrainerName } from './trainers';
import { feUnitTypeFormat } from './units';

export type GuideChallengeWorkout = {
  workout_colour?: string | null;
  guide_challenge_workout_group?: { name: string } | null;
  day_number?: number | null;
  category?: { name: string } | null;
  difficulty?: string | null;
};

/**
 * Undefined without a group; such workouts end up together under an undefined `groupName`.
 */
const groupNameOf = (workout: GuideChallengeWorkout) => workout.guide_challenge_workout_group?.name;

/**
 * `workoutOf` lets plain workouts and records that wrap one share this code. Groups stand in the
 * order in which their names first appear: Legs, Abs, Legs gives Legs with two items, then Abs.
 */
const groupsOf = <Item>(items: readonly Item[], workoutOf: (item: Item) => GuideChallengeWorkout) =>
  [...groupInOrder(items, (item) => groupNameOf(workoutOf(item)))].map(([groupName, data]) => ({
    groupName,
    data,
  }));

export const groupGuideChallengeWorkouts = <Workout extends GuideChallengeWorkout>(
  workouts: readonly Workout[],
) => groupsOf(workouts, (workout) => workout);

export const groupGuideChallengeUserWorkouts = <
  UserWorkout extends { workout: GuideChallengeWorkout },
>(
  userWorkouts: readonly UserWorkout[],
) => groupsOf(userWorkouts, (userWorkout) => userWorkout.workout);

/**
 * False without a workout. The category and difficulty texts below depend on this check too, so a
 * change here reaches them.
 */
export const canLogGuideChallengeWorkout = (workout?: GuideChallengeWorkout | null) =>
  workout?.workout_colour === WorkoutTypes.GUIDE_CHALLENGE;

export const getOnDemandCategory = (workout: GuideChallengeWorkout) =>
  canLogGuideChallengeWorkout(workout) ? groupNameOf(workout) : workout.category?.name;

/**
 * In a challenge, a missing day gives an empty text; it does not fall back to the difficulty.
 */
export const getOnDemandWorkoutDifficulty = (workout: GuideChallengeWorkout) =>
  canLogGuideChallengeWorkout(workout) ? dayName(workout) : feUnitTypeFormat(workout.difficulty);

/** "Day 3"; nothing for a workout that has no day. */
export const dayName = ({ day_number }: GuideChallengeWorkout) =>
  day_number ? `${ImmutableText.DAY} ${day_number}` : '';

export type UserGuideChallenge = {
  guide_challenge: { name: string; trainers: readonly TrainerName[] };
  current_week: number;
  workout_frequency: string;
  difficulties: unknown;
};

export const getGuideChallengeWorkoutAnalytics = (registration: UserGuideChallenge) => ({
  'Challenge Name': registration.guide_challenge.name,
  'Challenge Week Number': registration.current_week,
  'Challenge Frequency': registration.workout_frequency,
  'Challenge Difficulty': registration.difficulties,
  'Challenge Trainer Name': registration.guide_challenge.trainers.map(getTrainerDisplayName),
});

import { EXERCISE_GROUPING, EXERCISE_TYPE as exerciseTypes } from '@/constants/contentModel';
import type { ValueOf } from '@/constants/valueOf';

/** A workout's `type_of_workout`. */
export const TYPE_OF_WORKOUT = {
  StandardWorkout: 'standard',
  GuideChallenge: 'guide_challenge',
  LiveWorkout: 'live_workout',
  VideoWorkout: 'video_workout',
} as const;
export type TYPE_OF_WORKOUT = ValueOf<typeof TYPE_OF_WORKOUT>;

/** What follows the last exercise. */
export enum WorkoutCompletionFlow {
  STANDARD = 0,
  /** Completion leads back to the challenge. */
  COMPETITION_CHALLENGE = 1,
  /** The completion screen gets the totals of the circuits. */
  CIRCUIT = 2,
  FINAL_COMPETITION_CHALLENGE = 3,
}

const byValue = <Value extends string>(table: Record<string, Value>) =>
  Object.fromEntries(Object.values(table).map((value) => [value, value])) as {
    readonly [Key in Value]: Key;
  };

/** The `grouping_type` of a group of exercises. The server may send others, which follow no rule. */
export const ExerciseGroupingTypes = byValue(EXERCISE_GROUPING);
export type ExerciseGroupingTypes = ValueOf<typeof ExerciseGroupingTypes>;

/** The technique of an exercise's sets, its `exercise_type`. */
export const EXERCISE_TYPE = byValue(exerciseTypes);
export type EXERCISE_TYPE = ValueOf<typeof EXERCISE_TYPE>;

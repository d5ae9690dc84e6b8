import { workoutTypes } from '@/constants/workoutTypes';
import { beUnitTypeFormat } from '@/helpers/units';
import { ExerciseGroupingTypes, WorkoutCompletionFlow } from '../enums';
import { mapV3WorkoutGroupNameToV2 } from '../rules/exerciseGroups';
import { getGroupingTypeForWorkoutExercise } from '../rules/grouping';
import type { Workout, WorkoutExercise } from '../types';

/** The workout with what the server leaves to the app: the keys of its groups, and what follows its end. */
export const normaliseWorkout = (workout: Workout): Workout => ({
  ...workout,
  exercises: workout.exercises?.map((slot) => ({ ...slot, exercise_group: groupKeyOf(slot) })),
  completionFlow: completionFlowOf(workout),
});

function groupKeyOf({ workout_group, exercise_group }: WorkoutExercise) {
  const name = workout_group?.name;
  if (!name) return exercise_group ?? '';
  const olderKeys: Partial<Record<string, string>> = mapV3WorkoutGroupNameToV2;
  return beUnitTypeFormat(olderKeys[name] ?? name);
}

function completionFlowOf({ workout_colour, exercises }: Workout) {
  if (workout_colour === workoutTypes.COMPETITION_CHALLENGE) {
    return WorkoutCompletionFlow.COMPETITION_CHALLENGE;
  }
  return exercises?.some(
    (slot) => getGroupingTypeForWorkoutExercise(slot) === ExerciseGroupingTypes.CIRCUIT,
  )
    ? WorkoutCompletionFlow.CIRCUIT
    : WorkoutCompletionFlow.STANDARD;
}

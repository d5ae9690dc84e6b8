import { ExerciseGroupingTypes } from '../enums';
import type { WorkoutLogs } from '../state/logEntry';
import type { TrackedSet, WorkoutExercise } from '../types';
import { shouldAdjustSetsForWorkoutExercise } from './benchmarkCards';
import { getGroupingTypeForWorkoutExercise } from './grouping';

/**
 * The sets of an exercise as the member has logged them, else as planned. Where the player itself writes down what was
 * done, that is a single set, which must not take the place of the plan.
 */
export function adjustedSets(
  slot: WorkoutExercise,
  logs: WorkoutLogs,
  workoutId: number | string,
): TrackedSet[] {
  const logged = logs[workoutId]?.[0]?.exercises.find(
    ({ workoutExerciseId }) => workoutExerciseId === slot.id,
  );
  const isHers =
    shouldAdjustSetsForWorkoutExercise(slot) &&
    getGroupingTypeForWorkoutExercise(slot) !== ExerciseGroupingTypes.EMOM;
  return (isHers && logged?.sets.length ? logged.sets : slot.sets) ?? [];
}

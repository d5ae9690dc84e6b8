import { ExerciseGroupingTypes } from '../enums';
import { findEntry, placeInLog, type WorkoutLog } from '../state/logEntry';
import type { Exercise, TrackedSet, WorkoutExercise } from '../types';
import { shouldAdjustSetsForWorkoutExercise } from './benchmarkCards';
import { getGroupingTypeForWorkoutExercise } from './grouping';

/**
 * The sets of what she does in a slot, as she has logged them, else as planned. Where the player itself writes down what
 * was done, that is a single set, which must not take the place of the plan.
 */
export function adjustedSets(
  slot: WorkoutExercise,
  exercise: Exercise,
  log: WorkoutLog | undefined,
): TrackedSet[] {
  const isHers =
    shouldAdjustSetsForWorkoutExercise(slot) &&
    getGroupingTypeForWorkoutExercise(slot) !== ExerciseGroupingTypes.EMOM;
  const logged = isHers && log ? findEntry(log, placeInLog(slot, exercise))?.sets : undefined;
  return (logged?.length ? logged : slot.sets) ?? [];
}

/*
 * Decides whether a slot counts as a benchmark. A grouping type that contains BENCHMARK is enough
 * by itself, while REP_MAX also needs a set that `getRepMaxSetForWorkoutExercise` finds.
 */
import { ExerciseGroupingTypes } from '../enums';
import type { WorkoutExercise } from '../types';
import { getGroupingTypeForWorkoutExercise } from './grouping';
import { getRepMaxSetForWorkoutExercise } from './repMax';

export type BenchmarkSlot = Pick<WorkoutExercise, 'sets' | 'workout_group'>;

/** Whether the member's result is kept and compared with earlier ones. */
export function isBenchmarkGroupingType(slot: BenchmarkSlot) {
  const type = getGroupingTypeForWorkoutExercise(slot);
  // Matching a part of the name covers variants such as BENCHMARK_TIME and BENCHMARK_REPS alike.
  return type.includes('BENCHMARK') || hasRepMax(slot);
}

export const hasRepMax = (slot: BenchmarkSlot) =>
  getGroupingTypeForWorkoutExercise(slot) === ExerciseGroupingTypes.REP_MAX &&
  !!getRepMaxSetForWorkoutExercise(slot);

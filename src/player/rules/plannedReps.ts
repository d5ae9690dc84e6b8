import { ExerciseGroupingTypes } from '@/workout/enums';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { currentSet } from './exerciseClock';

const { BENCHMARK_WEIGHT, REP_MAX } = ExerciseGroupingTypes;

/** A test of weight has its reps from the plan; null where she enters them. */
export function plannedReps(view: PlayerView, slot: WorkoutExercise) {
  const type = getGroupingTypeForWorkoutExercise(slot);
  if (type !== BENCHMARK_WEIGHT && type !== REP_MAX) return null;
  const set = currentSet(view, slot);
  return set ? String(set.reps ?? 0) : null;
}

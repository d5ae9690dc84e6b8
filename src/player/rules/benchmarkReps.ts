import { ExerciseGroupingTypes } from '@/workout/enums';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { setIndexOf, setsOf } from './places';

const { BENCHMARK_WEIGHT, REP_MAX } = ExerciseGroupingTypes;

/** A test of weight has its reps from the plan; null where she enters them. */
export function plannedReps(view: PlayerView, slot: WorkoutExercise) {
  const type = getGroupingTypeForWorkoutExercise(slot);
  if (type !== BENCHMARK_WEIGHT && type !== REP_MAX) return null;
  const sets = setsOf(view, slot);
  const set = sets[Math.min(setIndexOf(view, slot), sets.length - 1)];
  return set ? String(set.reps ?? 0) : null;
}

/** A typed weight, with a decimal comma or point; 0 without one. */
export const readWeight = (text: string) => Number.parseFloat(text.replace(',', '.')) || 0;

export const readWholeNumber = (text: string) => Number.parseInt(text, 10) || 0;

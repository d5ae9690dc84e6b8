import { ExerciseGroupingTypes } from '../enums';
import { getGroupingTypeForWorkoutExercise } from './grouping';
import { type BenchmarkSlot, hasRepMax, isBenchmarkGroupingType } from './isBenchmarkGroupingType';
import { getRepMaxSetForWorkoutExercise } from './repMax';

const { BENCHMARK_REPS, BENCHMARK_WEIGHT, CIRCUIT, EMOM, REP_MAX } = ExerciseGroupingTypes;

// What the player's cards offer for an exercise whose result counts.

/** Whether a card asks for the result instead of showing the plain set. */
export const canShowRepsWeightConfirmCard = isBenchmarkGroupingType;

export const canShowRepsWeightConfirmCardForWorkoutExercise = (slot: BenchmarkSlot) =>
  getGroupingTypeForWorkoutExercise(slot) === BENCHMARK_REPS || hasRepMax(slot);

export const isBenchmarkWeightExercise = (slot: BenchmarkSlot) =>
  getGroupingTypeForWorkoutExercise(slot) === BENCHMARK_WEIGHT;

export function canUseTimeForBenchmarkExercise(slot?: BenchmarkSlot | null) {
  const type = getGroupingTypeForWorkoutExercise(slot);
  return type.includes('BENCHMARK') && type !== BENCHMARK_WEIGHT;
}

export const hideWeightTrackerForWorkoutExercise = (slot: BenchmarkSlot) =>
  isBenchmarkWeightExercise(slot) || hasRepMax(slot);

export function shouldHideWeightTrackerDuringRest(slot: BenchmarkSlot, isHidden: boolean) {
  const type = getGroupingTypeForWorkoutExercise(slot);
  return isHidden || !!getRepMaxSetForWorkoutExercise(slot) || type === EMOM || type === CIRCUIT;
}

export const canEditRepsForWorkoutExercise = (slot: BenchmarkSlot) =>
  getGroupingTypeForWorkoutExercise(slot) !== REP_MAX;

/** Whether the sets that the member has logged may take the place of the planned ones. */
export function shouldAdjustSetsForWorkoutExercise(slot: BenchmarkSlot) {
  const type = getGroupingTypeForWorkoutExercise(slot);
  return !type.includes('BENCHMARK_') && type !== REP_MAX;
}

export const shouldDisableBenchmarkCardConfirm = (
  isUpNext: boolean,
  reps: string | null | undefined,
  weight: string | null | undefined,
  slot: BenchmarkSlot,
) => isUpNext || !(isBenchmarkWeightExercise(slot) ? weight : reps);

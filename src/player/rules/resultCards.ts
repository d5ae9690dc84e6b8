import { ExerciseGroupingTypes } from '@/workout/enums';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import { getSummaryBannerForGroupCompleteConfirmCard } from '@/workout/rules/groupComplete';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import { repMaxCalculator } from '@/workout/rules/repMax';
import { getWeightUnitForMeasurementSystem } from '@/workout/rules/weightUnits';
import type { PlayerView, Stage } from '../engine/PlayerState';
import { canConfirm } from './canStep';
import type { CardOf } from './DeckModel';
import { setTiming } from './exerciseClock';
import { currentExercise, groupExercises, shownExercise } from './places';
import { plannedReps } from './plannedReps';
import { readWholeNumber } from './typedNumbers';

const { REP_MAX } = ExerciseGroupingTypes;

// The cards that ask for a result.

export function benchmarkTimeCard(view: PlayerView, seconds = 0): CardOf<'benchmarkTime'> {
  const slot = currentExercise(view);
  return {
    kind: 'benchmarkTime',
    name: shownExercise(view, slot).name ?? '',
    seconds,
    timing: { ...setTiming(view, slot), until: null },
  };
}

export function benchmarkRepsCard(
  view: PlayerView,
  entered: { reps: string; weight: string } | null,
): CardOf<'benchmarkReps'> {
  const slot = currentExercise(view);
  const planned = plannedReps(view, slot);
  const { reps, weight } = entered ?? { reps: planned ?? '', weight: '' };
  const isRepMax = getGroupingTypeForWorkoutExercise(slot) === REP_MAX;
  const { default_metric_unit: system } = view.store.offlineData.profileData;
  const fixedOrTyped = planned === null ? 'field' : 'fixed';
  return {
    kind: 'benchmarkReps',
    name: shownExercise(view, slot).name ?? '',
    repsAs: isRepMax ? 'heading' : fixedOrTyped,
    reps,
    weight,
    unit: getWeightUnitForMeasurementSystem(system),
    estimate: isRepMax ? repMaxCalculator(readWholeNumber(weight), readWholeNumber(reps)) : null,
    canConfirm: !!entered && canConfirm(view),
  };
}

export function roundsCard(
  view: PlayerView,
  { rounds, seconds }: Extract<Stage, { card: 'rounds' }>,
): CardOf<'rounds'> {
  const slot = currentExercise(view);
  return {
    kind: 'rounds',
    name: slot.workout_group?.name ?? '',
    summary: getSummaryBannerForGroupCompleteConfirmCard(slot, groupExercises(view, slot).length),
    asks: isCircuitRounds(slot) ? 'rounds' : 'time',
    rounds,
    seconds,
    canConfirm: canConfirm(view),
  };
}

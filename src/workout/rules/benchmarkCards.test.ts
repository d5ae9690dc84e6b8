import { aSlotOf } from '../testing/aSlot';
import {
  canEditRepsForWorkoutExercise,
  canShowRepsWeightConfirmCard,
  canShowRepsWeightConfirmCardForWorkoutExercise,
  canUseTimeForBenchmarkExercise,
  hideWeightTrackerForWorkoutExercise,
  shouldAdjustSetsForWorkoutExercise,
  shouldDisableBenchmarkCardConfirm,
  shouldHideWeightTrackerDuringRest,
} from './benchmarkCards';

const sets = [{ reps: 12 }, { reps: 10 }, { reps: 8 }];
const repMax = (number_of_rep_max: number) => aSlotOf('REP_MAX', { number_of_rep_max }, { sets });

const rules = {
  asksForResult: canShowRepsWeightConfirmCard,
  asksForReps: canShowRepsWeightConfirmCardForWorkoutExercise,
  usesTime: canUseTimeForBenchmarkExercise,
  hidesTracker: hideWeightTrackerForWorkoutExercise,
  editsReps: canEditRepsForWorkoutExercise,
  takesLoggedSets: shouldAdjustSetsForWorkoutExercise,
};

test.each([
  ['a weight', aSlotOf('BENCHMARK_WEIGHT'), ['asksForResult', 'hidesTracker', 'editsReps']],
  ['reps', aSlotOf('BENCHMARK_REPS'), ['asksForResult', 'asksForReps', 'usesTime', 'editsReps']],
  ['a time', aSlotOf('BENCHMARK_TIME'), ['asksForResult', 'usesTime', 'editsReps']],
  ['a rep max', repMax(8), ['asksForResult', 'asksForReps', 'hidesTracker']],
  ['a rep max without its set', repMax(6), []],
  ['nothing', aSlotOf('ROUNDS'), ['editsReps', 'takesLoggedSets']],
])('a card for an exercise that measures %s', (_what, slot, holding) => {
  const holds = Object.entries(rules).filter(([, rule]) => rule(slot));
  expect(holds.map(([name]) => name)).toEqual(holding);
});

test.each([
  ['BENCHMARK_WEIGHT', '12', '', true],
  ['BENCHMARK_WEIGHT', '', '40', false],
  ['BENCHMARK_REPS', '', '40', true],
  ['BENCHMARK_REPS', '12', '', false],
])('%s with reps "%s" and weight "%s" waits: %s', (type, reps, weight, waits) => {
  expect(shouldDisableBenchmarkCardConfirm(false, reps, weight, aSlotOf(type))).toBe(waits);
  expect(shouldDisableBenchmarkCardConfirm(true, reps, weight, aSlotOf(type))).toBe(true);
});

test('during a rest the weight tracker gives way to the next minute or circuit', () => {
  const group = { number_of_rep_max: null };
  const hides = (type: string) =>
    shouldHideWeightTrackerDuringRest(aSlotOf(type, group, { sets }), false);
  expect(['EMOM', 'CIRCUIT', 'ROUNDS'].map(hides)).toEqual([true, true, false]);
  expect(shouldHideWeightTrackerDuringRest(repMax(8), false)).toBe(true);
});

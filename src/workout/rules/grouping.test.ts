/*
 * Sorts the grouping types by how the player goes through them, and checks the three rules
 * together on each slot. Unknown and empty types belong with those done set by set, so a new type
 * falls back to that flow.
 */
import { aSlot, aSlotOf } from '../testing/aSlot';
import {
  canShowStartExerciseFromRestFor,
  canUseTimerUntilGroupFinishesFor,
  shouldUseRoundsWorkoutFlowFor,
} from './grouping';

test.each([
  ['in rounds on one timer', true, true, ['FOR_TIME']],
  ['in rounds', true, false, ['CIRCUIT', 'EMOM', 'TABATA', 'ROUNDS']],
  ['set by set', false, false, ['LADDERS', 'REP_MAX', 'BENCHMARK_REPS', 'SOMETHING_NEW', '']],
])('a group is done %s', (_way, inRounds, onOneTimer, types) => {
  for (const slot of types.map((type) => aSlotOf(type))) {
    expect(shouldUseRoundsWorkoutFlowFor(slot)).toBe(inRounds);
    expect(canUseTimerUntilGroupFinishesFor(slot)).toBe(onOneTimer);
    // Starting from the rest screen is the exact opposite of having one timer for the group.
    expect(canShowStartExerciseFromRestFor(slot)).toBe(!onOneTimer);
  }
});

test('an exercise without a group is done set by set', () => {
  expect(shouldUseRoundsWorkoutFlowFor(aSlot())).toBe(false);
  expect(canShowStartExerciseFromRestFor(aSlot())).toBe(true);
});

/*
 * Covers when the result card of a group appears, when its answer is enough to confirm, and the
 * texts around it. Two slots of three rounds each, one on time and one a circuit, serve most
 * cases, so that the grouping type alone makes the difference.
 */
import { aSlotOf } from '../testing/aSlot';
import {
  canConfirmGroupCompleteData,
  canShowUpNextGroupCompleteConfirmCardFor,
  getDisplayTextForCircuitGuideData,
  getSummaryBannerForGroupCompleteConfirmCard,
} from './groupComplete';

const forTime = aSlotOf('FOR_TIME', { number_of_rounds: 3 });
const circuit = aSlotOf('CIRCUIT', { number_of_rounds: 3 });

// Rounds count from 0, so round 2 is the last of three. Each later row changes one condition of
// the first, and that is enough to keep the card away.
test.each([
  ['the last exercise of the last round', forTime, 2, false, 1, true],
  ['an earlier round', forTime, 1, false, 1, false],
  ['an earlier exercise', forTime, 2, false, 0, false],
  ['the card itself', forTime, 2, true, 1, false],
  ['a circuit', circuit, 2, false, 1, false],
  ['nothing', undefined, 2, false, 1, false],
])('after %s the result is asked for: %5$s', (_what, slot, round, isShown, position, asks) => {
  expect(canShowUpNextGroupCompleteConfirmCardFor(slot, round, isShown, position)).toBe(asks);
});

test('a circuit needs its rounds, a group on time its time', () => {
  // The rounds are typed text, so '0' is a valid answer and only an empty field blocks. The time
  // is a number, where 0 means no answer yet.
  expect(['', '0'].map((rounds) => canConfirmGroupCompleteData(circuit, rounds, 0))).toEqual([
    false,
    true,
  ]);
  expect([0, 90].map((time) => canConfirmGroupCompleteData(forTime, '', time))).toEqual([
    false,
    true,
  ]);
  // Other grouping types ask for nothing and can be confirmed at once.
  expect(canConfirmGroupCompleteData(aSlotOf('EMOM'))).toBe(true);
});

test('texts', () => {
  expect([
    getSummaryBannerForGroupCompleteConfirmCard(forTime, 4),
    getSummaryBannerForGroupCompleteConfirmCard(forTime),
    getSummaryBannerForGroupCompleteConfirmCard(circuit, 4),
    getDisplayTextForCircuitGuideData({ totalCircuits: 1, totalRounds: 1 }),
    getDisplayTextForCircuitGuideData({ totalCircuits: 3, totalRounds: 12 }),
  ]).toEqual([
    '4 Exercises | 3 Rounds',
    '3 Rounds',
    'Rounds Completed',
    '1 circuit - 1 round!',
    '3 circuits - 12 rounds!',
  ]);
});

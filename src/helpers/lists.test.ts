/*
 * Pins down which of several equal items the list helpers keep, and in what order. The sample
 * items repeat their keys, while `at` holds each one's original place, so results can be compared
 * as lists of places.
 */
import {
  chunk,
  dedupe,
  differenceBy,
  getRandomFromData,
  groupBy,
  minBy,
  reorderOnName,
  uniqBy,
  uniqueFilter,
} from './lists';

const byKey = ({ key }: { key: number }) => key;
const items = [
  { key: 3, at: 0 },
  { key: 1, at: 1 },
  { key: 3, at: 2 },
  { key: 1, at: 3 },
  { key: 2, at: 4 },
];
const places = (found: { at: number }[]) => found.map(({ at }) => at);

test('the first of each key stays, in its place', () => {
  expect(places(uniqBy(items, byKey))).toEqual([0, 1, 4]);
  // Only the key counts: both items with key 3 go although `at` differs. Duplicates that remain,
  // here those with key 1, are not merged.
  expect(places(differenceBy(items, [{ key: 3, at: 9 }], byKey))).toEqual([1, 3, 4]);
  expect([3, 1, 3, 2, 1].filter(uniqueFilter)).toEqual([3, 1, 2]);
  // A Set treats NaN as equal to itself, which `indexOf` in `uniqueFilter` does not. The text '1'
  // stays apart from the number 1.
  expect(dedupe([3, 1, 3, 2, 1, '1', Number.NaN, Number.NaN])).toEqual([3, 1, 2, '1', Number.NaN]);
});

test('groups keep their order with underscored keys', () => {
  // Objects list keys that look like whole numbers in ascending order, however they were added.
  // The underscore prevents that.
  expect(Object.keys(groupBy(items, byKey))).toEqual(['1', '2', '3']);
  expect(Object.keys(groupBy(items, byKey, true))).toEqual(['_3', '_1', '_2']);
});

test('a group may be named like a part of every object', () => {
  // Collecting into a plain object would find the inherited `constructor` and take it for an
  // existing group.
  expect(groupBy(['constructor'], (name) => name)).toEqual({ constructor: ['constructor'] });
});

test('the last piece of a list may be shorter', () => {
  expect(chunk([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
  expect(chunk([], 2)).toEqual([]);
});

test('the smallest is the first of equals, and the first of all when keys are no numbers', () => {
  expect(minBy(items, byKey)?.at).toBe(1);
  // NaN equals nothing, so no item matches the minimum and the fallback to the first one applies.
  expect(minBy(items, () => Number.NaN)?.at).toBe(0);
  expect(minBy([], byKey)).toBeUndefined();
});

test('named items come first, one for each name', () => {
  const list = ['B', 'A', 'B2', 'A'].map((name, at) => ({ name, at }));
  expect(places(reorderOnName(list, ['A', 'B']))).toEqual([1, 0, 2]);
});

test('nothing can be drawn from an empty list', () => {
  expect(getRandomFromData([])).toBeNull();
  expect(getRandomFromData(['only'])).toBe('only');
});

/*
 * Pins down that weeks run from Monday to Sunday in local time, and how time differences round.
 */
import { getTimeDiff, isInWeek, startAndEndOfWeek } from './dates';

test.each([
  ['a Monday', '2024-03-04'],
  ['a Sunday', '2024-03-10'],
  ['late on a Sunday', new Date(2024, 2, 10, 23, 59)],
])('the week of %s', (_day, date) => {
  expect(startAndEndOfWeek(date)).toEqual({ weekStart: '2024-03-04', weekEnd: '2024-03-10' });
});

// Times are dropped before comparing, so Sunday at 23:59 still counts although the end is given as
// that day's start.
test.each([
  ['its Monday', '2024-03-04', true],
  ['its Sunday at 23:59', new Date(2024, 2, 10, 23, 59), true],
  ['the Monday after', new Date(2024, 2, 11), false],
  ['the afternoon before', new Date(2024, 2, 3, 15), false],
  ['no date', undefined, false],
])('a week holds %s: %p', (_when, date, inside) => {
  expect(isInWeek(date, '2024-03-04', '2024-03-10')).toBe(inside);
});

test('a time between two moments is rounded up', () => {
  expect(getTimeDiff(90_000, 0)).toBe(2);
  expect(getTimeDiff(0, 90_000, 1)).toBe(90);
  // A unit of 0 falls back to 60 seconds, so 1.5 minutes round up to 2.
  expect(getTimeDiff(90_000, 0, 0)).toBe(2);
  expect(getTimeDiff(undefined, 90_000)).toBe(0);
});

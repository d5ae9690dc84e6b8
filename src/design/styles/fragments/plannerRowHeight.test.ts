/*
 * Pins each outcome of the row height: natural (756 / 63 = 12), a twelfth, and the floor of
 * 42.875.
 */
import { plannerRowHeight } from './plannerRowHeight';

test.each([
  ['exactly twelve natural rows', 756, 14, 63],
  ['a little less', 755, 14, 755 / 12],
  ['a narrow phone', 568, 12.25, 568 / 12],
  ['too short for twelve rows', 480, 12.25, 42.875],
])('%s', (_screen, height, base, rowHeight) => {
  expect(plannerRowHeight(height, (size) => size * base)).toBe(rowHeight);
});

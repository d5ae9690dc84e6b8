/*
 * Checks how drinks add up from an empty day and how the default target of 3 litres caps them.
 */
import { newWaterDay, shareDrunk, withWater } from './waterDay';

const drink = (...litres: number[]) => litres.reduce(withWater, newWaterDay());

test.each([
  ['the first glass', [0.25], { currentL: 0.25, hitTarget: false }, 8],
  ['the whole target', [1, 1, 1], { currentL: 3, percentageFilled: 100, hitTarget: false }, 100],
  ['just past the target', [3.015], { currentL: 3, hitTarget: true }, 100],
  ['far past the target', [4], { currentL: 3, percentageFilled: 100, hitTarget: true }, 100],
  ['a correction after that', [4, -0.5], { currentL: 2.5, hitTarget: false }, 83],
  ['more taken away than drunk', [0.5, -1], { currentL: 0, percentageFilled: 0 }, 0],
])('%s', (_what, litres, day, share) => {
  expect(drink(...litres)).toMatchObject(day);
  expect(shareDrunk(drink(...litres))).toBe(share);
});

test('a glass that is a little too full shows it', () => {
  // 100 * 3.015 / 3 = 100.5 stays below 101 and is kept.
  expect(drink(3.015).percentageFilled).toBeCloseTo(100.5);
});

/*
 * Pins the daily litres, a text with two decimals, which fall with age for the same weight.
 */
import { waterTarget } from './waterTarget';

// 132.277 lb equal 60 kg, and a missing unit counts as kilograms. An age of 0 or an unusable
// weight gives undefined.
test.each([
  ['60', 'kg', 25, '2.51'],
  ['60', 'kg', 30, '2.20'],
  ['60', undefined, 55, '2.20'],
  ['60', 'kg', 56, '1.88'],
  ['132.277', 'lb', 40, '2.20'],
  ['60', 'kg', 0, undefined],
  ['', 'kg', 30, undefined],
  ['0.1', 'kg', 30, undefined],
  [undefined, undefined, 30, undefined],
] as const)('%s %s at the age of %s: %s litres a day', (weight, weightUnit, age, litres) => {
  expect(waterTarget({ weight, weightUnit }, age)).toBe(litres);
});

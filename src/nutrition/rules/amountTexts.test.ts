import { MeasurementSystem } from '@/constants/enums';
import { formatIngredientAmount, getMetricValueText, getTextForWaterCapacity } from './amountTexts';
import { floatingToFrac, fracToFloating } from './fractions';

const { IMPERIAL, METRIC } = MeasurementSystem;

test.each([
  ['grams', 150, 2, false, IMPERIAL, '10.6oz'],
  ['grams', 150, 2, true, IMPERIAL, '300g'],
  ['grams', 1, 1, false, IMPERIAL, '0.04oz'],
  ['grams', 0.07, 100, false, METRIC, '7g'],
  ['ml', 100, undefined, false, IMPERIAL, '3.38fl oz'],
  ['ML', 0.4, 0, false, METRIC, '1ml'],
  ['Fl ounces', 2, 1, false, METRIC, '2fl oz'],
  ['number_of_items', 0.5, 3, false, METRIC, 'x 1.5'],
  ['tbsp', 0.5, 3, false, METRIC, '1 1/2 tbsp'],
  ['tbsp', 0.125, 1, false, METRIC, '1/8 tbsp'],
  ['tbsp', 0.333, 3, false, METRIC, '1 tbsp'],
  ['tbsp', 2, 1, false, METRIC, '2 tbsp'],
  ['tbsp', 0.2, 1, false, METRIC, '0.2 tbsp'],
  ['cups', 1, 2, false, METRIC, '2 Cups'],
  ['tsp', 2, 1, false, METRIC, '2 Tsp'],
  ['tsp', 0.07, 100, false, METRIC, '7 Tsp'],
  ['slices', 3, 1, true, METRIC, '3x Slices'],
])('%s of %d for %p, as entered %s, %s', (unit, amount, servings, asEntered, system, text) => {
  expect(formatIngredientAmount(unit, amount, servings, asEntered, system)).toBe(text);
});

test.each([
  ['GRAMS', 100.2, '101g'],
  ['Items', 1, '1x Item'],
  ['NUMBER_OF_ITEMS', 2, '2 Items'],
  ['ounces', 3.5, '3.5oz'],
  ['Scoops', 1.256, '1.26 Scoops'],
])('%s of %d', (unit, value, text) => {
  expect(getMetricValueText({ unit, value })).toBe(text);
});

test.each([
  [0, '-'],
  [0.125, '1/8'],
  [0.3, '1/3'],
  [2.333, '1/3'],
  [0.34, '1/2'],
  [0.6, '-'],
  [-0.5, '-'],
])('the spoon picker shows %d as %s', (amount, fraction) => {
  expect(floatingToFrac(amount)).toBe(fraction);
});

test('a fraction picked becomes a number', () => {
  expect(['1/8', '1/4', '1/3', '1/2', '-'].map(fracToFloating)).toEqual([
    0.125, 0.25, 0.333, 0.5, 0,
  ]);
});

test('steps of the water tracker', () => {
  expect([250, 999, 1000, 1500].map((ml) => getTextForWaterCapacity(false, ml))).toEqual([
    '+250ml',
    '+999ml',
    '+1l',
    '+1.5l',
  ]);
  expect(getTextForWaterCapacity(true, 250)).toBe('+8fl oz');
});

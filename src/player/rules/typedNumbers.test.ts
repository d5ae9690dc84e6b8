import { isBenchmarkWeight, isDecimal, isDigits } from './typedNumbers';

test.each([
  // digits, decimal, weight of a benchmark
  ['', true, true, true],
  ['12', true, true, true],
  ['12,', false, true, true],
  ['62.5', false, true, true],
  ['.5', false, true, true],
  ['999.9', false, true, true],
  ['1000', true, true, false],
  ['12a', false, false, false],
  ['1.2.3', false, false, false],
])('a field with "%s"', (text, digits, decimal, weight) => {
  expect([isDigits(text), isDecimal(text), isBenchmarkWeight(text)]).toEqual([
    digits,
    decimal,
    weight,
  ]);
});

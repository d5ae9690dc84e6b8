/*
 * Checks the estimate of a single lift against worked values, then the four labels built from it,
 * with and without a comparison.
 */
import { processRepMaxDataForComparison, repMaxCalculator } from './repMax';

// Eight reps leave a share of 80 percent, so 60 / 0.8 makes 75. At 40 reps the share reaches zero
// and beyond it turns negative; both give 0, as does a weight that is a text.
test.each([
  [50, 5, 57],
  [60, 8, 75],
  [100, 10, 133],
  [100, 40, 0],
  [100, 60, 0],
  [0, 8, 0],
  [60, undefined, 0],
  ['60', 8, 0],
])('%p kg for %p reps make %d kg once', (weight, reps, estimate) => {
  expect(repMaxCalculator(weight, reps)).toBe(estimate);
});

test('a rep max beside the earlier one, and alone', () => {
  const now = { weight: 60, weight_unit: 'kg' };
  const before = { weight: 50, weight_unit: 'kg' };
  // Taking the values without their keys ties the expected lists to the order in which the labels
  // are built.
  const labels = (previous: typeof before | undefined, isComparing: boolean) =>
    Object.values(
      processRepMaxDataForComparison(now, { number_of_rep_max: 8 }, previous, isComparing),
    );
  // The earlier 50 kg gives 62.5, which rounds up to 63.
  expect(labels(before, true)).toEqual([
    '8 Reps 50 kg',
    '8 Reps 60 kg',
    'Est. 1RM 63 kg',
    'Est. 1RM 75 kg',
  ]);
  expect(labels(undefined, true)).toEqual([
    '8 Reps ',
    '8 Reps 60 kg',
    'Est. 1RM ',
    'Est. 1RM 75 kg',
  ]);
  expect(labels(before, false)).toEqual(['8 Reps', '60 kg', 'Estimated 1RM', '75 kg']);
});

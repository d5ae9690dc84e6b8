/*
 * Shows that a placeholder is filled once, only by a text or a number, and that `$&` in a value
 * stays literal.
 */
import { formatLabel } from './formatLabel';

test.each([
  ['%{0} of %{1}', [2, '5'], '2 of 5'],
  ['Since %{0}, %{0}', ['May'], 'Since May, %{0}'],
  ['%{0} and %{1}', [undefined, 'B'], '%{0} and B'],
  ['For %{0}', ['$& more'], 'For $& more'],
])('%s with %p', (label, values, text) => {
  expect(formatLabel(label, ...values)).toBe(text);
});

/*
 * Checks the way from numbers to English words, the way back, and both in a row.
 */
import { range } from './lists';
import { numToWords, wordsToNumber } from './numberWords';

test.each([
  [0, ''],
  [1, 'one '],
  [20, 'twenty '],
  [21, 'twenty one '],
  [115, 'one hundred and fifteen '],
  [340, 'three hundred and forty '],
  [1000, 'overflow'],
])('%d in words', (number, words) => {
  expect(numToWords(number)).toBe(words);
});

test('words lead back to their number', () => {
  // 0 is left out because its words are an empty text, which reads back as undefined. 999 is the
  // last number before 'overflow'.
  const numbers = range(1000).slice(1);
  expect(numbers.map((number) => wordsToNumber(numToWords(number)))).toEqual(numbers);
});

test.each([
  ['THREE', 3],
  ['12', 12],
  ['forty-two', 42],
  ['up', undefined],
  ['', undefined],
])('"%s" as a number', (text, number) => {
  expect(wordsToNumber(text)).toBe(number);
});

/*
 * Pins down how seconds are shown on a clock, in words, and as minutes with their remainder.
 */
import { Format, getMinutesFromTotalSeconds, getSecondsElapsedFromTotalTime } from './durations';

// 7199 is still below two hours, so its minutes run on to 119; 7500 is 2 hours and 300 seconds,
// hence 02:05:00.
test.each([
  [0.5, '00:00'],
  [59, '00:59'],
  [65, '01:05'],
  [3600, '60:00'],
  [7199, '119:59'],
  [7500, '02:05:00'],
])('%d seconds on a clock', (seconds, shown) => {
  expect(Format.timeForDisplay(seconds)).toBe(shown);
});

test.each([
  [90, false, '1 Minute 30 Seconds'],
  [121, false, '2 Minutes 1 Second'],
  [60, false, '1 Minute 0 Seconds'],
  [60, true, '1 Minute'],
  [30, true, '0 Minutes 30 Seconds'],
])('%d seconds in words, zero seconds dropped: %s', (seconds, dropZero, words) => {
  expect(Format.timeMinutesAndSecondsWords(seconds, dropZero)).toBe(words);
});

test('minutes and the seconds beyond them', () => {
  expect([90, 100, 120].map(getMinutesFromTotalSeconds)).toEqual(['1.5', '1.67', '2']);
  // The arrow function keeps `map` from handing its index to `withColon`, where the 0 of the first
  // item would drop the colon.
  expect([65, 130, 120].map((seconds) => getSecondsElapsedFromTotalTime(seconds))).toEqual([
    ':05',
    ':10',
    '',
  ]);
  expect(getSecondsElapsedFromTotalTime(61, false)).toBe('01');
});

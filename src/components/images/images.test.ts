/*
 * Checks the helpers behind the app's pictures: the address of a sized copy, the built-in
 * alternatives, the test for being near the window, and the shared interval timer. The first three
 * are plain calls compared with fixed results. The timer keeps its state in a module-level map, so
 * its test stops each listener it started and leaves no ticker behind.
 */
import { AlternativeImageType, getAlternativeImageByType } from './alternativeImages';
import { everyTick } from './everyTick';
import { getFormattedImageUrl } from './getFormattedImageUrl';
import { isInViewPort } from './isInViewPort';

// Stands for a screen with three pixels to a point. The helper multiplies a size by 3.5 first, so
// a width of 100 becomes 350 and then w=1050.
jest.mock('react-native/Libraries/Utilities/PixelRatio', () => ({
  default: { getPixelSizeForLayoutSize: (size: number) => Math.round(3 * size) },
}));

const url = 'https://media.example/a.jpg';

test.each([
  ['sized in device pixels', { width: 100, height: 50, quality: 80 }, '&w=1050&h=525&q=80'],
  ['without sizes', {}, ''],
  ['with sizes that are no numbers', { width: '50%', height: Number.NaN, quality: 0 }, '&q=0'],
])('the address of a copy %s', (_what, size, query) => {
  expect(getFormattedImageUrl({ url, ...size })).toBe(`${url}?format=webp${query}`);
});

test.each([`${url}?v=2`, 'file:///saved/a.jpg', 'data:image/jpeg;base64,/9j/', '', undefined])(
  '%s stays as it is',
  (address) => {
    expect(getFormattedImageUrl({ url: address, width: 100 })).toBe(address);
  },
);

test('only the kinds in the list have a picture of the app', () => {
  expect(getAlternativeImageByType(AlternativeImageType.VEGAN)).toBeDefined();
  expect(getAlternativeImageByType(99 as AlternativeImageType)).toBeUndefined();
  expect(getAlternativeImageByType()).toBeUndefined();
});

const window = { width: 400, height: 800 };
// The frame is 300 by 100 unless a case moves it. Downwards the limit is 1.25 * 800 = 1000, which
// top 900 plus height 100 just meets. Sideways a third of the width counts: left -100 gives 0,
// which is not above 0, and left 401 gives 501, past the limit of 500.
test.each([
  ['at the top', { top: 0 }, true],
  ['partly above the window', { top: -1 }, false],
  ['a quarter of a window below it', { top: 900 }, true],
  ['further down', { top: 901 }, false],
  ['two thirds past the left edge', { left: -100 }, false],
  ['less than that past it', { left: -99 }, true],
  ['far to the right', { left: 401 }, false],
])('a picture %s', (_where, place, isVisible) => {
  const frame = { left: 0, top: 0, width: 300, height: 100, ...place };
  expect(isInViewPort(frame, window)).toBe(isVisible);
});

test('all who wait for the same interval share one timer, which ends with the last of them', () => {
  // Must come before everyTick, which takes whatever setInterval is in place when it is called.
  jest.useFakeTimers();
  const [first, second] = [jest.fn(), jest.fn()];
  const stopFirst = everyTick(300, first);
  const stopSecond = everyTick(300, second);
  expect(jest.getTimerCount()).toBe(1);

  jest.advanceTimersByTime(300);
  stopFirst();
  jest.advanceTimersByTime(300);
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 2]);

  stopSecond();
  expect(jest.getTimerCount()).toBe(0);
});

/*
 * Feeds runs of scroll offsets through isHeaderShown and checks whether the header is there at the
 * end.
 */
import { isHeaderShown } from './isHeaderShown';

const isShownAfter = (...offsets: number[]) => {
  let shown = true;
  // Without a start value, reduce takes the first offset as the resting place, so [0, 200, 198]
  // makes two moves.
  offsets.reduce((from, to) => {
    shown = isHeaderShown(shown, from, to);
    return to;
  });
  return shown;
};

test.each([
  ['in short steps, which are none', [98, 100, 102, 104, 106], true],
  ['on, near the top', [0, 50, 99], true],
  ['on, further down', [0, 99, 104], false],
  ['back a little', [0, 200, 198], false],
  ['back', [0, 200, 197], true],
  ['back in short steps, as far as the top', [0, 200, 198, 3, 4, 2, 0], true],
])('the header after scrolling %s', (_how, offsets, isShown) => {
  expect(isShownAfter(...offsets)).toBe(isShown);
});

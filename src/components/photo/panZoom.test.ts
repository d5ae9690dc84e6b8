/*
 * Checks the arithmetic of moving, scaling and cutting out with a photo of 4000 by 3000 behind a
 * window of 200 by 200.
 */
import {
  areaInWindow,
  coveringSize,
  IN_THE_MIDDLE,
  moved,
  type PanZoomRule,
  zoomed,
} from './panZoom';

const pixels = { width: 4000, height: 3000 };
const window = { width: 200, height: 200 };
/**
 * The picture is laid out at about 266.7 by 200, so one point is 15 pixels, with 33.3 points to
 * spare on either side and none above or below.
 */
const rule: PanZoomRule = {
  window,
  picture: coveringSize(pixels, window),
  minScale: 1,
  maxScale: 4,
  isCovering: true,
};

// In the last row `x` becomes 100 and 166.7 points are spare, so 66.7 points of 7.5 pixels are
// hidden on the left: 500.
test.each([
  ['as it lies at first', IN_THE_MIDDLE, [500, 0, 3000, 3000]],
  ['moved as far as it goes to the right', moved(IN_THE_MIDDLE, 900, 50, rule), [0, 0, 3000, 3000]],
  ['twice as large', zoomed(IN_THE_MIDDLE, 2, { x: 0, y: 0 }, rule), [1250, 750, 1500, 1500]],
  [
    'made smaller than the frame',
    zoomed(IN_THE_MIDDLE, 0.2, { x: 9, y: 9 }, rule),
    [500, 0, 3000, 3000],
  ],
  [
    'enlarged under fingers in the upper left corner',
    zoomed(IN_THE_MIDDLE, 2, { x: -100, y: -100 }, rule),
    [500, 0, 1500, 1500],
  ],
])('what is kept of a photo %s', (_how, place, [originX, originY, width, height]) => {
  expect(areaInWindow(place, rule, pixels)).toEqual({ originX, originY, width, height });
});

test('a picture that need not fill its window stays where it is left', () => {
  const free = { ...rule, minScale: 0.1, isCovering: false };
  expect(moved(zoomed(IN_THE_MIDDLE, 0.01, { x: 0, y: 0 }, free), 900, 0, free)).toEqual({
    x: 900,
    y: 0,
    scale: 0.1,
  });
});

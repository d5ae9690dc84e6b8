/*
 * Builds a loop in which a bar fades in, four plates slide onto it in turn, and all of it then
 * runs backwards. Each layer takes its keyframes from one helper that mirrors a movement about the
 * middle of the loop, so loading and unloading cannot drift apart.
 */
import { PrimaryColour } from '../../../src/design/theme/colours';
import { box, fill, layer, lottie, type Moving, type Point } from '../lottie';

const { ActiveBlue, FireOrange, Midnight } = PrimaryColour;

const framesASecond = 29.97;
/**
 * 180 frames come to about 6.006 seconds, so the loop is a whole number of frames long.
 */
const seconds = 180 / framesASecond;

/** There and, in the second half, back the same way. */
const thereAndBack = <Value>(at: number, until: number, from: Value, to: Value): Moving<Value> => [
  [at, from],
  [until, to],
  [seconds - until, to],
  [seconds - at, from],
];

const plate = (place: number, x: number, [width, height]: Point, colour: string) => {
  // Places 0 to 3 start at 0.45, 1, 1.55 and 2.1. The last plate sits at 2.6 and leaves at about
  // 3.41; an arrival after half the loop would put the mirrored keyframes out of order.
  const start = 0.45 + place * 0.55;
  const outside = x < 60 ? -16 : 16;
  return layer([box([0, 0], [width, height], 5), fill(colour)], {
    at: thereAndBack<Point>(start, start + 0.5, [x + outside, 60], [x, 60]),
    opacity: thereAndBack(start, start + 0.3, 0, 1),
  });
};

/** A barbell that is loaded plate by plate, and unloaded again. */
export const barbellLoading = lottie({
  size: [120, 120],
  seconds,
  framesASecond,
  layers: [
    layer([box([60, 60], [112, 7], 3.5), fill(Midnight)], {
      opacity: thereAndBack(0, 0.45, 0, 1),
    }),
    plate(0, 36, [14, 68], ActiveBlue),
    plate(1, 84, [14, 68], ActiveBlue),
    plate(2, 22, [10, 44], FireOrange),
    plate(3, 98, [10, 44], FireOrange),
  ],
});

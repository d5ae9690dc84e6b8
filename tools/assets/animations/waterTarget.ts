/*
 * Shows a splash of 0.8 seconds: a ring widens and thins out, confetti bursts from the middle, and
 * nine drops leap up in a fan and fade as they fall. The drops and the burst take their end from
 * the same `seconds`, so a change there moves both.
 */
import { PrimaryColour, SecondaryColour } from '../../../src/design/theme/colours';
import { burst, chance } from '../celebration';
import { circle, fill, layer, lottie, type Point, path, stroke } from '../lottie';

const { ActiveBlue, IceBlue } = PrimaryColour;
const COLOURS = [ActiveBlue, SecondaryColour.MidBlue, IceBlue];
const seconds = 0.8;
const centre: Point = [150, 150];
const drop = path('M0 -12C4 -5 7 -1 7 4A7 7 0 0 1 -7 4C-7 -1 -4 -5 0 -12Z');

/** A drop that leaps out of the glass, and turns to where it flies. */
const leap = (index: number, drops: number) => {
  // Runs from -1 to 1: of nine drops, index 0 gives -1, 4 gives 0 and 8 gives 1. It needs at least
  // two drops, as one would divide by zero.
  const side = (2 * index) / (drops - 1) - 1;
  // The parabola sends the middle drops highest: y is 20 at side 0 and 75 at either end, before
  // chance lowers it by up to 45.
  const top: Point = [centre[0] + 110 * side, 75 - 55 * (1 - side * side) + 45 * chance(index, 1)];
  const end: Point = [centre[0] + 140 * side, top[1] + 60];
  return layer([drop, fill(COLOURS[index % COLOURS.length] as string)], {
    at: [
      [0, [centre[0] + 30 * side, 110]],
      [0.4, top, 'out'],
      [seconds, end, 'in'],
    ],
    turn: [
      [0, 25 * side],
      [seconds, 160 * side],
    ],
    scale: 0.8 + chance(index, 2),
    opacity: [
      [0.5, 1],
      [seconds, 0],
    ],
  });
};

/** She has drunk what she should in a day. */
export const waterTarget = lottie({
  size: [300, 300],
  seconds,
  layers: [
    layer(
      [
        circle(centre, [
          [0, 70],
          [0.6, 145, 'out'],
        ]),
        stroke(ActiveBlue, [
          [0, 16],
          [0.6, 0, 'out'],
        ]),
      ],
      { to: 0.6 },
    ),
    ...burst({ from: centre, reach: 140, pieces: 20, size: 13, start: 0, seconds }),
    ...Array.from({ length: 9 }, (_, index) => leap(index, 9)),
  ],
});

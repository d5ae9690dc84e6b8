/*
 * Draws a ring over its own faint outline, then lets a disc spring up inside and a tick appear on
 * it. The steps overlap slightly: the disc starts at 1.8, before the ring closes at 1.9, and the
 * tick at 2, before the disc is full at 2.2.
 */
import { PrimaryColour } from '../../../src/design/theme/colours';
import { circle, drawn, fill, layer, lottie, type Point, path, stroke } from '../lottie';

const { ActiveBlue, FireOrange, White } = PrimaryColour;
const centre: Point = [100, 100];
/**
 * Ends at 99.9 and not at 100, because an SVG arc whose ends coincide is not drawn at all.
 */
const ring = path('M100 16A84 84 0 1 1 99.9 16');

/** A ring that closes while a program is put together, and the tick that it earns. */
export const creatingProgram = lottie({
  size: [200, 200],
  seconds: 2.5,
  layers: [
    layer([circle(centre, 84), stroke(White, 4)], { opacity: 0.3 }),
    layer([
      ring,
      drawn([
        [0, 0],
        [1.9, 1],
      ]),
      stroke(ActiveBlue, 12),
    ]),
    layer([circle(centre, 62), fill(FireOrange)], {
      centre,
      scale: [
        [1.8, 0],
        [2.2, 1, 'back'],
      ],
      from: 1.8,
    }),
    layer(
      [
        path('M72 101L92 121L130 80'),
        drawn([
          [2, 0],
          [2.35, 1, 'out'],
        ]),
        stroke(White, 11),
      ],
      { from: 2.02 },
    ),
  ],
});

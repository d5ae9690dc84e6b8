/*
 * Turns a pale mark into a coloured one within a second. Later layers lie above earlier ones: the
 * growing blue disc covers the pale circle and its blue tick, and the white tick is then drawn on
 * top. Meanwhile an orange ring widens from behind the disc and thins to nothing.
 */
import { PrimaryColour } from '../../../src/design/theme/colours';
import { circle, drawn, fill, layer, lottie, type Point, path, stroke } from '../lottie';

const { ActiveBlue, FireOrange, IceBlue, White } = PrimaryColour;
const centre: Point = [60, 60];
/**
 * Used for both ticks, so the white one lands exactly where the blue one stood.
 */
const tick = path('M38 61L53 76L83 45');

/** A done workout: the pale mark gets its colour. */
export const completionTick = lottie({
  size: [120, 120],
  seconds: 1,
  layers: [
    layer([circle(centre, 49), fill(IceBlue)]),
    layer([tick, stroke(ActiveBlue, 8)]),
    layer(
      [
        circle(centre, [
          [0.12, 48],
          [0.6, 58, 'out'],
        ]),
        stroke(FireOrange, [
          [0.12, 10],
          [0.6, 0, 'out'],
        ]),
      ],
      { from: 0.12, to: 0.6 },
    ),
    layer([circle(centre, 50), fill(ActiveBlue)], {
      centre,
      scale: [
        [0, 0],
        [0.4, 1, 'back'],
      ],
    }),
    layer(
      [
        tick,
        drawn([
          [0.25, 0],
          [0.6, 1, 'out'],
        ]),
        stroke(White, 10),
      ],
      { from: 0.26 },
    ),
  ],
});

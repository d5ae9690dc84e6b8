/*
 * Draws a line over its faint track while a dot rides on its tip and swells once on arrival. Line
 * and dot have to share their times, 0.2 and 1.8, to stay together.
 */
import { PrimaryColour } from '../../../src/design/theme/colours';
import { circle, drawn, fill, layer, lottie, path, stroke } from '../lottie';

const { ActiveBlue, FireOrange, White } = PrimaryColour;
/**
 * The dot's positions below repeat the ends of this path, so they have to change with it.
 */
const way = path('M16 20H304');

/** All weeks of a program, from the first to the last. */
export const weekProgress = lottie({
  size: [320, 40],
  seconds: 2.2,
  layers: [
    layer([way, stroke(White, 10)], { opacity: 0.25 }),
    layer([
      way,
      drawn([
        [0.2, 0],
        [1.8, 1],
      ]),
      stroke(ActiveBlue, 10),
    ]),
    layer([circle([0, 0], 11), fill(FireOrange)], {
      at: [
        [0.2, [16, 20]],
        [1.8, [304, 20]],
      ],
      scale: [
        [1.75, 1],
        [1.95, 1.4, 'out'],
        [2.15, 1],
      ],
    }),
  ],
});

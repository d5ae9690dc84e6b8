/*
 * Builds three seconds in which discs spring up one after the other, beams unfold behind them, and
 * a trophy rises in front and is squashed briefly as it settles. Confetti comes last in the list
 * and so flies above everything. The export is a function because the trophy's picture has to be
 * awaited; the tool that writes the animations calls it.
 */
import { PrimaryColour, SecondaryColour } from '../../../src/design/theme/colours';
import { burst, figure } from '../celebration';
import { circle, fill, layer, lottie, type Point, path, pictureLayer } from '../lottie';

const { FireOrange, WarmYellow } = PrimaryColour;
const centre: Point = [200, 200];

const BEAMS = 14;
/**
 * All beams go into one path, so a single layer can fill, scale and turn them together.
 */
const beams = path(
  Array.from({ length: BEAMS }, (_, index) => {
    // `turn` counts in beams, not degrees: for index 0, 0.22 gives 0.22 / 14 of a circle, about
    // 5.7 degrees.
    const on = (turn: number) => {
      const angle = ((index + turn) / BEAMS) * 2 * Math.PI;
      // A radius of 196 keeps the tips inside the 400 wide picture at every angle of the turn.
      return `${200 + Math.cos(angle) * 196} ${200 + Math.sin(angle) * 196}`;
    };
    // Each triangle spans 0.44 of its share, about 11.3 of 25.7 degrees, and the rest is the gap
    // to the next.
    return `M200 200L${on(-0.22)}L${on(0.22)}Z`;
  }).join(''),
);

/** The last workout of the last challenge: a trophy before a great sun. */
export const finalChallenge = async () =>
  lottie({
    size: [400, 400],
    seconds: 3,
    layers: [
      layer([beams, fill(WarmYellow)], {
        centre,
        scale: [
          [0.2, 0],
          [1.1, 1, 'out'],
        ],
        turn: [
          [0.2, -60],
          [2.9, 0, 'out'],
        ],
        from: 0.2,
      }),
      layer([circle(centre, 134), fill(FireOrange)], {
        centre,
        scale: [
          [0, 0],
          [0.5, 1, 'back'],
        ],
      }),
      layer([circle(centre, 118), fill(SecondaryColour.Orange)], {
        centre,
        scale: [
          [0.12, 0],
          [0.62, 1, 'back'],
        ],
      }),
      layer([circle(centre, 100), fill(WarmYellow)], {
        centre,
        scale: [
          [0.24, 0],
          [0.74, 1, 'back'],
        ],
      }),
      pictureLayer(await figure('trophy'), {
        centre: [128, 240],
        at: [
          [0.45, [200, 420]],
          [0.95, [200, 296], 'back'],
        ],
        scale: [
          [0.45, [0.6, 1]],
          [0.95, [0.86, 0.86], 'back'],
          [1.15, [0.92, 0.8]],
          [1.45, [0.86, 0.86]],
        ],
        from: 0.45,
      }),
      ...burst({ from: [200, 150], reach: 190, pieces: 40, size: 17, start: 0.9, seconds: 2 }),
    ],
  });

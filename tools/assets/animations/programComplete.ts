/*
 * Closes three rings from the outside in, fills the middle with two discs and drops a crown on
 * them. The times hang together: the last ring closes at 1, and the crown lands at 1.3, which is
 * also when the confetti starts. Radii 24 apart with strokes of 16 leave gaps of 8 between the
 * rings. The export is a function because the crown's picture has to be awaited.
 */
import { PrimaryColour, SecondaryColour } from '../../../src/design/theme/colours';
import { burst, figure } from '../celebration';
import {
  circle,
  drawn,
  fill,
  layer,
  lottie,
  type Point,
  path,
  pictureLayer,
  stroke,
} from '../lottie';

const { ActiveBlue, FireOrange, Pink, WarmYellow } = PrimaryColour;
/**
 * `ring` has the same 200 written into its path, so a new centre has to be changed there too.
 */
const centre: Point = [200, 200];

/** A ring for each part of the way, which closes one after the other. */
const ring = (radius: number, colour: string, start: number) => {
  // The arc starts and ends at the top: radius 172 gives 28. Its end lies 0.1 to the left of its
  // start, because an arc back to its very own start would not be drawn.
  const top = 200 - radius;
  return layer(
    [
      path(`M200 ${top}A${radius} ${radius} 0 1 1 199.9 ${top}`),
      drawn([
        [start, 0],
        [start + 0.7, 1],
      ]),
      stroke(colour, 16),
    ],
    { from: start + 0.02 },
  );
};

/** The end of a program: all rings have closed, and she is crowned. */
export const programComplete = async () =>
  lottie({
    size: [400, 400],
    seconds: 3,
    layers: [
      ring(172, ActiveBlue, 0),
      ring(148, Pink, 0.15),
      ring(124, FireOrange, 0.3),
      layer([circle(centre, 108), fill(WarmYellow)], {
        centre,
        scale: [
          [0.5, 0],
          [1, 1, 'back'],
        ],
        from: 0.5,
      }),
      layer([circle(centre, 92), fill(SecondaryColour.Orange)], {
        centre,
        scale: [
          [0.62, 0],
          [1.12, 1, 'back'],
        ],
        opacity: 0.5,
        from: 0.62,
      }),
      pictureLayer(await figure('crown'), {
        centre: [128, 220],
        at: [
          [0.9, [200, 60]],
          [1.3, [200, 250], 'in'],
        ],
        // It lands, and settles.
        scale: [
          [0.9, [0.66, 0.66]],
          [1.3, [0.66, 0.66]],
          [1.42, [0.76, 0.54], 'out'],
          [1.7, [0.68, 0.68], 'back'],
        ],
        opacity: [
          [0.9, 0],
          [1, 1],
        ],
        from: 0.9,
      }),
      ...burst({ from: centre, reach: 190, pieces: 32, size: 15, start: 1.3, seconds: 1.7 }),
    ],
  });

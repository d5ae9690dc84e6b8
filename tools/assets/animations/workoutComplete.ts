/*
 * Lets two discs spring up and a medal drop in front of them, swinging less and less until it
 * hangs still at 2.1. The confetti is first in the list and so comes out from behind the discs.
 * The export is a function because the medal's picture has to be awaited.
 */
import { PrimaryColour } from '../../../src/design/theme/colours';
import { burst, figure } from '../celebration';
import { circle, fill, layer, lottie, type Point, pictureLayer } from '../lottie';

const { ActiveBlue, IceBlue } = PrimaryColour;
/**
 * The middle of the discs and the burst. The medal has a pivot of its own near the top of its
 * picture, so it swings like something hung up and does not spin about its middle.
 */
const centre: Point = [200, 200];

/** A finished workout: the sun comes up, and before it hangs her medal. */
export const workoutComplete = async () =>
  lottie({
    size: [400, 400],
    seconds: 2.5,
    layers: [
      ...burst({ from: centre, reach: 195, pieces: 36, size: 17, start: 0.4, seconds: 2 }),
      layer([circle(centre, 138), fill(ActiveBlue)], {
        centre,
        scale: [
          [0, 0],
          [0.5, 1, 'back'],
        ],
      }),
      layer([circle(centre, 122), fill(IceBlue)], {
        centre,
        scale: [
          [0.1, 0],
          [0.6, 1, 'back'],
        ],
      }),
      pictureLayer(await figure('sports-medal'), {
        // It swings from its ribbon.
        centre: [128, 10],
        at: [
          [0.3, [200, 40]],
          [0.75, [200, 98], 'back'],
        ],
        scale: [
          [0.3, 0.3],
          [0.75, 0.8, 'back'],
        ],
        turn: [
          [0.5, -16],
          [0.9, 12],
          [1.3, -7],
          [1.7, 3],
          [2.1, 0],
        ],
        opacity: [
          [0.3, 0],
          [0.45, 1],
        ],
        from: 0.3,
      }),
    ],
  });

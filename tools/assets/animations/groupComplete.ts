/*
 * Lets a disc spring up, shoots twelve rays out around it and raises an arm in front, which is
 * squashed and stretched before it comes to rest. The rays are separate layers, since each is
 * drawn along its own path. As the picture of the arm has to be awaited, the export is a function
 * that gives a promise.
 */
import { PrimaryColour, SecondaryColour } from '../../../src/design/theme/colours';
import { figure } from '../celebration';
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

const { FireOrange, WarmYellow } = PrimaryColour;
const centre: Point = [200, 200];

const RAYS = 12;
const ray = (index: number) => {
  // The half step keeps the rays off the horizontal and the vertical: the first lies at 15
  // degrees, the next at 45.
  const angle = ((index + 0.5) / RAYS) * 2 * Math.PI;
  const on = (distance: number) =>
    `${200 + Math.cos(angle) * distance} ${200 + Math.sin(angle) * distance}`;
  // Goes from the inside out, so that drawing it makes the ray grow away from the disc, whose edge
  // at 128 lies 20 further in. Odd rays end at 178 and even ones at 192; the same parity picks
  // their colours below.
  return path(`M${on(148)}L${on(index % 2 ? 178 : 192)}`);
};

/** A finished group of exercises: a strong arm before the sun, whose rays shoot out. */
export const groupComplete = async () =>
  lottie({
    size: [400, 400],
    seconds: 2,
    layers: [
      layer([circle(centre, 128), fill(WarmYellow)], {
        centre,
        scale: [
          [0, 0],
          [0.45, 1, 'back'],
        ],
      }),
      ...Array.from({ length: RAYS }, (_, index) =>
        layer(
          [
            ray(index),
            drawn([
              [0.35, 0],
              [0.8, 1, 'out'],
            ]),
            stroke(index % 2 ? SecondaryColour.Orange : FireOrange, 12),
          ],
          { from: 0.36 },
        ),
      ),
      pictureLayer(await figure('flexed-biceps-medium'), {
        centre: [128, 230],
        at: [200, 292],
        scale: [
          [0.15, [0.2, 0.2]],
          [0.6, [0.82, 0.82], 'back'],
          [0.85, [0.9, 0.76]],
          [1.15, [0.8, 0.88]],
          [1.5, [0.82, 0.82]],
        ],
        opacity: [
          [0.15, 0],
          [0.3, 1],
        ],
        from: 0.15,
      }),
    ],
  });

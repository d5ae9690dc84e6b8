import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';
import { burst } from '../../tools/assets/celebration';
import {
  circle,
  drawn,
  fill,
  type Layer,
  layer,
  lottie,
  type Point,
  path,
  pictureLayer,
  stroke,
} from '../../tools/assets/lottie';
import type { Medal } from './badge';
import { drawMedal, MEDAL_SIZE } from './drawMedal';

const { White, WarmYellow } = PrimaryColour;
const CENTRE: Point = [200, 200];

const medalPicture = async (medal: Medal) => ({
  png: await drawMedal(medal),
  width: MEDAL_SIZE,
  height: MEDAL_SIZE,
});
type Placing = Parameters<typeof pictureLayer>[1];
const medalLayer = async (medal: Medal, placing: Placing) =>
  pictureLayer(await medalPicture(medal), { at: CENTRE, ...placing });

/** Fills the picture's place as the picture does. */
const FULL = 400 / MEDAL_SIZE;

/** Among the others, just earned: it turns round once. */
export const arriving = async (medal: Medal) =>
  lottie({
    size: [400, 400],
    seconds: 1.8,
    layers: [
      await medalLayer(medal, {
        scale: [
          [0, [FULL, FULL]],
          [0.3, [0, FULL * 0.94], 'in'],
          [0.6, [FULL, FULL], 'out'],
          [0.8, [FULL * 0.92, FULL * 0.92]],
          [1.2, [FULL, FULL], 'back'],
        ],
      }),
      ...burst({ from: CENTRE, reach: 180, pieces: 18, size: 16, start: 0.5, seconds: 1.2 }),
    ],
  });

/** On its own page: it swings like a medal on a ribbon, and comes to rest. */
export const resting = async (medal: Medal) =>
  lottie({
    size: [400, 400],
    seconds: 3,
    layers: [
      await medalLayer(medal, {
        scale: [
          [0, FULL * 0.9],
          [0.6, FULL * 0.96, 'back'],
        ],
        turn: [
          [0, -9],
          [0.6, 7],
          [1.2, -4],
          [1.8, 2],
          [2.4, 0],
        ],
      }),
    ],
  });

const rays = () =>
  path(
    Array.from({ length: 16 }, (_, index) => {
      const on = (turn: number) => {
        const angle = ((index + turn) / 16) * 2 * Math.PI;
        return `${200 + Math.cos(angle) * 172} ${200 + Math.sin(angle) * 172}`;
      };
      return `M200 200L${on(0.3)}L${on(0.7)}Z`;
    }).join(''),
  );

const shine = () =>
  layer([rays(), fill(WarmYellow)], {
    centre: CENTRE,
    scale: [
      [0.3, 0],
      [1, 1, 'out'],
    ],
    turn: [
      [0.3, -50],
      [2.9, 0, 'out'],
    ],
    opacity: 0.5,
    from: 0.3,
  });

const popping = (start: number, size: number): Placing => ({
  scale: [
    [start, 0],
    [start + 0.6, size, 'back'],
  ],
  turn: [
    [start, -40],
    [start + 0.7, 0, 'out'],
  ],
  from: start,
});

/** In the modal that tells of it. */
export const celebrated = async (medal: Medal) =>
  lottie({
    size: [400, 400],
    seconds: 3,
    layers: [
      shine(),
      await medalLayer(medal, popping(0.2, 0.72)),
      ...burst({ from: CENTRE, reach: 190, pieces: 36, size: 17, start: 0.6, seconds: 2.2 }),
    ],
  });

/** Three medals, for whichever badges came together. */
export const several = async () =>
  lottie({
    size: [400, 400],
    seconds: 3,
    layers: [
      shine(),
      await medalLayer(
        { gradient: 'ocean', figure: 'sports-medal' },
        { ...popping(0.5, 0.46), at: [112, 232] },
      ),
      await medalLayer(
        { gradient: 'blush', figure: 'glowing-star' },
        { ...popping(0.7, 0.46), at: [288, 232] },
      ),
      await medalLayer(
        { gradient: 'flame', figure: 'trophy' },
        { ...popping(0.2, 0.56), at: [200, 170] },
      ),
      ...burst({ from: CENTRE, reach: 190, pieces: 36, size: 17, start: 0.8, seconds: 2 }),
    ],
  });

const STEPS = 16;
/** In seconds. */
const STEP = 0.12;

/** A part of the ring, of which the first begins at the top. */
function ringStep(index: number) {
  const on = (turn: number) => {
    const angle = ((index + turn) / STEPS - 0.25) * 2 * Math.PI;
    return `${200 + Math.cos(angle) * 180} ${200 + Math.sin(angle) * 180}`;
  };
  return path(`M${on(0.14)}A180 180 0 0 1 ${on(0.86)}`);
}

/** A medal in a ring of sixteen steps. "Progress fill 5" fills five of them. */
export async function filling(medal: Medal) {
  const all = Array.from({ length: STEPS }, (_, index) => index);
  const end = STEPS * STEP;
  const tracks: Layer[] = all.map((index) =>
    layer([ringStep(index), stroke(White, 14)], { opacity: 0.3 }),
  );
  const steps = all.map((index) =>
    layer(
      [
        ringStep(index),
        drawn([
          [index * STEP, 0],
          // Full before the part ends, whose last frame stays.
          [(index + 0.8) * STEP, 1, 'linear'],
        ]),
        stroke(SecondaryColour.Orange, 14),
      ],
      { from: index * STEP },
    ),
  );

  return lottie({
    size: [400, 400],
    seconds: end + 2,
    layers: [
      layer([circle(CENTRE, 158), fill(White)], { opacity: 0.14 }),
      ...tracks,
      ...steps,
      await medalLayer(medal, {
        scale: [
          [0, 0.74],
          [end, 0.74],
          [end + 0.2, 0.64],
          [end + 0.7, 0.8, 'back'],
        ],
      }),
      ...burst({ from: CENTRE, reach: 190, pieces: 36, size: 17, start: end + 0.2, seconds: 1.7 }),
    ],
    parts: Object.fromEntries(
      all.map((index) => [
        `Progress fill ${index + 1}`,
        [0, index + 1 === STEPS ? end + 2 : (index + 1) * STEP] as [number, number],
      ]),
    ),
  });
}

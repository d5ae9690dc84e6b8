import { execFileSync } from 'node:child_process';
import { drawAlone } from '../../backend/media/drawCover';
import type { Figure } from '../../backend/media/figures';
import { PrimaryColour, SecondaryColour } from '../../src/design/theme/colours';
import { box, circle, fill, type Layer, layer, type Picture, type Point } from './lottie';

const { ActiveBlue, FireOrange, Pink, WarmYellow } = PrimaryColour;
const { Orange, Turquoise } = SecondaryColour;
const COLOURS = [FireOrange, ActiveBlue, Orange, Turquoise, Pink, WarmYellow];

const SIZE = 256;

/** A Fluent emoji (MIT) for an animation. Needs ffmpeg. */
export async function figure(name: Figure): Promise<Picture> {
  // The last bits of its colours nobody sees, but they take half of the file.
  const coarse = ['r', 'g', 'b'].map((channel) => `${channel}='bitand(val,252)+2'`).join(':');
  const png = execFileSync(
    'ffmpeg',
    [
      ...['-v', 'error', '-i', '-', '-vf', `lutrgb=${coarse}`],
      ...['-c:v', 'png', '-compression_level', '100', '-pred', 'mixed', '-f', 'image2pipe', '-'],
    ],
    { input: await drawAlone(name, SIZE) },
  );
  return { png, width: SIZE, height: SIZE };
}

/** Numbers from 0 to 1 that look like chance, and are the same each time. */
export function chance(place: number, kind: number) {
  const wave = Math.sin(place * 127.1 + kind * 311.7) * 43758.5453;
  return wave - Math.floor(wave);
}

/** A piece of confetti: every third is a dot, the others are strips. */
export const confettiPiece = (index: number, size: number) => [
  index % 3 === 0 ? circle([0, 0], size * 0.45) : box([0, 0], [size * 0.6, size * 1.3], size * 0.2),
  fill(COLOURS[index % COLOURS.length] as string),
];

type Burst = {
  from: Point;
  reach: number;
  pieces: number;
  size: number;
  start: number;
  seconds: number;
};

/** Confetti that flies out in all directions, sinks and fades. */
export const burst = ({ from: [x, y], reach, pieces, size, start, seconds }: Burst): Layer[] =>
  Array.from({ length: pieces }, (_, index) => {
    const angle = ((index + chance(index, 1) * 0.8) / pieces) * 2 * Math.PI;
    const distance = reach * (0.6 + 0.4 * chance(index, 2));
    const far: Point = [x + Math.cos(angle) * distance, y + Math.sin(angle) * distance];
    const end = start + seconds * (0.8 + 0.2 * chance(index, 3));
    return layer(confettiPiece(index, size), {
      at: [
        [start, [x, y]],
        [start + seconds * 0.45, far, 'out'],
        [end, [far[0], far[1] + reach * 0.25], 'in'],
      ],
      turn: [
        [start, 360 * chance(index, 4)],
        [end, 360 * chance(index, 5), 'linear'],
      ],
      opacity: [
        [start + seconds * 0.5, 1],
        [end, 0],
      ],
      from: start,
      to: end,
    });
  });

import { PrimaryColour } from '../../../src/design/theme/colours';
import type { Point } from './bones';
import { bench, DARK_IRON, held, IRON, STEEL, step } from './gear';
import { box, disc, onPicture } from './shapes';

const inHand = { hand: [0, 0], otherHand: [0, 0] } as const;

const barbell =
  box([-11, -0.35], [11, 0.35], 0.3, STEEL) +
  [-9, 7.6].map((x) => box([x, -3.6], [x + 1.4, 3.6], 0.5, IRON)).join('') +
  [-7.4, 6.3].map((x) => box([x, -2.4], [x + 1.1, 2.4], 0.4, DARK_IRON)).join('');

const rolledMat =
  box([-7, -2.4], [5, 2.4], 2.4, '#ff8a66') +
  disc([-4.6, 0], 2.4, '#e96f4c') +
  disc([-4.6, 0], 1.5, '#ff8a66') +
  disc([-4.6, 0], 0.7, '#e96f4c');

const treadmill =
  box([-9, 0], [7, 1.8], 0.6, IRON) +
  box([-8, 1.3], [5, 2], 0.3, STEEL) +
  box([5.4, 1], [6.6, 11], 0.5, DARK_IRON) +
  box([2.4, 9.8], [7.2, 11.2], 0.6, IRON);

/** Each thing with its middle, and how much larger it is drawn than beside a figure. */
const things = {
  dumbbells: { drawing: held('dumbbells', inHand, 'front').before, middle: [0, 0], size: 2.8 },
  barbell: { drawing: barbell, middle: [0, 0], size: 0.8 },
  kettlebell: { drawing: held('kettlebell', inHand, 'side').before, middle: [0, -2.3], size: 2.6 },
  ball: { drawing: held('ball', inHand, 'side').before, middle: [0, 0], size: 3 },
  mat: { drawing: rolledMat, middle: [-1, 0], size: 1.2 },
  bench: { drawing: bench, middle: [-9.2, 3], size: 1.4 },
  box: { drawing: step, middle: [5.5, 2.6], size: 1.4 },
  treadmill: { drawing: treadmill, middle: [-1, 5], size: 0.9 },
} as const satisfies Record<string, { drawing: string; middle: Point; size: number }>;

export const isEquipment = (name: string): name is keyof typeof things =>
  Object.hasOwn(things, name);

const SIZE = 240;

/** A thing by itself, in the middle of a square. */
export function drawEquipment(name: keyof typeof things) {
  const { drawing, middle, size } = things[name];
  const [x, y] = onPicture(middle);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">
    <rect width="100%" height="100%" fill="${PrimaryColour.IceBlue}"/>
    <g transform="translate(${SIZE / 2} ${SIZE / 2}) scale(${size}) translate(${-x} ${-y})">${drawing}</g>
  </svg>`;
}

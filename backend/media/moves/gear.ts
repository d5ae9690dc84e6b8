import { add, type Point } from './bones';
import type { Ground, Held, Move } from './moves';
import { box, disc, limb, onPicture, SCALE } from './shapes';

export const IRON = '#4b3b63';
export const DARK_IRON = '#35284a';
export const STEEL = '#9c96a6';
const WOOD = '#c98f63';

const shadow = (width: number) => {
  const [x, y] = onPicture([0, -0.1]);
  return `<radialGradient id="shadow"><stop stop-color="#002135" stop-opacity=".3"/><stop offset="1" stop-color="#002135" stop-opacity="0"/></radialGradient>
    <ellipse cx="${x}" cy="${y}" rx="${width * SCALE}" ry="${SCALE}" fill="url(#shadow)"/>`;
};

export const bench =
  box([-12.4, 0], [-11.4, 5], 0.2, DARK_IRON) +
  box([-6.6, 0], [-5.6, 5], 0.2, DARK_IRON) +
  box([-14, 4.8], [-4.4, 6.3], 0.7, IRON);

export const step = box([1, 0], [10, 5.3], 0.4, WOOD) + box([1, 4.5], [10, 5.3], 0.4, '#e0ac80');

/** What she stands, lies or leans on. */
export function under(ground?: Ground) {
  switch (ground) {
    case 'mat':
      return shadow(21) + box([-19, -0.5], [17, 0.2], 0.35, '#ff8a66');
    case 'bench':
      return shadow(15) + bench;
    case 'box':
      return shadow(13) + step;
    default:
      return shadow(12);
  }
}

type Hands = { hand: Point; otherHand: Point };
const NOTHING = { behind: '', before: '', over: '' };

const roundWeight = (at: Point, radius: number) =>
  disc(at, radius, DARK_IRON) +
  disc(add(at, [0.15, 0.15]), radius * 0.82, IRON) +
  disc(at, 0.5, STEEL);

const bar = (from: Point, to: Point, thick: number, colour: string) =>
  limb([from, thick], [to, thick], [colour, colour]);

const dumbbell = (at: Point) =>
  bar(add(at, [-1.6, 0]), add(at, [1.6, 0]), 0.35, STEEL) +
  box(add(at, [-2.6, -1.1]), add(at, [-1.3, 1.1]), 0.45, IRON) +
  box(add(at, [1.3, -1.1]), add(at, [2.6, 1.1]), 0.45, IRON);

const kettlebell = (at: Point) =>
  disc(add(at, [0, -1]), 1.15, IRON) +
  disc(add(at, [0, -0.9]), 0.7, STEEL) +
  disc(add(at, [0, -2.9]), 1.8, DARK_IRON) +
  disc(add(at, [0.25, -2.7]), 1.45, IRON);

/** What she holds: drawn behind her, before her body, and over her hands. */
export function held(what: Held | undefined, { hand, otherHand }: Hands, from: Move['from']) {
  const middle: Point = [(hand[0] + otherHand[0]) / 2, (hand[1] + otherHand[1]) / 2];
  switch (what) {
    case 'dumbbells':
      return from === 'front'
        ? { ...NOTHING, before: dumbbell(hand) + dumbbell(otherHand) }
        : { ...NOTHING, behind: roundWeight(otherHand, 1.5), over: roundWeight(hand, 1.5) };
    case 'dumbbell':
      return { ...NOTHING, before: roundWeight(add(hand, [0.6, 0]), 1.7) };
    case 'barbell':
      return { ...NOTHING, over: roundWeight(hand, 3.3) };
    case 'kettlebell':
      return { ...NOTHING, before: kettlebell(middle) };
    case 'ball':
      return {
        ...NOTHING,
        before: disc(middle, 2, '#ff6a3d') + disc(add(middle, [0.3, 0.3]), 1.5, '#ff8a5f'),
      };
    default:
      return NOTHING;
  }
}

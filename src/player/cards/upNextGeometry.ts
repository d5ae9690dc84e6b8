import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { em } from '@/helpers/em';
import { cardHeight } from './cardHeight';

// Where the cards of a deck lie while it is dragged. `drag` is in points: 0 at rest, negative upwards, and one
// height of the device at most. The strip at the foot grows into the card in the middle on the way.

/** Where a card lies: above, in the middle, or as a strip at the foot. */
export type Slot = 'previous' | 'current' | 'upNext';

const H = DeviceHeight;
export const CARD_HEIGHT = cardHeight();
/** By here the texts of the strip are gone, and its picture begins to grow. */
export const BARE = -H / 8;
/** By here what grows out of the strip has made way for the texts above it. */
export const CLEARED = -H / 3;
/** Left and right of a card. */
export const SIDE = 10;
export const CARD_WIDTH = DeviceWidth - 2 * SIDE;
/** The strip begins so far below the edge when it is new, and rises to its place. */
export const ENTRANCE = H / 8;
/** A part of the strip lies under the edge. */
const HIDDEN = 20;
/** By here the strip has reached its full height. */
export const GROWN = -H / 1.7;
const GAP = em(0.5);

/** The card of a low phone has no room for a row of icons below its picture. */
export const IS_LOW = CARD_HEIGHT < 450;
const LABEL = { top: IS_LOW ? 6 : 12, height: 20 };
const PICTURE_TOP = LABEL.top + LABEL.height;
/** On the strip: "Up Next", and the picture below it. */
export const STRIP = {
  labelTop: LABEL.top,
  left: 16,
  top: PICTURE_TOP,
  size: Math.min(58, H / 8 - PICTURE_TOP - LABEL.top / 2),
};

/** The value at a point: straight from one to the next, and held at the ends. The points rise. */
export function between(at: number, points: readonly number[], values: readonly number[]) {
  'worklet';
  const last = points.length - 1;
  let next = 1;
  while (next < last && at > (points[next] as number)) next += 1;
  const [from, to] = [points[next - 1] as number, points[next] as number];
  const [first, second] = [values[next - 1] as number, values[next] as number];
  const share = Math.min(1, Math.max(0, (at - from) / (to - from)));
  return first + share * (second - first);
}

export type DeckSize = {
  height: number;
  /** Of the card in the middle. */
  top: number;
  /** Where the phone may have buttons of its own. */
  foot: number;
};

export function cardAt(
  slot: Slot,
  drag: number,
  { height, top, foot }: DeckSize,
  { isShown = true, entrance = 0 } = {},
) {
  'worklet';
  if (slot === 'current') return { top: top + drag, height: CARD_HEIGHT };
  if (slot === 'previous') {
    const above = -CARD_HEIGHT - GAP;
    return {
      top: between(drag, [-H, 0, H], [above - H, above, top]),
      height: CARD_HEIGHT,
    };
  }
  const room = height - (top + CARD_HEIGHT + GAP);
  const stripHeight = Math.min(H / 8 + foot, room) + HIDDEN;
  const bottom = isShown ? -HIDDEN : -stripHeight;
  const ownHeight = between(drag, [GROWN, 0], [CARD_HEIGHT, stripHeight]);
  const rise = between(drag, [-H, GROWN, 0, H], [top + CARD_HEIGHT - height, 0, 0, H]);
  const ownBottom = between(drag, [GROWN, 0], [0, bottom]);
  // Gone by the time it has arrived: the entrance of the strip after it begins before the cards are laid anew.
  const ownEntrance = between(drag, [GROWN, 0], [0, entrance]);
  return { top: height - ownBottom - ownHeight + rise + ownEntrance, height: ownHeight };
}

/** What fades in or out with the drag. */
export const FADES = {
  /** "Up Next" and the texts below it. They go before those of the card come, which would cross them. */
  strip: { from: BARE, to: 0, first: 0, last: 1 },
  content: { from: -H / 2, to: BARE, first: 1, last: 0 },
  /** The content of a card that has nothing at its top. */
  clearContent: { from: -H / 4, to: 0, first: 1, last: 0 },
  /** What takes the place of something that has grown out of the strip. */
  arrived: { from: -H, to: -0.98 * H, first: 1, last: 0 },
  controls: { from: -H, to: -H / 2, first: 1, last: 0 },
} as const;

export function fadeAt(part: keyof typeof FADES, drag: number) {
  'worklet';
  const { from, to, first, last } = FADES[part];
  return between(drag, [from, to], [first, last]);
}

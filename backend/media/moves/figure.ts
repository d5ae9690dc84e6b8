import type { SkinTone } from '../figures';
import { add, between, type Point, reach, towards } from './bones';
import type { Pose } from './pose';
import { around, disc, limb, onPicture, SCALE, type Shade, shoe } from './shapes';

const SKIN: Record<SkinTone, Shade> = {
  light: ['#fbd3bd', '#e3a094'],
  'medium-light': ['#f0bd92', '#cf8f74'],
  medium: ['#bb8f74', '#8f6057'],
  'medium-dark': ['#8d6052', '#643e41'],
  dark: ['#583a38', '#35211f'],
};
const TOP: Shade = ['#8a6ad8', '#6442b0'];
const SHORTS: Shade = ['#aaa4b1', '#7d7586'];
const SHOES: Shade = ['#57529a', '#403a7c'];
const FAR_TOP: Shade = ['#6c4dbb', '#543697'];
const FAR_SHORTS: Shade = ['#8b8493', '#6c6476'];

const ARM = [4.9, 4.8] as const;
const LEG = [7, 7] as const;
const BACK = 3.9;

/** The head's drawing and the place of its neck in it, both in units of the figure's grid. */
export type Head = { png: Buffer; size: number; neck: Point };

function drawHead({ png, size, neck: [x, y] }: Head, at: Point, turn: number) {
  const [left, top] = onPicture(at);
  return `<g transform="translate(${left} ${top}) rotate(${turn}) scale(${SCALE})"><image x="${-x}" y="${-y}" width="${size}" height="${size}" href="data:image/png;base64,${png.toString('base64')}"/></g>`;
}

type Side = { top: Shade; shorts: Shade; skin: Shade };

const arm = (shoulder: Point, { joint, end }: ReturnType<typeof reach>, { top, skin }: Side) =>
  limb([shoulder, 1.1], [joint, 0.95], skin) +
  limb([joint, 0.95], [end, 0.8], skin) +
  disc(end, 0.95, skin[0]) +
  limb([shoulder, 1.4], [between(shoulder, joint, 0.55), 1.25], top, true);

const leg = (
  hip: Point,
  { joint, end }: ReturnType<typeof reach>,
  toes: number,
  { shorts, skin }: Side,
  side: 1 | -1 = 1,
) =>
  shoe(end, toes, SHOES, side) +
  limb([joint, 1.2], [end, 0.8], skin) +
  limb([hip, 1.7], [joint, 1.2], skin) +
  limb([hip, 2], [between(hip, joint, 0.6), 1.65], shorts, true);

/** A trainer seen from the side. `onFloor` says that her hands are placed, not reached out. */
export function fromSide(pose: Pose, tone: SkinTone, head: Head, onFloor: boolean) {
  const { hip, lean, curl, nod } = pose;
  const waist = add(hip, towards(lean), BACK);
  const shoulder = add(waist, towards(lean + curl), BACK);
  const neck = add(shoulder, towards(lean + curl), 0.7);
  const placed = (hand: Point) => (onFloor ? hand : add(shoulder, hand));

  const near = { top: TOP, shorts: SHORTS, skin: SKIN[tone] };
  const [light, dark] = SKIN[tone];
  const far = { top: FAR_TOP, shorts: FAR_SHORTS, skin: [dark, dark] as const };
  const hand = reach(shoulder, placed(pose.hand), ARM, -1);
  const otherHand = reach(shoulder, placed(pose.otherHand), ARM, -1);

  return {
    hand: hand.end,
    otherHand: otherHand.end,
    behind:
      arm(shoulder, otherHand, far) +
      leg(hip, reach(hip, pose.otherFoot, LEG, 1), pose.otherToes, far),
    body:
      limb([neck, 0.85], [add(neck, towards(lean + curl + nod), 1), 0.85], [light, dark]) +
      drawHead(head, neck, -(lean + curl + nod)) +
      limb([waist, 1.85], [hip, 1.95], TOP) +
      limb([shoulder, 1.9], [waist, 1.85], TOP) +
      leg(hip, reach(hip, pose.foot, LEG, 1), pose.toes, near),
    arm: arm(shoulder, hand, near),
  };
}

/** A trainer who looks at us. Her hands and feet are given outwards. */
export function fromFront(pose: Pose, tone: SkinTone, head: Head) {
  const { hip, lean, nod } = pose;
  const up = towards(lean);
  const aside: Point = [up[1], -up[0]];
  const chest = add(hip, up, BACK * 2);
  const near = { top: TOP, shorts: SHORTS, skin: SKIN[tone] };

  const half = (side: 1 | -1, hand: Point, foot: Point) => {
    const shoulder = add(chest, aside, 2.5 * side);
    const [out, rise] = hand;
    // Elbows hang down and out.
    const elbow = out - rise > 0 && rise < -Math.abs(out) ? side : (-side as 1 | -1);
    const held = reach(shoulder, add(shoulder, [out * side, rise]), ARM, elbow);
    const thigh = add(hip, aside, 1.35 * side);
    const stood = reach(thigh, [foot[0] * side, foot[1]], LEG, side);
    return {
      hand: held.end,
      arm: arm(shoulder, held, near),
      leg: leg(thigh, stood, 0, near, side),
    };
  };
  const one = half(1, pose.hand, pose.foot);
  const other = half(-1, pose.otherHand, pose.otherFoot);
  const at = (height: number, width: number) => add(add(hip, up, height), aside, width);

  return {
    hand: one.hand,
    otherHand: other.hand,
    behind: '',
    body:
      one.leg +
      other.leg +
      around([at(0.4, 1.3), at(0.4, -1.3), at(1.2, -1.3), at(1.2, 1.3)], 1.5, SHORTS) +
      around([at(2, 1.2), at(2, -1.2), at(6.9, -1.9), at(6.9, 1.9)], 1.5, TOP) +
      limb([add(chest, up, 0.2), 1], [add(chest, up, 1.6), 1], near.skin) +
      drawHead(head, add(chest, up, 1.2), lean + nod),
    arm: one.arm + other.arm,
  };
}

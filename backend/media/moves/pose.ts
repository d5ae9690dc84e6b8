import { between, type Point } from './bones';

/** How a figure stands, sits or lies. Angles are in degrees, 0 is upright, and more is further ahead. */
export type Pose = {
  hip: Point;
  lean: number;
  /** How much further the upper back leans than the lower. */
  curl: number;
  /** How much further the head leans than the upper back. */
  nod: number;
  /** Seen from the shoulder, or from the floor for a move with its hands on it. */
  hand: Point;
  otherHand: Point;
  foot: Point;
  otherFoot: Point;
  /** 0 is a flat foot, -90 one on its toes. */
  toes: number;
  otherToes: number;
};

/** A pose says what matters; the other side does as the first. */
export function pose(wished: Pick<Pose, 'hip' | 'hand' | 'foot'> & Partial<Pose>): Pose {
  const { hand, foot, toes = 0 } = wished;
  return {
    lean: 0,
    curl: 0,
    nod: 0,
    toes,
    otherHand: hand,
    otherFoot: foot,
    otherToes: toes,
    ...wished,
  };
}

/** Between two places of a hand, as an arm swings round its shoulder: the shorter way round. */
function swing(from: Point, to: Point, part: number): Point {
  const start = Math.atan2(...from);
  const turn = Math.atan2(...to) - start;
  const shorter = turn - 2 * Math.PI * Math.round(turn / (2 * Math.PI));
  const [near, far] = [Math.hypot(...from), Math.hypot(...to)];
  const length = near + (far - near) * part;
  return [Math.sin(start + shorter * part) * length, Math.cos(start + shorter * part) * length];
}

/** A pose on the way to another. Hands that are placed on something do not swing. */
export function blend(from: Pose, to: Pose, part: number, onHands = false): Pose {
  const mixed = Object.entries(from).map(([field, value]) => {
    const target = to[field as keyof Pose];
    if (typeof value === 'number') return [field, value + ((target as number) - value) * part];
    const move = !onHands && field.toLowerCase().endsWith('hand') ? swing : between;
    return [field, move(value, target as Point, part)];
  });
  return Object.fromEntries(mixed);
}

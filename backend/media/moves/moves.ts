/*
 * Defines the exercises as data: each is a loop of body poses with its timing, viewpoint and
 * equipment. Helpers start from a standing, lying, kneeling or plank position, lay a move's
 * changes over it and hand the result to pose(), which fills in the other hand and foot. The two
 * tables are merged into one, whose keys also serve as parts of addresses and as video file names.
 * Which table a move is in decides who shows it: a stretch has one leader, the others are shown by
 * each trainer.
 */
import type { Point } from './bones';
import { type Pose, pose } from './pose';

/** What a figure trains with: in her hands, and below her. */
export type Held = 'dumbbells' | 'dumbbell' | 'barbell' | 'kettlebell' | 'ball';
/**
 * The poses carry the height of what is below her in their own numbers: the hip is at 8.2 on the
 * bench of chestPress but at 2 on the mat of bridge. Changing a move's ground means changing these
 * too.
 */
export type Ground = 'mat' | 'bench' | 'box';

/**
 * A round lasts one pace for each pose, as the way back to the first counts too, plus the rest:
 * squatJump takes 4 * 0.36 + 0.5 = 1.94 seconds. A pose to be passed twice is listed twice, like
 * the crouch of burpee, or she would go from the plank straight into the jump.
 */
export type Move = {
  /** She goes from each pose to the next, and from the last back to the first. */
  poses: Pose[];
  /** Seconds from a pose to the next. */
  pace?: number;
  /** Seconds of rest in the first pose. */
  rest?: number;
  /**
   * Decides how the first number of a hand or foot is read: ahead from the side, outwards from the
   * front. Poses made with face() need 'front'. A negative number there reaches inwards, as both
   * hands do in sumoSquat.
   */
  from?: 'side' | 'front';
  /** Her hands are placed on something. */
  onHands?: boolean;
  /**
   * Both hands share one place unless otherHand is given. The twist gives it: 4.4 outwards for one
   * hand and 9 inwards for the other bring both to the same side of her.
   */
  held?: Held;
  ground?: Ground;
  /** All of it happens near the floor, which is then higher in the picture. */
  low?: boolean;
};

/**
 * A field given here replaces the whole default, so a new hip needs both numbers even if only its
 * height changes. Leave out what stays the same: a key set to undefined would still overwrite the
 * default.
 */
type Changes = Partial<Pose>;

/**
 * Height of the ankle over a flat foot: shoe() draws the sole 0.9 below the ankle, which puts it
 * at 0, on the floor.
 */
const ANKLE = 0.9;
/**
 * Changes are laid over the defaults before pose() copies hand, foot and toes to the other side,
 * so both sides follow: foot [-0.4, 3.8] in squatJump lifts both feet. To lift one alone, state
 * the other too, as highKnees does with otherFoot and otherToes. The default hand hangs 9.4 below
 * the shoulder; burpee sets onHands, so its standing poses replace that with heights from the
 * floor, such as 13.1.
 */
const stand = (changes: Changes = {}) =>
  pose({ hip: [0, 14.84], hand: [0.6, -9.4], foot: [0, ANKLE], ...changes });
/** From the front hands and feet are given outwards. */
const face = (changes: Changes = {}) =>
  pose({ hip: [0, 14.84], hand: [1.2, -9.4], foot: [1.7, ANKLE], ...changes });
/**
 * She lies on her back: a lean of -90 lays the upper body out behind the hip, while the feet stand
 * ahead of it at 7.6. Hands still count from the shoulder, so [8, -0.8] reaches along the body
 * towards the hip.
 */
const lie = (changes: Changes = {}) =>
  pose({ hip: [0, 2], lean: -90, nod: 8, hand: [8, -0.8], foot: [7.6, ANKLE], ...changes });

/**
 * The ankle is higher than ANKLE because the foot is tipped onto its toes. The body turns about
 * this point, so the feet stay put while pushUp goes down and up.
 */
const TOES: Point = [-13, 1.7];
/** A straight body on its toes, its shoulders that high. */
function plank(shoulders: number, changes: Changes = {}) {
  const slope = Math.asin((shoulders - TOES[1]) / 21.8);
  return pose({
    hip: [TOES[0] + 14 * Math.cos(slope), TOES[1] + 14 * Math.sin(slope)],
    lean: 90 - (slope * 180) / Math.PI,
    nod: -8,
    hand: [7.6, ANKLE],
    foot: TOES,
    toes: -80,
    ...changes,
  });
}

/**
 * Keeps the other leg where onKnees() puts both. Without it pose() would copy the raised foot, and
 * both legs would go up in kickback and birdDog. The numbers have to match those of onKnees(), or
 * the kneeling leg would slide between the poses.
 */
const KNEELING = { otherFoot: [-10.8, 1.7], otherToes: -80 } as const;
const onKnees = (changes: Changes = {}) =>
  pose({
    hip: [-4, 8],
    lean: 78,
    nod: -14,
    hand: [3.8, ANKLE],
    foot: [-10.8, 1.7],
    toes: -80,
    ...changes,
  });

/**
 * A new move here needs a video for each trainer, or the test fails. Unless onHands is set,
 * blend() swings a hand round the shoulder the shorter way, so consecutive poses must leave the
 * intended way under half a turn. In swing the hands go from about -136 degrees to 92, where 0 is
 * straight up: 228 degrees over the head or 132 down past the legs, and the second is taken.
 */
const training = {
  // Legs
  squat: {
    poses: [stand(), stand({ hip: [-4, 7.4], lean: 36, nod: -22, hand: [8.6, 0.4] })],
  },
  gobletSquat: {
    held: 'dumbbell',
    poses: [
      stand({ hand: [2.9, -2.6] }),
      stand({ hip: [-3.6, 6.9], lean: 26, nod: -16, hand: [3.1, -2.4] }),
    ],
  },
  barbellSquat: {
    held: 'barbell',
    poses: [
      stand({ hand: [-0.6, -0.2], lean: 4 }),
      stand({ hip: [-4.2, 7.2], lean: 38, nod: -24, hand: [-0.6, 0.2] }),
    ],
  },
  sumoSquat: {
    from: 'front',
    held: 'kettlebell',
    poses: [
      face({ foot: [4.6, ANKLE], hip: [0, 13.9], hand: [-2.4, -9] }),
      face({ foot: [4.6, ANKLE], hip: [0, 8.2], hand: [-2.4, -8.6] }),
    ],
  },
  squatJump: {
    pace: 0.36,
    rest: 0.5,
    poses: [
      stand(),
      stand({ hip: [-3.6, 8], lean: 36, nod: -20, hand: [0.4, -7.6] }),
      stand({ hip: [0, 17.8], hand: [1, 9.4], foot: [-0.4, 3.8], toes: -45 }),
      stand({ hip: [-2.6, 10], lean: 26, nod: -12, hand: [2, -8] }),
    ],
  },
  lunge: {
    poses: [
      stand({ hand: [2.4, -3.4], foot: [0.4, ANKLE], otherFoot: [-0.4, ANKLE] }),
      stand({
        hip: [-3.4, 8.6],
        lean: 5,
        hand: [2.4, -3.4],
        foot: [2.6, ANKLE],
        otherFoot: [-10, 1.7],
        otherToes: -75,
      }),
    ],
  },
  splitSquat: {
    held: 'dumbbells',
    ground: 'bench',
    poses: [
      stand({ hip: [0, 13.2], foot: [2.4, ANKLE], otherFoot: [-8.6, 7.4], otherToes: -110 }),
      stand({
        hip: [-1.8, 8.6],
        lean: 10,
        foot: [2.4, ANKLE],
        otherFoot: [-8.6, 7.4],
        otherToes: -110,
      }),
    ],
  },
  sideLunge: {
    from: 'front',
    poses: [
      face({ hip: [0, 12.8], hand: [-2, -3.4], foot: [8, ANKLE], otherFoot: [7.4, ANKLE] }),
      face({
        hip: [5, 8.8],
        lean: 6,
        hand: [-2, -3.4],
        foot: [8, ANKLE],
        otherFoot: [7.4, ANKLE],
      }),
    ],
  },
  deadlift: {
    held: 'barbell',
    poses: [
      stand({ hand: [0.8, -9.4] }),
      stand({ hip: [-4.2, 12.6], lean: 74, hand: [-1.4, -9.4] }),
    ],
  },
  swing: {
    held: 'kettlebell',
    pace: 0.6,
    rest: 0.15,
    poses: [
      stand({ hip: [-4, 11.4], lean: 62, nod: -20, hand: [-6.4, -6.6] }),
      stand({ lean: -3, hand: [9.4, -0.4] }),
    ],
  },
  bridge: {
    low: true,
    ground: 'mat',
    poses: [lie(), lie({ hip: [-1.4, 7.2], lean: -126, nod: 48, hand: [7.4, -1] })],
  },
  hipThrust: {
    low: true,
    ground: 'bench',
    held: 'barbell',
    poses: [
      pose({ hip: [0.6, 3.2], lean: -52, nod: 20, hand: [5.6, -6], foot: [8, ANKLE] }),
      pose({ hip: [1.4, 8.2], lean: -88, nod: 34, hand: [8.4, 1.9], foot: [8, ANKLE] }),
    ],
  },
  kickback: {
    low: true,
    ground: 'mat',
    onHands: true,
    poses: [onKnees(), onKnees({ ...KNEELING, foot: [-13, 15], toes: -120 })],
  },
  stepUp: {
    ground: 'box',
    poses: [
      stand({ hip: [-3, 14.4], foot: [4, 6.2], otherFoot: [-4, ANKLE], hand: [1.6, -9] }),
      stand({
        hip: [3.4, 19.6],
        foot: [4, 6.2],
        otherFoot: [6, 12],
        otherToes: -20,
        hand: [3, -6],
      }),
    ],
  },
  calfRaise: {
    held: 'dumbbells',
    pace: 0.7,
    poses: [stand(), stand({ hip: [0.3, 16.6], foot: [-0.5, 2.8], toes: -42 })],
  },

  // Upper body
  pushUp: { low: true, onHands: true, poses: [plank(10.2), plank(3.6)] },
  kneePushUp: {
    low: true,
    onHands: true,
    ground: 'mat',
    poses: [
      onKnees({ hip: [-3.4, 6.4], lean: 64, foot: [-13.2, 4.4], toes: -130, hand: [4.2, ANKLE] }),
      onKnees({ hip: [-2.6, 4], lean: 87, foot: [-13.4, 4.4], toes: -130, hand: [4.2, ANKLE] }),
    ],
  },
  row: {
    held: 'dumbbells',
    poses: [
      stand({ hip: [-3.6, 12.4], lean: 66, nod: -18, hand: [0, -9.4] }),
      stand({ hip: [-3.6, 12.4], lean: 64, nod: -18, hand: [-3.6, -3.4] }),
    ],
  },
  curl: { held: 'dumbbells', poses: [stand({ hand: [1, -9.3] }), stand({ hand: [2.9, -1.9] })] },
  press: {
    from: 'front',
    held: 'dumbbells',
    poses: [face({ hand: [3.8, 1.8] }), face({ hand: [1.7, 9.2] })],
  },
  lateralRaise: {
    from: 'front',
    held: 'dumbbells',
    poses: [face(), face({ hand: [9.4, -0.2] })],
  },
  frontRaise: { held: 'dumbbells', poses: [stand(), stand({ lean: -2, hand: [9.5, -0.2] })] },
  tricepsExtension: {
    held: 'dumbbell',
    poses: [stand({ hand: [-0.4, 9.4] }), stand({ hand: [-3.6, 3.4] })],
  },
  dip: {
    low: true,
    ground: 'bench',
    onHands: true,
    poses: [
      pose({ hip: [-2.4, 8], lean: -4, hand: [-5, 7], foot: [8, ANKLE], toes: 20 }),
      pose({ hip: [-2, 3.6], lean: -8, hand: [-5, 7], foot: [8, ANKLE], toes: 20 }),
    ],
  },
  chestPress: {
    ground: 'bench',
    held: 'dumbbells',
    poses: [
      lie({ hip: [0, 8.2], hand: [0, 9.4], foot: [6, ANKLE] }),
      lie({ hip: [0, 8.2], hand: [1.8, 2.6], foot: [6, ANKLE] }),
    ],
  },

  // Middle
  plank: {
    low: true,
    onHands: true,
    ground: 'mat',
    pace: 1.1,
    poses: [plank(6, { hand: [11, ANKLE] }), plank(6.4, { hand: [11, ANKLE], nod: -12 })],
  },
  crunch: {
    low: true,
    ground: 'mat',
    poses: [lie({ hand: [0.8, 3] }), lie({ lean: -78, curl: 36, nod: 14, hand: [2.4, 2.4] })],
  },
  legRaise: {
    low: true,
    ground: 'mat',
    poses: [
      lie({ foot: [14, 2], toes: 80, hand: [7, -1.2] }),
      lie({ foot: [1.4, 15.8], toes: 160, hand: [7, -1.2] }),
    ],
  },
  toeTap: {
    low: true,
    ground: 'mat',
    pace: 0.6,
    rest: 0.1,
    poses: [
      lie({ foot: [12, 8.4], otherFoot: [6.4, ANKLE], toes: 60, otherToes: 0, hand: [7, -1.2] }),
      lie({ foot: [6.4, ANKLE], otherFoot: [12, 8.4], toes: 0, otherToes: 60, hand: [7, -1.2] }),
    ],
  },
  twist: {
    from: 'front',
    held: 'ball',
    pace: 0.6,
    rest: 0.1,
    poses: [
      face({ lean: -6, hand: [4.4, -4.8], otherHand: [-9, -4.8] }),
      face({ lean: 6, hand: [-9, -4.8], otherHand: [4.4, -4.8] }),
    ],
  },
  mountainClimber: {
    low: true,
    onHands: true,
    pace: 0.32,
    rest: 0,
    poses: [
      plank(10.2, { foot: [0.6, 2.6], toes: -50, otherFoot: TOES, otherToes: -80 }),
      plank(10.2, { otherFoot: [0.6, 2.6], otherToes: -50 }),
    ],
  },
  birdDog: {
    low: true,
    onHands: true,
    ground: 'mat',
    poses: [
      onKnees(),
      onKnees({ ...KNEELING, otherHand: [13, 11.4], foot: [-17.6, 9.4], toes: -90 }),
    ],
  },
  deadBug: {
    low: true,
    ground: 'mat',
    poses: [
      lie({ foot: [6.4, 8.6], toes: 60, hand: [0, 9.4] }),
      lie({
        foot: [13.4, 3.4],
        otherFoot: [6.4, 8.6],
        toes: 70,
        otherToes: 60,
        hand: [0, 9.4],
        otherHand: [-8.6, 3],
      }),
    ],
  },
  superman: {
    low: true,
    ground: 'mat',
    poses: [
      pose({ hip: [-2, 2], lean: 90, nod: -20, hand: [9, -1], foot: [-16, 1.2], toes: -150 }),
      pose({
        hip: [-2, 2],
        lean: 80,
        curl: -14,
        nod: -24,
        hand: [9, 2.4],
        foot: [-15.4, 4.8],
        toes: -150,
      }),
    ],
  },

  // Heart and lungs
  jumpingJack: {
    from: 'front',
    pace: 0.34,
    rest: 0.1,
    poses: [face(), face({ hip: [0, 14], foot: [5.4, ANKLE], hand: [3.4, 9] })],
  },
  highKnees: {
    pace: 0.3,
    rest: 0,
    poses: [
      stand({
        lean: 4,
        foot: [3.4, 8.2],
        toes: -10,
        otherFoot: [0, ANKLE],
        otherToes: 0,
        hand: [-3.4, -5.4],
        otherHand: [4.4, -2],
      }),
      stand({
        lean: 4,
        otherFoot: [3.4, 8.2],
        otherToes: -10,
        hand: [4.4, -2],
        otherHand: [-3.4, -5.4],
      }),
    ],
  },
  run: {
    pace: 0.34,
    rest: 0,
    poses: [
      stand({
        hip: [0, 14.4],
        lean: 12,
        foot: [6, 3],
        toes: 14,
        otherFoot: [-8.4, 6],
        otherToes: -90,
        hand: [-4.6, -5],
        otherHand: [5, -2.6],
      }),
      stand({
        hip: [0, 14.4],
        lean: 12,
        foot: [-8.4, 6],
        toes: -90,
        otherFoot: [6, 3],
        otherToes: 14,
        hand: [5, -2.6],
        otherHand: [-4.6, -5],
      }),
    ],
  },
  boxing: {
    pace: 0.3,
    rest: 0.25,
    poses: [
      stand({
        hip: [-0.6, 13.6],
        lean: 6,
        foot: [2.6, ANKLE],
        otherFoot: [-3.6, 1.2],
        otherToes: -16,
        hand: [3.4, 0.6],
        otherHand: [4, 0.2],
      }),
      stand({
        hip: [0.4, 13.4],
        lean: 12,
        foot: [2.6, ANKLE],
        otherFoot: [-3.6, 1.6],
        otherToes: -34,
        hand: [9.6, 0.8],
        otherHand: [3.4, 0.2],
      }),
    ],
  },
  skater: {
    from: 'front',
    pace: 0.5,
    rest: 0.1,
    poses: [
      face({ hip: [5, 11], lean: 14, foot: [6.4, ANKLE], otherFoot: [2, 3.6], hand: [3, -8] }),
      face({ hip: [-5, 11], lean: -14, foot: [2, 3.6], otherFoot: [6.4, ANKLE], hand: [3, -8] }),
    ],
  },
  burpee: {
    pace: 0.5,
    rest: 0.5,
    onHands: true,
    poses: [
      stand({ hand: [0.6, 13.1] }),
      pose({ hip: [-2, 5.6], lean: 62, nod: -20, hand: [6.6, ANKLE], foot: [0, ANKLE], toes: -20 }),
      plank(10.2),
      pose({ hip: [-2, 5.6], lean: 62, nod: -20, hand: [6.6, ANKLE], foot: [0, ANKLE], toes: -20 }),
      stand({ hip: [0, 17.4], hand: [1, 34.6], foot: [-0.4, 3.4], toes: -40 }),
    ],
  },
} as const satisfies Record<string, Move>;

/** Slow, and the same for everyone. */
export const stretches = {
  childPose: {
    low: true,
    onHands: true,
    ground: 'mat',
    pace: 1.4,
    poses: [
      onKnees(),
      onKnees({ hip: [-9, 4.6], lean: 96, nod: 10, hand: [7, ANKLE], foot: [-10.8, 1.7] }),
    ],
  },
  catCow: {
    low: true,
    onHands: true,
    ground: 'mat',
    pace: 1.2,
    poses: [onKnees({ lean: 92, curl: -26, nod: -34 }), onKnees({ lean: 56, curl: 48, nod: 34 })],
  },
  forwardFold: {
    pace: 1.4,
    poses: [
      stand({ hand: [1, 9.3] }),
      stand({ hip: [-2.4, 14.2], lean: 118, curl: 26, hand: [1, -8] }),
    ],
  },
  hipStretch: {
    ground: 'mat',
    pace: 1.3,
    poses: [
      stand({
        hip: [-2.4, 8.4],
        hand: [2, -8.6],
        foot: [4.8, ANKLE],
        otherFoot: [-9.6, 1.7],
        otherToes: -80,
      }),
      stand({
        hip: [-0.6, 7.6],
        lean: -8,
        hand: [-0.4, 9.3],
        foot: [4.8, ANKLE],
        otherFoot: [-9.6, 1.7],
        otherToes: -80,
      }),
    ],
  },
  thighStretch: {
    pace: 1.3,
    poses: [
      stand(),
      stand({
        foot: [-4.4, 11.8],
        toes: -130,
        otherFoot: [0, ANKLE],
        otherToes: 0,
        hand: [-4.2, -8.4],
        otherHand: [6, -3],
      }),
    ],
  },
  cobra: {
    low: true,
    onHands: true,
    ground: 'mat',
    pace: 1.3,
    poses: [
      pose({ hip: [-4, 2], lean: 88, nod: -6, hand: [3.4, ANKLE], foot: [-18, 1.2], toes: -150 }),
      pose({
        hip: [-4, 2],
        lean: 64,
        curl: -36,
        nod: -20,
        hand: [4.4, ANKLE],
        foot: [-18, 1.2],
        toes: -150,
      }),
    ],
  },
  sideBend: {
    from: 'front',
    pace: 0.9,
    rest: 0.2,
    poses: [
      face({ foot: [2.6, ANKLE], lean: -20, hand: [-1, 9.2], otherHand: [2, -8] }),
      face({ foot: [2.6, ANKLE], hand: [9.4, 0.4] }),
      face({ foot: [2.6, ANKLE], lean: 20, hand: [2, -8], otherHand: [-1, 9.2] }),
      face({ foot: [2.6, ANKLE], hand: [9.4, 0.4] }),
    ],
  },
  seatedFold: {
    low: true,
    ground: 'mat',
    pace: 1.4,
    poses: [
      pose({ hip: [-5, 2], lean: 0, hand: [3, -6.4], foot: [9, 1.2], toes: 78 }),
      pose({ hip: [-5, 2], lean: 44, curl: 34, hand: [6.6, -2.6], foot: [9, 1.2], toes: 78 }),
    ],
  },
} as const satisfies Record<string, Move>;

/**
 * Keys must differ between the two tables: on a clash the stretch would replace the training move.
 * The routes look names up in this object, so an entry added to either table gets its picture
 * without further registration.
 */
export const moves = { ...training, ...stretches };
/**
 * The exact keys rather than any string, since satisfies checks the tables without widening them.
 * A key is also a video's file name, so renaming one means renaming its files, and it can't
 * contain a dot, at which the route splits the name from the format.
 */
export type MoveName = keyof typeof moves;

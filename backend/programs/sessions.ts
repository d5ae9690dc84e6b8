import type { training } from '../media/figures';
import {
  abs,
  emom,
  finisher,
  type Group,
  rounds,
  sets,
  tabata,
  timedSets,
} from '../workouts/groups';
import { armStretch, easyWarmUp, legStretch, liftersWarmUp } from '../workouts/shared';
import { reps, seconds, superset, triset } from '../workouts/slots';

/** How much a member does: more with her level and from phase to phase. */
export type Dose = {
  sets: number;
  /** Kilograms, from what the first phase of a beginner takes. */
  kilos: (light: number) => number;
  /** Seconds, in the same way. */
  time: (short: number) => number;
};

/** One day of a program's week. */
export type ProgramSession = {
  name: string;
  picture: keyof typeof training;
  minutes: [number, number];
  about: string;
  groups: (dose: Dose) => Group[];
};

export const lowerBody: ProgramSession = {
  name: 'Lower Body',
  picture: 'strength',
  minutes: [35, 45],
  about: 'Squats, lunges and hip thrusts. Take the weight that makes the last two reps honest.',
  groups: (dose) => [
    liftersWarmUp(),
    sets(
      reps('gobletSquat', 10, { sets: dose.sets, weight: dose.kilos(8), rpe: 7 }),
      superset(
        reps('romanianDeadlift', 10, { sets: dose.sets, weight: dose.kilos(20) }),
        reps('reverseLunge', 10, { sets: dose.sets }),
      ),
      reps('hipThrust', 12, { sets: dose.sets, weight: dose.kilos(30) }),
    ),
    finisher(seconds('squatPulse', dose.time(20), { sets: 2 })),
  ],
};

export const upperBody: ProgramSession = {
  name: 'Upper Body',
  picture: 'arms',
  minutes: [30, 40],
  about: 'Push, pull and press. Strong shoulders make everything else lighter.',
  groups: (dose) => [
    easyWarmUp(),
    sets(
      reps('kneePushUp', [6, 10], { sets: dose.sets }),
      reps('bentOverRow', 10, { sets: dose.sets, weight: dose.kilos(6), rpe: 7 }),
      triset(
        reps('shoulderPress', 10, { sets: dose.sets, weight: dose.kilos(5) }),
        reps('bicepsCurl', 12, { sets: dose.sets, weight: dose.kilos(5) }),
        reps('tricepsExtension', 12, { sets: dose.sets, weight: dose.kilos(6) }),
      ),
    ),
    finisher(seconds('mountainClimber', dose.time(20), { sets: 2 })),
  ],
};

export const fullBody: ProgramSession = {
  name: 'Full Body',
  picture: 'fullBody',
  minutes: [30, 35],
  about: 'Three rounds through your whole body. Share your strength out well.',
  groups: (dose) => [
    easyWarmUp(),
    rounds(
      dose.sets,
      reps('kettlebellSwing', 12, { weight: dose.kilos(8) }),
      reps('pushUp', 8),
      reps('walkingLunge', 16, { weight: dose.kilos(4) }),
      reps('standingTwist', 20, { weight: 4 }),
    ),
    legStretch(),
  ],
};

export const core: ProgramSession = {
  name: 'Core & Conditioning',
  picture: 'pilates',
  minutes: [20, 25],
  about: 'A strong middle and a quick heart, in less time than an episode.',
  groups: (dose) => [
    easyWarmUp(),
    abs(
      reps('deadBug', 12, { sets: dose.sets }),
      reps('legRaise', 10, { sets: dose.sets }),
      seconds('plank', dose.time(30), { sets: dose.sets }),
    ),
    emom(3, reps('squatJump', 10), reps('highKnees', 40)),
    armStretch(),
  ],
};

export const intervalDay: ProgramSession = {
  name: 'Intervals',
  picture: 'cardio',
  minutes: [18, 22],
  about: 'Short work, short rest. Go as hard as you can say “hello”.',
  groups: (dose) => [
    easyWarmUp(),
    tabata(
      dose.sets,
      seconds('jumpingJack', 20),
      seconds('boxing', 20),
      seconds('skater', 20),
      seconds('highKnees', 20),
    ),
    legStretch(),
  ],
};

export const easyRun: ProgramSession = {
  name: 'Easy Run',
  picture: 'running',
  minutes: [25, 35],
  about: 'Run and walk in turns. If you can talk, the pace is right.',
  groups: (dose) => [
    timedSets(seconds('jog', dose.time(90), { sets: 6 }), seconds('armReach', 60)),
    legStretch(),
  ],
};

export const hillRun: ProgramSession = {
  name: 'Hills',
  picture: 'running',
  minutes: [25, 30],
  about: 'Small steps up, easy steps down.',
  groups: (dose) => [
    timedSets(
      seconds('jog', 180),
      seconds('treadmillHill', dose.time(45), { sets: dose.sets + 2, incline: 5 }),
      seconds('jog', 120),
    ),
    legStretch(),
  ],
};

export const runnersStrength: ProgramSession = {
  name: 'Strong Legs for Runners',
  picture: 'strength',
  minutes: [20, 25],
  about: 'Calves, hips and glutes: the parts that carry you home.',
  groups: (dose) => [
    easyWarmUp(),
    sets(
      reps('stepUp', 10, { sets: dose.sets }),
      reps('calfRaise', 15, { sets: dose.sets, weight: dose.kilos(4) }),
      reps('singleLegBridge', 10, { sets: dose.sets }),
    ),
    legStretch(),
  ],
};

export const gentleStrength: ProgramSession = {
  name: 'Gentle Strength',
  picture: 'pregnancy',
  minutes: [20, 25],
  about:
    'Calm, upright exercises with plenty of breath. Leave out whatever does not feel right today.',
  groups: (dose) => [
    sets(
      reps('squat', 10, { sets: dose.sets, rpe: 5 }),
      reps('bentOverRow', 10, { sets: dose.sets, weight: dose.kilos(3), rpe: 5 }),
      reps('birdDog', 8, { sets: dose.sets }),
      reps('lateralRaise', 10, { sets: dose.sets, weight: dose.kilos(2) }),
    ),
    armStretch(),
  ],
};

export const gentleFlow: ProgramSession = {
  name: 'Breath & Hips',
  picture: 'yoga',
  minutes: [15, 20],
  about: 'Make room for two. Move with your breath and rest between the stretches.',
  groups: () => [
    timedSets(
      seconds('catCow', 60),
      seconds('childsPose', 60),
      seconds('hipFlexorStretch', 45),
      seconds('sideBend', 45),
    ),
  ],
};

import { abs, finisher, ladders, rounds, sets } from './groups';
import { armStretch, easyWarmUp, legStretch, liftersWarmUp } from './shared';
import { dropset, pyramid, reps, seconds, steps, superset, triset, untilFailure } from './slots';
import { workout } from './workout';

/** Workouts with weights, set by set. */
export const strength = [
  workout({
    id: 2001,
    name: 'Lower Body Power',
    trainer: 'derud',
    picture: 'strength',
    beside: ['fire'],
    type: 'TARGET_AREAS_WORKOUT',
    level: 'INTERMEDIATE',
    minutes: [35, 45],
    isNew: true,
    about:
      'Heavy squats first, while you are fresh. Then pairs of exercises that leave your glutes nowhere to hide.',
    groups: [
      liftersWarmUp(),
      sets(
        pyramid('barbellSquat', [12, 10, 8, 6], 40),
        superset(
          reps('romanianDeadlift', 10, { sets: 3, weight: 30, rpe: 7 }),
          reps('reverseLunge', 12, { sets: 3 }),
        ),
        reps('hipThrust', [8, 12], { sets: 3, weight: 50, rpe: 8 }),
        pyramid('calfRaise', [10, 12, 15], 16),
      ),
      finisher(seconds('squatPulse', 40, { sets: 2 }), seconds('wallSit', 40, { sets: 2 })),
      legStretch(),
    ],
  }),
  workout({
    id: 2002,
    name: 'Shoulders & Arms',
    trainer: 'derud',
    picture: 'arms',
    type: 'TARGET_AREAS_WORKOUT',
    level: 'BEGINNER',
    minutes: [25, 35],
    about:
      'Light dumbbells, slow reps, and three exercises at a time. You will feel it when you reach for a mug.',
    groups: [
      easyWarmUp(),
      sets(
        reps('shoulderPress', 10, { sets: 3, weight: 6 }),
        triset(
          reps('lateralRaise', 12, { sets: 3, weight: 4 }),
          reps('frontRaise', 12, { sets: 3, weight: 4 }),
          reps('hammerCurl', 12, { sets: 3, weight: 6 }),
        ),
        dropset('bicepsCurl', [12, 10, 8], 2),
        untilFailure('tricepsDip', 12, 2),
      ),
      armStretch(),
    ],
  }),
  workout({
    id: 2003,
    name: 'Back & Posture',
    trainer: 'nevra',
    picture: 'rowing',
    type: 'TARGET_AREAS_WORKOUT',
    level: 'INTERMEDIATE',
    minutes: [30, 40],
    about:
      'For everyone who sits. Row, reach and hold until your shoulders remember where they belong.',
    groups: [
      liftersWarmUp(),
      sets(
        reps('bentOverRow', 10, { sets: 4, weight: 10, rpe: 7 }),
        superset(
          reps('singleArmRow', 10, { sets: 3, weight: 12 }),
          reps('superman', 12, { sets: 3 }),
        ),
      ),
      abs(seconds('plank', 45, { sets: 2 }), reps('deadBug', 12, { sets: 2 })),
      armStretch(),
    ],
  }),
  workout({
    id: 2004,
    name: 'Full Body Ladder',
    trainer: 'nevra',
    picture: 'strength',
    beside: ['mountain'],
    type: 'FULL_BODY',
    level: 'ADVANCED',
    minutes: [30, 40],
    about:
      'Two reps, four, six, and on up to twelve. Then enjoy the view, and come down the other side.',
    groups: [
      liftersWarmUp(),
      ladders(
        steps('kettlebellSwing', [2, 4, 6, 8, 10, 12], 12),
        steps('pushUp', [12, 10, 8, 6, 4, 2]),
        steps('gobletSquat', [2, 4, 6, 8, 10, 12], 10),
      ),
      legStretch(),
    ],
  }),
  workout({
    id: 2005,
    name: 'Glute Rounds',
    trainer: 'devuru',
    picture: 'fullBody',
    type: 'TARGET_AREAS_WORKOUT',
    level: 'ALL_LEVELS',
    minutes: [20, 25],
    about: 'Four exercises, three rounds, one mat. Put it next to the sofa and you have no excuse.',
    groups: [
      easyWarmUp(),
      rounds(
        3,
        reps('gluteBridge', 20),
        reps('donkeyKick', 15),
        reps('singleLegBridge', 10),
        reps('squatPulse', 20),
      ),
      legStretch(),
    ],
  }),
];

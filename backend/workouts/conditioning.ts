import { abs, circuit, emom, finisher, forTime, sets, tabata, timedSets } from './groups';
import { armStretch, easyWarmUp, legStretch, liftersWarmUp } from './shared';
import { intervals, reps, seconds } from './slots';
import { workout } from './workout';

/** Workouts against the clock. */
export const conditioning = [
  workout({
    id: 2101,
    name: 'Two Circuits',
    trainer: 'devuru',
    picture: 'fullBody',
    beside: ['fire', 'stopwatch'],
    type: 'FULL_BODY',
    level: 'INTERMEDIATE',
    minutes: [28, 32],
    isNew: true,
    about:
      'Seven minutes, as many rounds as you can. Breathe. Then seven more with new exercises and the same smile.',
    groups: [
      easyWarmUp(),
      circuit(1, 7, reps('squatJump', 12), reps('pushUp', 10), reps('mountainClimber', 20)),
      circuit(2, 7, reps('reverseLunge', 12), reps('tricepsDip', 12), reps('crunch', 15)),
      legStretch(),
    ],
  }),
  workout({
    id: 2102,
    name: 'Kettlebell EMOM',
    trainer: 'nevra',
    picture: 'rowing',
    beside: ['stopwatch'],
    type: 'CARDIO',
    level: 'INTERMEDIATE',
    minutes: [18, 22],
    about:
      'A new exercise at the start of every minute. The faster you finish, the longer you rest.',
    groups: [
      liftersWarmUp(),
      emom(
        4,
        reps('kettlebellSwing', 15, { weight: 12 }),
        reps('sumoDeadlift', 12, { weight: 16 }),
        reps('pushPress', 10, { weight: 8 }),
      ),
      armStretch(),
    ],
  }),
  workout({
    id: 2103,
    name: 'Rowing Tabata',
    trainer: 'nevra',
    picture: 'rowing',
    beside: ['high-voltage'],
    type: 'FIFTEEN_MINUTE_WORKOUT',
    level: 'ADVANCED',
    minutes: [12, 15],
    about: 'Twenty seconds on, ten off. Four exercises, twice. It is over before you can complain.',
    groups: [
      easyWarmUp(),
      tabata(
        2,
        seconds('burpee', 20),
        seconds('mountainClimber', 20),
        seconds('skater', 20),
        seconds('highKnees', 20),
      ),
      armStretch(),
    ],
  }),
  workout({
    id: 2104,
    name: 'Against the Clock',
    trainer: 'devuru',
    picture: 'cardio',
    beside: ['alarm-clock'],
    type: 'FIFTEEN_MINUTE_WORKOUT',
    level: 'ALL_LEVELS',
    minutes: [10, 15],
    about:
      'Four rounds of four exercises, as fast as your form allows. Write the time down: next month you will beat it.',
    groups: [
      easyWarmUp(),
      forTime(
        4,
        reps('squat', 15),
        reps('kneePushUp', 10),
        reps('toeTap', 20),
        reps('jumpingJack', 25),
      ),
      legStretch(),
    ],
  }),
  workout({
    id: 2105,
    name: 'Treadmill Hills',
    trainer: 'pell',
    picture: 'running',
    beside: ['mountain'],
    type: 'RUNNING',
    level: 'INTERMEDIATE',
    minutes: [25, 30],
    about:
      'Three hills, each a little steeper. Walk the way down. Pell runs beside you in your ear.',
    groups: [
      timedSets(
        seconds('jog', 180),
        seconds('treadmillHill', 120, { incline: 4, sets: 2, rpe: 6 }),
        seconds('treadmillHill', 90, { incline: 6, sets: 2, rpe: 7 }),
        seconds('treadmillHill', 60, { incline: 8, sets: 2, rpe: 8 }),
        seconds('jog', 180),
      ),
      legStretch(),
    ],
  }),
  workout({
    id: 2106,
    name: 'Sprint & Breathe',
    trainer: 'pell',
    picture: 'running',
    beside: ['running-shoe'],
    type: 'CARDIO',
    level: 'ADVANCED',
    minutes: [20, 25],
    about:
      'Twenty seconds of everything, forty of nothing. Stop when your sprint is no longer a sprint.',
    groups: [
      easyWarmUp(),
      sets(intervals('sprint', 20, 40), intervals('boxing', 30, 30)),
      legStretch(),
    ],
  }),
  workout({
    id: 2107,
    name: 'Abs in Fifteen',
    trainer: 'derud',
    picture: 'pilates',
    type: 'FIFTEEN_MINUTE_WORKOUT',
    level: 'BEGINNER',
    minutes: [12, 15],
    about:
      'Front, sides and the deep muscles that hold you up. All you need is a mat and a timer, and the timer is here.',
    groups: [
      easyWarmUp(),
      abs(
        reps('crunch', 15, { sets: 3 }),
        reps('deadBug', 12, { sets: 3 }),
        reps('legRaise', 10, { sets: 3 }),
        seconds('plank', 30, { sets: 3 }),
      ),
      finisher(seconds('slowClimber', 30, { sets: 2 })),
      armStretch(),
    ],
  }),
];

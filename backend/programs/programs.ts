import { program } from './program';
import {
  core,
  easyRun,
  fullBody,
  gentleFlow,
  gentleStrength,
  hillRun,
  intervalDay,
  lowerBody,
  runnersStrength,
  upperBody,
} from './sessions';

export const programs = [
  program({
    id: 11,
    name: 'Strong From Start',
    trainer: 'derud',
    picture: 'strength',
    beside: ['fire'],
    minutes: 40,
    phases: [4, 4, 4],
    offers: { BEGINNER: [3, 4], INTERMEDIATE: [3, 4, 5], ADVANCED: [4, 5] },
    week: [lowerBody, upperBody, fullBody, core, intervalDay],
    summary: 'Twelve weeks from your first squat to a lift that you will tell people about.',
    about:
      'Twelve weeks of lifting in three phases. You learn each exercise before it gets heavy, and the weights grow with you. Derud tells you when to add a kilo, and when to sleep.',
  }),
  program({
    id: 12,
    name: 'Everywhere Fit',
    trainer: 'devuru',
    second: 'nevra',
    picture: 'fullBody',
    beside: ['high-voltage'],
    minutes: 25,
    phases: [4, 4],
    offers: { ALL_LEVELS: [3, 4] },
    week: [fullBody, intervalDay, core, lowerBody],
    summary: 'Eight weeks of short sessions that fit into a living room and a lunch break.',
    about:
      'Whole-body sessions of twenty-five minutes, for days that are already full. Devuru brings the music, you bring a mat and a pair of dumbbells.',
  }),
  program({
    id: 13,
    name: 'First Five K',
    trainer: 'pell',
    picture: 'running',
    beside: ['running-shoe'],
    minutes: 30,
    phases: [4, 4],
    offers: { BEGINNER: [3] },
    week: [easyRun, runnersStrength, hillRun],
    summary: 'Eight weeks from the sofa to five kilometres without a stop.',
    about:
      'Run a little, walk a little, and turn the mix around week by week. One day belongs to your legs, so that they stay friends with you.',
  }),
  program({
    id: 14,
    name: 'Kettle & Core',
    trainer: 'nevra',
    picture: 'rowing',
    beside: ['stopwatch'],
    minutes: 35,
    phases: [3, 3, 3],
    offers: { INTERMEDIATE: [4], ADVANCED: [4, 5] },
    week: [fullBody, core, lowerBody, intervalDay, upperBody],
    summary: 'Nine weeks of swings, intervals and a back that carries the world.',
    about:
      'Power first, stamina second, jokes throughout. You need one kettlebell, some floor, and the wish to know what you can do.',
  }),
  program({
    id: 15,
    name: 'Bump & Beyond',
    trainer: 'coria',
    picture: 'pregnancy',
    beside: ['red-heart'],
    minutes: 20,
    phases: [12],
    offers: { TRIMESTER_1: [3], TRIMESTER_2: [3], TRIMESTER_3: [3] },
    week: [gentleStrength, gentleFlow, gentleStrength],
    summary: 'Calm strength for each trimester.',
    about:
      'Three quiet sessions a week that change as you do. Talk to your midwife or doctor before you begin, and let your day decide how much is enough.',
  }),
  program({
    id: 16,
    name: 'Back to You',
    trainer: 'coria',
    picture: 'afterBirth',
    beside: ['seedling'],
    minutes: 20,
    phases: [4, 6],
    offers: { ALL_LEVELS: [3] },
    week: [gentleStrength, gentleFlow, core],
    isPostNatal: true,
    gentleStart: 'Four weeks of breathing and small movements before the first real workout.',
    summary: 'After birth, one kind step at a time.',
    about:
      'Find your middle again, then your strength, then your pace. Start when your doctor says yes, not before.',
  }),
  program({
    id: 17,
    name: 'Three, Four, Five',
    trainer: 'nevra',
    picture: 'cardio',
    beside: ['rocket'],
    minutes: 30,
    phases: [4, 4, 4],
    offers: { ALL_LEVELS: [3, 4, 5] },
    phasesDiffer: true,
    week: [fullBody, lowerBody, core, upperBody, intervalDay],
    summary: 'Twelve weeks that start with three days and end with five.',
    about:
      'A habit grows like a muscle: a little more each time. Four weeks with three workouts, four weeks with four, four weeks with five, and by then you will not want to miss a day.',
  }),
  program({
    id: 18,
    name: 'Strong Again',
    trainer: 'nevra',
    picture: 'afterBirth',
    beside: ['flexed-biceps-medium'],
    minutes: 25,
    phases: [4, 4],
    offers: { ALL_LEVELS: [3] },
    week: [gentleStrength, core, gentleFlow],
    isPostNatal: true,
    summary: 'Eight weeks back to the weights, with a baby in the next room.',
    about:
      'For the time after the first steps: your middle holds, you sleep some nights, and the weights call. Short enough for a nap, and you can stop anywhere.',
  }),
  program({
    id: 19,
    name: 'Run Further',
    trainer: 'pell',
    picture: 'running',
    beside: ['mountain'],
    minutes: 35,
    phases: [2, 8],
    offers: { INTERMEDIATE: [3] },
    week: [easyRun, runnersStrength, hillRun],
    gentleStart: 'Two easy weeks for legs that have had a break, then the program itself.',
    summary: 'Eight weeks from five kilometres to ten.',
    about:
      'You can run five kilometres. Now find out what lies behind them: longer runs, kinder hills, and legs that carry you home with a smile.',
  }),
  program({
    id: 20,
    name: 'Stronger Still',
    trainer: 'derud',
    picture: 'strength',
    beside: ['trophy'],
    minutes: 45,
    phases: [4, 4, 4],
    offers: { BEGINNER: [3, 4], INTERMEDIATE: [3, 4, 5], ADVANCED: [4, 5] },
    week: [lowerBody, upperBody, intervalDay, fullBody, core],
    summary: 'All that you like about Strong From Start, with new lifts and shorter rests.',
    about:
      'The weights have become light, so here are heavier ones. Derud has written her favourite program anew: the same twelve weeks, new lifts, shorter rests, and a finish that you will feel on the stairs.',
  }),
  program({
    id: 21,
    name: 'Two of Us',
    trainer: 'coria',
    picture: 'afterBirth',
    beside: ['red-heart'],
    minutes: 30,
    phases: [4, 4],
    offers: { BEGINNER: [3], INTERMEDIATE: [3, 4] },
    week: [gentleStrength, core, gentleFlow, fullBody],
    isPostNatal: true,
    summary: 'Eight weeks for a body that has made another one.',
    about:
      'You choose how much you want back, and how soon. Every workout can be paused for whoever wakes up, and goes on where you left it.',
  }),
];

export const findProgram = (id: number) => programs.find(({ guide }) => guide.id === id);
export const findPhase = (id: number) =>
  findProgram(Math.floor(id / 1000))?.phases.find((phase) => phase.id === id);

/** A day of any program. Its id begins with that of its phase. */
export function findProgramWorkout(id: number) {
  const phase = findPhase(Math.floor(id / 1000));
  return (
    phase &&
    findProgram(Math.floor(phase.id / 1000))
      ?.daysOf(phase)
      .find((day) => day.id === id)
  );
}

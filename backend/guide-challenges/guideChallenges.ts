/*
 * Holds the challenges on offer and finds one of them, or one of their classes, by id. The entries
 * are expanded when the module loads, and the classes of all challenges go into one map. A
 * registration keeps only the id of its challenge and looks up the rest here again, so an id has
 * to stay with its challenge.
 */
import { guideChallenge } from './guideChallenge';

/**
 * The offers decide the class ids. In challenge 32 BEGINNER is the first level, so its classes run
 * from 3203000 to 3203011. Another level put before it would shift them, while planned workouts
 * refer to classes by these ids. Its week has five classes because ADVANCED offers five days; with
 * three or four days Encore is left out. A week with fewer classes than days would throw while the
 * module loads. Trainers alternate by the running index, so with three days Devuru opens the first
 * week and Nevra the second.
 */
export const guideChallenges = [
  guideChallenge({
    id: 31,
    name: 'Core Club',
    trainers: ['coria'],
    picture: 'pilates',
    beside: ['sparkles'],
    weeks: 3,
    minutes: 15,
    offers: { ALL_LEVELS: [3] },
    week: [
      {
        name: 'Deep Core',
        picture: 'pilates',
        about: 'Find the muscles that hold everything else, one breath at a time.',
      },
      {
        name: 'Planks & Bridges',
        picture: 'stretching',
        about: 'Two shapes, many ways. Your back will thank you in the office.',
      },
      {
        name: 'Slow Burn',
        picture: 'yoga',
        about: 'Half the speed, twice the work. Bring a cushion for the end.',
        isOptional: true,
      },
    ],
    summary:
      'Three weeks, fifteen minutes, one strong middle. It fits beside any program, before breakfast or after the last e-mail.',
    about: [
      'A strong middle carries every squat, every run and every shopping bag. For three weeks you meet Coria for fifteen calm minutes, three times a week.',
      'You need a mat and a little patience. Your program can go on beside it.',
    ],
  }),
  guideChallenge({
    id: 32,
    name: 'Sweat & Smile',
    trainers: ['devuru', 'nevra'],
    picture: 'dance',
    beside: ['party-popper'],
    weeks: 4,
    minutes: 25,
    offers: { BEGINNER: [3], INTERMEDIATE: [3, 4], ADVANCED: [4, 5] },
    week: [
      {
        name: 'Warm Hearts',
        picture: 'cardio',
        about: 'Big movements, good songs. You set the pace, the music keeps it.',
      },
      {
        name: 'Power Steps',
        picture: 'dance',
        about: 'Nevra counts to eight, and your legs learn to listen.',
      },
      {
        name: 'Box & Bounce',
        picture: 'boxing',
        about: 'Punches for the arms, hops for the mood.',
      },
      {
        name: 'Round Trip',
        picture: 'fullBody',
        about: 'Once through the whole body, and back again a little faster.',
      },
      {
        name: 'Encore',
        picture: 'cardio',
        about: 'For days on which you are not done yet.',
        isOptional: true,
      },
    ],
    summary:
      'Four weeks of cardio that feels like a party. Choose how hard and how often, and bring somebody along.',
    about: [
      'Devuru and Nevra take turns: one brings the moves, the other the jokes. You decide how hard it gets and on how many days you come.',
      'After four weeks stairs are shorter. That is a promise.',
    ],
  }),
  guideChallenge({
    id: 33,
    name: 'Run the Month',
    trainers: ['pell'],
    picture: 'running',
    beside: ['calendar', 'running-shoe'],
    weeks: 4,
    minutes: 30,
    offers: { BEGINNER: [3] },
    week: [
      {
        name: 'Easy Miles',
        picture: 'running',
        about: 'Run as slowly as you can chat. Pell chats along.',
      },
      {
        name: 'Little Hills',
        picture: 'walking',
        about: 'Up with short steps, down with long breaths.',
      },
      {
        name: 'The Long One',
        picture: 'running',
        about: 'A few minutes more than last week. Walk whenever you like.',
      },
    ],
    summary: 'Twelve runs in four weeks, with a voice in your ear that never says “just”.',
    about: [
      'Three runs a week for a month. No watch, no tables: Pell tells you when to run, when to walk and when to look at the sky.',
    ],
  }),
  guideChallenge({
    id: 34,
    name: 'Fourteen Days of Iron',
    trainers: ['derud'],
    picture: 'strength',
    beside: ['fire', 'trophy'],
    weeks: 2,
    minutes: 40,
    offers: { ADVANCED: [5] },
    week: [
      { name: 'Squat Day', picture: 'strength', about: 'Five sets, and each one counts.' },
      { name: 'Press Day', picture: 'arms', about: 'Overhead is where shoulders grow.' },
      {
        name: 'Pull Day',
        picture: 'rowing',
        about: 'A back that opens jars from across the room.',
      },
      {
        name: 'Hinge Day',
        picture: 'strength',
        about: 'Lift it from the floor, and lift it well.',
      },
      { name: 'Carry Day', picture: 'walking', about: 'Pick it up, walk, put it down, smile.' },
    ],
    summary: 'Two weeks at the barbell for women who know what they came for.',
    about: [
      'Derud opens this one only by invitation. Five days a week, two weeks long, and heavy from the first day on.',
    ],
    isForOnboarding: false,
  }),
];

/**
 * Gives undefined for an unknown id and also for NaN, which equals nothing, so callers can pass on
 * a number from a request without checking it first.
 */
export const findGuideChallenge = (id: number) =>
  guideChallenges.find(({ challenge }) => challenge.id === id);

/**
 * A repeated id would silently replace the earlier class. Challenge ids must therefore differ,
 * which keeps their classes in separate blocks of 100000. At present the map holds 9 classes of
 * challenge 31, 76 of 32, 12 of 33 and 10 of 34, so 107 in all.
 */
const workouts = new Map(
  guideChallenges.flatMap((one) => one.workouts).map((workout) => [workout.id, workout]),
);
/**
 * Callers share the stored object, so a change made to it would show up in each later lookup.
 */
export const findChallengeWorkout = (id: number) => workouts.get(id);

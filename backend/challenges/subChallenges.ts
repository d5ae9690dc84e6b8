/*
 * Builds the six sub-challenges of a competition from shared pieces. sixWays hands each one to
 * subChallenge with a goal, a trainer, levels and a week of sessions, and numbers them from the id
 * it is given: sixWays(10) takes 10 to 15, so a further call has to start at 16 or higher. The
 * pieces stand once at the top, and each of the three weeks serves two ways, so an edit to a
 * session reaches both. Their types are taken from the parameters of subChallenge, so a change
 * there is checked here too.
 */
import { subChallenge } from './competition';

/**
 * Picked by key in sixWays, where strong serves three ways, fit two and calm one. The ids are a
 * numbering of their own, apart from those of the sub-challenges. With as const a figure keeps its
 * literal type instead of widening to string.
 */
const goals = {
  strong: {
    id: 1,
    title: 'Get stronger',
    about: 'Lift more in week four than in week one, and write both numbers down.',
    figure: 'flexed-biceps-medium',
  },
  fit: {
    id: 2,
    title: 'Feel fitter',
    about: 'Stairs, hills, buses: nothing takes your breath away any more.',
    figure: 'running-shoe',
  },
  calm: {
    id: 3,
    title: 'Move with ease',
    about: 'Loose hips, a long back and a head that has room again.',
    figure: 'lotus',
  },
} as const;

/**
 * For the ways that are open to all three levels. The other three write out a shorter list, so a
 * level added here does not reach them.
 */
const LEVELS = ['BEGINNER', 'INTERMEDIATE', 'ADVANCED'];

/**
 * Extra workouts to choose from, offered in the second and the sixth way. A choice brings its own
 * trainer: Saturday Sweat is with devuru even where coria leads the way. Title and session name
 * hold the same text twice, so change them together.
 */
const choices: Parameters<typeof subChallenge>[0]['choices'] = [
  {
    value: 'YOGA',
    title: 'Slow Sunday',
    about: 'A calm half hour on the mat',
    figure: 'lotus',
    trainer: 'coria',
    session: { name: 'Slow Sunday', picture: 'yoga', moves: ['catCow', 'birdDog', 'deadBug'] },
  },
  {
    value: 'CARDIO',
    title: 'Saturday Sweat',
    about: 'Short, loud and soon over',
    figure: 'high-voltage',
    trainer: 'devuru',
    session: {
      name: 'Saturday Sweat',
      picture: 'cardio',
      moves: ['highKnees', 'skater', 'mountainClimber'],
    },
  },
];

/**
 * The week of the first two ways, which differ in goal, levels and choices but not in these
 * sessions. satisfies checks the entries without widening their literals.
 */
const lifting = [
  { name: 'Squat Season', picture: 'strength', moves: ['gobletSquat', 'reverseLunge', 'wallSit'] },
  { name: 'Push & Pull', picture: 'arms', moves: ['chestPress', 'bentOverRow', 'bicepsCurl'] },
  { name: 'Heavy Hinges', picture: 'strength', moves: ['sumoDeadlift', 'hipThrust', 'calfRaise'] },
  { name: 'The Iron Hour', picture: 'fullBody', moves: ['pushPress', 'sumoSquat', 'superman'] },
] satisfies Parameters<typeof subChallenge>[0]['week'];

/**
 * The week of the third and the fourth way. The text of the third promises training without
 * equipment, which limits the moves that fit here.
 */
const moving = [
  { name: 'Light Feet', picture: 'running', moves: ['jumpingJack', 'highKnees', 'squat'] },
  { name: 'Long Strides', picture: 'walking', moves: ['walkingLunge', 'stepUp', 'calfRaise'] },
  { name: 'Core & More', picture: 'pilates', moves: ['crunch', 'legRaise', 'toeTap'] },
  { name: 'Happy Hour', picture: 'dance', moves: ['skater', 'squatJump', 'standingTwist'] },
] satisfies Parameters<typeof subChallenge>[0]['week'];

/**
 * The week of the last two ways. One text speaks of sixteen workouts, which is these four sessions
 * over four weeks, and the other of doing without weights; a fifth session or a dumbbell would
 * make them untrue.
 */
const bending = [
  { name: 'Open Hips', picture: 'stretching', moves: ['sideLunge', 'gluteBridge', 'donkeyKick'] },
  { name: 'Long Back', picture: 'yoga', moves: ['catCow', 'superman', 'birdDog'] },
  { name: 'Quiet Core', picture: 'pilates', moves: ['deadBug', 'legRaise', 'singleLegBridge'] },
  { name: 'Soft Landing', picture: 'recovery', moves: ['squat', 'sideLunge', 'catCow'] },
] satisfies Parameters<typeof subChallenge>[0]['week'];

/** Six ways through a competition, with ids from the first one on. */
export const sixWays = (first: number) => [
  subChallenge({
    id: first,
    goal: goals.strong,
    trainer: 'derud',
    about:
      'Four weeks with Derud and whatever weights you have. She starts where you are, counts slowly, and adds a little each Monday. You will know that you are stronger before you see it.',
    levels: LEVELS,
    week: lifting,
    joined: 1840,
  }),
  subChallenge({
    id: first + 1,
    goal: goals.fit,
    trainer: 'derud',
    about:
      'The same barbell, shorter breaks. Derud keeps you moving between the sets, so that your heart gets as much out of it as your legs.',
    levels: ['INTERMEDIATE', 'ADVANCED'],
    week: lifting,
    choices,
    joined: 920,
  }),
  subChallenge({
    id: first + 2,
    goal: goals.fit,
    trainer: 'pell',
    about:
      'No equipment, no excuses, no hurry. Pell takes you from a brisk walk to the last bus, in four friendly weeks.',
    levels: ['BEGINNER'],
    week: moving,
    joined: 2310,
  }),
  subChallenge({
    id: first + 3,
    goal: goals.strong,
    trainer: 'pell',
    about: 'Runners need strong legs too. Pell shows how little time it takes.',
    levels: LEVELS,
    week: moving,
    joined: 1200,
    isClosed: true,
  }),
  subChallenge({
    id: first + 4,
    goal: goals.calm,
    trainer: 'coria',
    about:
      'Sixteen quiet workouts for backs that sit too much. Coria speaks softly and means every word.',
    levels: ['BEGINNER', 'INTERMEDIATE'],
    week: bending,
    joined: 1475,
  }),
  subChallenge({
    id: first + 5,
    goal: goals.strong,
    trainer: 'coria',
    about: 'Strength without a single weight: slow, low and surprisingly hot.',
    levels: LEVELS,
    week: bending,
    choices,
    joined: 610,
  }),
];

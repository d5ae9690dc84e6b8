/*
 * Generates short workouts from a table: each of the 15 themes yields three, which share exercises
 * and look but differ in name, level and length. The position of a name picks its entry in the
 * three lists below the table, so those and the names must stay in step. Ids come from the
 * positions too and run from 2701 to 2745.
 */
import type { WorkoutTypes } from '../../src/constants/enums';
import type { ExerciseKey } from '../exercises/exercises';
import type { Figure, training } from '../media/figures';
import { timedSets } from './groups';
import { seconds } from './slots';
import { workout } from './workout';

/**
 * What the three workouts of a theme have in common, apart from their names.
 */
type Theme = {
  /** From the easiest on. */
  names: [five: string, six: string, seven: string];
  /**
   * Also decides which area of the catalogue lists the workout, as with CARDIO under Cardio
   * Workouts.
   */
  type: keyof typeof WorkoutTypes;
  picture: keyof typeof training;
  /**
   * A single figure here, wrapped in a list when the workout is built.
   */
  beside: Figure;
  /**
   * Exactly four, because the promised minutes are worked out for four exercises of two sets.
   */
  exercises: [ExerciseKey, ExerciseKey, ExerciseKey, ExerciseKey];
};

/**
 * Add new themes at the end. The id is 2701 + 3 * place + level, so the fourth theme has 2710 to
 * 2712, which a collection picks by number. A theme inserted earlier would move every later id by
 * three and change what such collections and saved favourites point to.
 */
const themes: Theme[] = [
  {
    names: ['Kettle Squats', 'Stairs, Easily', 'Legs Before Lunch'],
    type: 'TARGET_AREAS_WORKOUT',
    picture: 'strength',
    beside: 'hot-beverage',
    exercises: ['squat', 'sideLunge', 'reverseLunge', 'wallSit'],
  },
  {
    names: ['Stand Up, Sit Less', 'Bridge Club', 'Glutes on Duty'],
    type: 'TARGET_AREAS_WORKOUT',
    picture: 'pilates',
    beside: 'peach',
    exercises: ['gluteBridge', 'donkeyKick', 'squatPulse', 'singleLegBridge'],
  },
  {
    names: ['Open Every Jar', 'Arms Without Alarms', 'Push the Day Away'],
    type: 'TARGET_AREAS_WORKOUT',
    picture: 'arms',
    beside: 'honey-pot',
    exercises: ['kneePushUp', 'highPlank', 'closePushUp', 'armReach'],
  },
  {
    names: ['A Small Plank', 'Middle Management', 'Core Meeting'],
    type: 'TARGET_AREAS_WORKOUT',
    picture: 'pilates',
    beside: 'bullseye',
    exercises: ['deadBug', 'plank', 'crunch', 'legRaise'],
  },
  {
    names: ['Back from the Desk', 'Tall by Three', 'Superwoman Posture'],
    type: 'TARGET_AREAS_WORKOUT',
    picture: 'rowing',
    beside: 'clipboard',
    exercises: ['birdDog', 'superman', 'highPlank', 'armReach'],
  },
  {
    names: ['Jump-Start', 'Run on the Spot', 'Heart, Meet Lungs'],
    type: 'CARDIO',
    picture: 'cardio',
    beside: 'red-heart',
    exercises: ['jumpingJack', 'highKnees', 'skater', 'jog'],
  },
  {
    names: ['Shadow Rounds', 'Jab, Cross, Tea', 'Last Bell'],
    type: 'CARDIO',
    picture: 'boxing',
    beside: 'boxing-glove',
    exercises: ['boxing', 'highKnees', 'skater', 'jumpingJack'],
  },
  {
    names: ['Kitchen Disco', 'One More Song', 'Dance It Out'],
    type: 'CARDIO',
    picture: 'dance',
    beside: 'musical-notes',
    exercises: ['skater', 'toeTap', 'jumpingJack', 'jog'],
  },
  {
    names: ['Everything, Briefly', 'Small but Loud', 'Five Burpees and a Promise'],
    type: 'FULL_BODY',
    picture: 'fullBody',
    beside: 'fire',
    exercises: ['squat', 'mountainClimber', 'kneePushUp', 'burpee'],
  },
  {
    names: ['Hotel Room', 'Airport Gate', 'No Shoes Needed'],
    type: 'FULL_BODY',
    picture: 'walking',
    beside: 'sun',
    exercises: ['reverseLunge', 'highPlank', 'gluteBridge', 'toeTap'],
  },
  {
    names: ['Nap-Time Sweat', 'Playground Hero', 'Carry Them Both'],
    type: 'FULL_BODY',
    picture: 'afterBirth',
    beside: 'bed',
    exercises: ['squat', 'birdDog', 'sideLunge', 'slowClimber'],
  },
  {
    names: ['Good Morning, Spine', 'Sunrise Reach', 'Up and Taller'],
    type: 'STRETCH_AND_RECOVER',
    picture: 'yoga',
    beside: 'sun',
    exercises: ['catCow', 'sideBend', 'cobra', 'armReach'],
  },
  {
    names: ['Hips, Unlocked', 'After the Long Drive', 'Chair Apology'],
    type: 'STRETCH_AND_RECOVER',
    picture: 'stretching',
    beside: 'lotus',
    exercises: ['hipFlexorStretch', 'quadStretch', 'seatedFold', 'childsPose'],
  },
  {
    names: ['Lights Out', 'Slower Than Sheep', 'Almost Asleep'],
    type: 'STRETCH_AND_RECOVER',
    picture: 'recovery',
    beside: 'crescent-moon',
    exercises: ['childsPose', 'forwardFold', 'sideBend', 'bridgeHold'],
  },
  {
    names: ['On One Leg', 'Wobble, Laugh, Repeat', 'Steady as a Heron'],
    type: 'FULL_BODY',
    picture: 'yoga',
    beside: 'glowing-star',
    exercises: ['reverseLunge', 'toeTap', 'singleLegBridge', 'birdDog'],
  },
];

/**
 * Index 0 is the easiest, as in the names. The constant types let an entry pass as a level instead
 * of a mere string.
 */
const LEVELS = ['BEGINNER', 'INTERMEDIATE', 'ADVANCED'] as const;
/** In seconds, twice for each exercise. */
const EFFORTS = [20, 30, 35];
/**
 * These texts name the minutes, so change them together with the efforts. Eight sets of 20 seconds
 * with seven rests of 20 make 300 seconds, or five minutes; at 35 seconds the sum is 420, or
 * seven. The middle level comes to 380, a little over six.
 */
const ABOUT = [
  'Five minutes in whatever you are wearing. Devuru does every second of it with you.',
  'Six minutes between two things that you have to do. This one is for you.',
  'Seven minutes, twice around. You will want to sit down, and you will have earned it.',
];

/** Three workouts on each theme, of five, six and seven minutes. */
export const pocketWorkouts = themes.flatMap(({ names, exercises, beside, ...theme }, place) =>
  names.map((name, level) =>
    workout({
      ...theme,
      id: 2701 + 3 * place + level,
      name,
      trainer: 'devuru',
      beside: [beside],
      level: LEVELS[level],
      minutes: [5 + level, 5 + level],
      about: ABOUT[level] ?? '',
      groups: [
        timedSets(...exercises.map((key) => seconds(key, EFFORTS[level] ?? 0, { sets: 2 }))),
      ],
    }),
  ),
);

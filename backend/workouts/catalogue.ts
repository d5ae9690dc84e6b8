/*
 * Joins the separate workout lists into one catalogue and sorts parts of it into numbered areas
 * for the older screens. The order of the spreads is the order in which filtered lists come out.
 * The areas are filled once, while the module loads, so the catalogue has to be declared above
 * them.
 */
import type { Workout } from '../../src/workout/types';
import { benchmarks } from './benchmarks';
import { challenges } from './challenges';
import { liveWorkouts, videoWorkouts } from './classes';
import { conditioning } from './conditioning';
import { pocketWorkouts } from './pocketWorkouts';
import { recovery } from './recovery';
import { strength } from './strength';

/** All workouts that a member finds outside of her program. */
export const catalogue: Workout[] = [
  ...strength,
  ...conditioning,
  ...benchmarks,
  ...recovery,
  ...videoWorkouts,
  ...liveWorkouts,
  ...challenges,
  ...pocketWorkouts,
];

/**
 * Keeps catalogue order. A type that no workout has gives an empty list, not an error.
 */
export const ofType = (type: string) =>
  catalogue.filter(({ workout_colour }) => workout_colour === type);

/** The areas of the older catalogue. */
export const categories = [
  { id: 1, name: 'Cardio Workouts', children: [...ofType('CARDIO'), ...ofType('RUNNING')] },
  { id: 2, name: 'Full Body', children: ofType('FULL_BODY') },
  { id: 3, name: 'Stretch & Recover', children: recovery },
  { id: 4, name: '15 Minute Workouts', children: ofType('FIFTEEN_MINUTE_WORKOUT') },
  { id: 5, name: 'Target Area Workouts', children: ofType('TARGET_AREAS_WORKOUT') },
  { id: 6, name: 'Other Workouts', children: ofType('OTHER_WORKOUT') },
];

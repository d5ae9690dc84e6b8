/*
 * Checks the line above a workout's name for single workouts, groups and empty input. A lower
 * bound of 0 is printed, while one of null is dropped together with the dash.
 */
import type { Workout } from '@/workout/types';
import { buildWorkoutPrefixLine } from './buildWorkoutPrefixLine';

/**
 * Only the first of the three has a level, as that is where the line takes a group's level from.
 */
const aGroup = (difficulty?: string) =>
  [{ id: 1, difficulty }, { id: 2 }, { id: 3 }] satisfies Workout[];

test.each([
  [
    'a workout',
    { workout_length: { min: 0, max: 30 }, difficulty: 'BEGINNER' },
    '0-30 mins | Beginner',
  ],
  ['a class', { workout_length: { min: null, max: 20 } }, '20 mins'],
  ['a workout of any length', { difficulty: 'ALL_LEVELS' }, 'All levels'],
  ['a group', { children: aGroup('ADVANCED') }, '3 workouts | Advanced'],
  ['a group without a level', { children: aGroup() }, '3 workouts'],
  ['nothing known', {}, ''],
])('the line over %s', (_what, workout, line) => {
  expect(buildWorkoutPrefixLine(workout)).toBe(line);
});

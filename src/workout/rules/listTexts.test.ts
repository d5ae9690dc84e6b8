/*
 * Checks the short texts below workouts in a list: the duration, the two parts that a format
 * selects, the count of a group and the label of a saved workout. One sample workout serves all
 * formats, so each row shows which of its fields a format picks.
 */
import { WorkoutListItemSubtextFormat as Format } from '@/constants/enums';
import {
  getListItemMetaForWorkouts,
  getMinMaxTimeForWorkout,
  getSubTextForSavedWorkouts,
  getWorkoutListItemSubText,
  getWorkoutListItemSubtitle,
} from './listTexts';

// A bound of 0 is treated like a missing one, and without either there is no text. Equal bounds
// are still written as a range.
test.each([
  [{ min: 20, max: 30 }, '20-30 mins'],
  [{ min: 20, max: 20 }, '20-20 mins'],
  [{ min: 0, max: 30 }, '30 mins'],
  [{ min: 20 }, '20 mins'],
  [{ min: 0, max: 0 }, undefined],
  [null, undefined],
])('a workout takes %j: %s', (length, text) => {
  expect(getMinMaxTimeForWorkout(length)).toBe(text);
});

const workout = {
  workout_colour: 'FULL_BODY',
  difficulty: 'BEGINNER',
  trainer: { id: 1, first_name: 'Coria' },
  workout_length: { min: 20, max: 30 },
};

// DURATION leaves the first part empty and uses only the second; without a format the trainer
// stands alone.
test.each([
  [Format.CATEGORY_AND_DIFFICULTY, 'Full body', 'Beginner'],
  [Format.TRAINER_AND_DURATION, 'Coria', '20-30 mins'],
  [Format.TRAINER_AND_CATEGORY, 'Coria', 'Full body'],
  [Format.TRAINER_AND_DIFFICULTY, 'Coria', 'Beginner'],
  [Format.DURATION, '', '20-30 mins'],
  [Format.DURATION_AND_DIFFICULTY, '20-30 mins', 'Beginner'],
  [undefined, 'Coria', undefined],
])('under a workout in format %s: %s | %s', (format, first, second) => {
  expect(getWorkoutListItemSubtitle(workout, format)).toBe(first);
  expect(getWorkoutListItemSubText(workout, format)).toBe(second);
});

test('a group of workouts shows how many it has', () => {
  expect(getListItemMetaForWorkouts([workout], workout.workout_length)).toBe('1 Workouts');
});

// Completion offline outranks the category, and Program is what remains when neither is given.
test('what a saved workout is', () => {
  expect([
    getSubTextForSavedWorkouts('FULL_BODY', true),
    getSubTextForSavedWorkouts('FULL_BODY'),
    getSubTextForSavedWorkouts(),
  ]).toEqual(['Completed Offline', 'Full body', 'Program']);
});

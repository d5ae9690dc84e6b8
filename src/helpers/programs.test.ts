/*
 * Checks the helpers that turn program data into what members read: difficulty ranges, training
 * frequencies, trainer names and planned workouts grouped by name.
 */
import { formatDifficulties, formatDifficultyString } from './programLabels';
import { getTrainerNamesForProgram } from './trainers';
import { formatUserGuideData } from './userGuides';
import { getNumberForWorkoutFrequency } from './workoutFrequency';

test('labels', () => {
  expect(formatDifficulties(['BEGINNER', 'INTERMEDIATE', 'ADVANCED'])).toBe('Beg - Adv');
  // OPEN_LEVEL has to be recognised before the split at underscores, or it would become the range
  // "Ope - Lev".
  expect(
    ['BEGINNER', 'BEGINNER_INTERMEDIATE', 'OPEN_LEVEL', '', 7].map(formatDifficultyString),
  ).toEqual(['Beginner', 'Beg - Int', 'Open level', '', '']);
  expect(
    ['three_times_per_week', 'FIVE_TIMES_PER_WEEK', ''].map(getNumberForWorkoutFrequency),
  ).toEqual([3, 5, '']);
  const trainers = ['A', 'B', 'C', 'D'].map((first_name) => ({ first_name }));
  expect([0, 1, 2, 4].map((count) => getTrainerNamesForProgram(trainers.slice(0, count)))).toEqual([
    '',
    'A',
    'A & B',
    'A, B, C & D',
  ]);
});

test("a member's programs stand together by name", () => {
  const entries = ['Strong', '12', 'Strong'].map((parent_workout_name, id) => ({
    id,
    parent_workout_name,
  }));
  // "12" stays second although a plain object would list such a key first, so the groups must keep
  // the order of first appearance.
  expect(formatUserGuideData(entries)).toEqual([
    { name: 'Strong', id: 0, children: [entries[0], entries[2]] },
    { name: '12', id: 1, children: [entries[1]] },
  ]);
});

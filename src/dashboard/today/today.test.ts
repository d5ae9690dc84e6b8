import type { UserWorkout } from '@/workout/types';
import { getUpcomingWorkoutTagLine } from './getUpcomingWorkoutTagLine';
import { programFirst } from './programFirst';

// A Monday.
const now = new Date(2024, 2, 4, 9).getTime();
const on = (date: string, hide_workout = false) => ({
  id: 1,
  workout: { id: 1 },
  date,
  hide_workout,
});

test.each([
  ['Next workout tomorrow', [on('2024-03-05'), on('2024-03-04')]],
  ['Next workout Thursday', [on('2024-03-09'), on('2024-03-07'), on('2024-03-01')]],
  ['Next workout Saturday', [on('2024-03-05', true), on('2024-03-09')]],
  ['No upcoming workouts', [on('2024-03-01')]],
  ['No upcoming workouts', [on('2024-03-07', true)]],
  ['No upcoming workouts', []],
])('%s', (line, entries) => {
  expect(getUpcomingWorkoutTagLine({ weeks: { 'a week': entries, another: [] } }, now)).toBe(line);
});

test('what belongs to her program stands first, then her challenges', () => {
  const entry = (id: number, more: Partial<UserWorkout> = {}) => ({ id, workout: { id }, ...more });
  const entries = [
    entry(1),
    entry(2, { is_competition_challenge_workout: true }),
    entry(3, { is_guide_workout: true }),
    entry(4, { is_guide_challenge_workout: true }),
    entry(5, { is_guide_workout: true }),
  ];
  expect(programFirst(entries).map(({ id }) => id)).toEqual([3, 5, 2, 4, 1]);
});

/*
 * Checks the grouping on one mixed list: the order of the headings, the merging of repeated
 * workouts and the joining of trainers.
 */
import type { Trainer } from '@/programs/types';
import { groupItemsByType } from './groupItemsByType';

const trainers = [{ id: 1, first_name: 'Derud' }] as Trainer[];

test('results stand under their headings, a workout once, with the trainers that are known', () => {
  // Id 1 occurs in each group, yet only workouts are merged by it. Those without a type and the
  // one of type `workout` count together: ids 1, 2 and 1 leave two.
  const found = [
    { id: 1, name: 'Abs', trainer_id: 1 },
    { id: 1, type: 'workout_guide', secondary_trainer_id: 1 },
    { id: 1, type: 'workout_guide' },
    { id: 2, type: 'workout', trainer_id: 9 },
    { id: 1, name: 'Abs again' },
    { id: 1, type: 'competition_challenge' },
    { id: 1, type: 'guide_challenge' },
  ];
  const groups = groupItemsByType(found, trainers);
  expect(groups.map(({ title, data }) => [title, data.length])).toEqual([
    ['Programs', 2],
    ['Challenges', 2],
    ['Workouts', 2],
  ]);
  // `toBe` asks for the very same trainer object, not for an equal one.
  expect(groups[0]?.data[0]?.secondary_trainer).toBe(trainers[0]);
  // The first "Abs" stays and "Abs again" goes. No trainer has id 9, so that one is undefined.
  expect(groups[2]?.data).toMatchObject([
    { name: 'Abs', trainer: trainers[0] },
    { id: 2, trainer: undefined },
  ]);
  // Groups without results leave no heading behind.
  expect(groupItemsByType(found.slice(0, 1), []).map(({ title }) => title)).toEqual(['Workouts']);
});

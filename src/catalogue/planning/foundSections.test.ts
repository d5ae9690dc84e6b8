/*
 * Checks how groups are resolved into their workouts, how the headings follow from the chosen
 * type, and that long answers are cut.
 */
import type { Workout } from '@/workout/types';
import { foundSections } from './foundSections';

const workout = (id: number, workout_colour: string | null, children?: Workout[]): Workout => ({
  id,
  name: `No. ${id}`,
  workout_colour,
  children,
});
const shown = (...search: Parameters<typeof foundSections>) =>
  foundSections(...search).map(({ title, data }) => [title, ...data.map(({ id }) => id)]);

/**
 * Workout 1 stands here three times, once inside group 2, which also holds an absent child.
 * Challenge 5 has no children and so counts as a workout itself.
 */
const found = [
  workout(1, 'CARDIO'),
  workout(2, 'CHALLENGE', [
    workout(3, 'CARDIO'),
    workout(1, 'CARDIO'),
    null as never,
    workout(4, null),
  ]),
  workout(5, 'CHALLENGE'),
  workout(1, 'CARDIO'),
];

test('the workouts of a group stand among the others, each once', () => {
  expect(shown(found)).toEqual([
    ['Cardio', 1, 3],
    ['Other', 4],
    ['Challenges', 5],
  ]);
});

test('within a type a group is a section', () => {
  // Each workout is unique within its section only, so 1 appears both by itself and in its group.
  expect(shown(found, 'CHALLENGE')).toEqual([
    ['Challenges', 1, 5],
    ['No. 2', 3, 1, 4],
  ]);
  expect(shown([workout(1, 'CARDIO')], 'CARDIO')).toEqual([['Cardio', 1]]);
});

test('no more than she looks through', () => {
  const many = Array.from({ length: 250 }, (_, id) => workout(id, 'FULL_BODY'));
  expect(foundSections(many)[0]?.data).toHaveLength(200);
});

import { EXERCISE_GROUPING } from '../../src/constants/contentModel';
import { exercises } from '../exercises/exercises';
import { programs } from '../programs/programs';
import { catalogue } from './catalogue';

const days = programs.flatMap(({ phases, daysOf }) => phases.flatMap(daysOf));
const workouts = [...catalogue, ...catalogue.flatMap(({ children = [] }) => children), ...days];

const twice = (ids: number[]) => ids.filter((id, place) => ids.indexOf(id) !== place);

test('no two workouts, slots or exercises share an id', () => {
  expect(twice(Object.values(exercises).map(({ id }) => id))).toEqual([]);
  expect(new Set(workouts.map(({ id }) => id)).size).toBe(workouts.length);
  const slots = workouts.flatMap((workout) => workout.exercises ?? []);
  expect(new Set(slots.map(({ id }) => id)).size).toBe(slots.length);
});

test('every way to group exercises can be tried', () => {
  const shown = catalogue.flatMap((workout) => workout.exercises ?? []);
  const types = new Set(shown.map(({ workout_group }) => workout_group?.grouping_type));
  expect(Object.values(EXERCISE_GROUPING).filter((type) => !types.has(type))).toEqual([]);
});

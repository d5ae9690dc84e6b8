import { workoutNeeds } from './workoutNeeds';

const named = (...names: string[]) => names.map((name) => ({ name }));

test('each thing stands once, and a muscle that does most of the work nowhere else', () => {
  const needs = workoutNeeds([
    {
      id: 1,
      equipment_needed: named('Mat', 'Dumbbells'),
      primary_muscles: named('Glutes'),
      secondary_muscles: named('Core', 'Quads'),
    },
    {
      id: 2,
      equipment_needed: named('Mat'),
      primary_muscles: named('Quads', ''),
      secondary_muscles: null,
    },
  ]);
  expect(needs).toEqual({
    equipment: named('Mat', 'Dumbbells'),
    primaryMuscles: ['Glutes', 'Quads'],
    secondaryMuscles: ['Core'],
  });
});

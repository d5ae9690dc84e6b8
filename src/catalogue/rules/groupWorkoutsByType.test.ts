/*
 * Checks the order of the sections, their titles and colours, and that repeated workouts are
 * dropped.
 */
import { PRIMARY_THEME } from '@/design/theme';
import { groupWorkoutsByType } from './groupWorkoutsByType';

const { Primary, Secondary } = PRIMARY_THEME.COLOUR;

test('sections in the order of their first workout, each workout once', () => {
  // The second workout with id 1 goes before grouping, so its YOGA never opens a section.
  const workouts = [
    { id: 1, workout_colour: 'CARDIO' },
    { id: 2, workout_colour: null },
    { id: 1, workout_colour: 'YOGA' },
    { id: 3, workout_colour: 'CARDIO' },
  ];
  expect(groupWorkoutsByType(workouts)).toEqual([
    {
      title: 'Cardio',
      data: [workouts[0], workouts[3]],
      workoutColor: Secondary.TurquoiseLightOpaque,
    },
    { title: 'Program workout', data: [workouts[1]], workoutColor: Primary.IceBlue },
  ]);
  expect(groupWorkoutsByType(undefined)).toEqual([]);
});

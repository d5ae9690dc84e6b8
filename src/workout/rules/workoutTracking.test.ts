/*
 * Checks which equipment and which length are reported for each kind of workout that is listed
 * here.
 */
import { aSlot } from '../testing/aSlot';
import { getWorkoutPropsForTracking } from './workoutTracking';

const needs = (...names: string[]) => names.map((name) => ({ name }));
/**
 * Carries both sources of equipment and both of length, with different values, so that a result
 * shows which source was used. The empty list in the middle must leave no stray comma.
 */
const workout = {
  id: 7,
  workout_length: { min: 20, max: 30 },
  workout_duration_minutes: 45,
  equipment_needed: needs('Mat', 'Chair'),
  exercises: [needs('Bench', 'Bar'), [], needs('Bar')].map((equipment_needed) =>
    aSlot({ exercise: { id: 1, equipment_needed } }),
  ),
};

test.each([
  ['standard', 'Bench, Bar, Bar', '20-30 mins'],
  ['video_workout', 'Mat, Chair', '20-30 mins'],
  ['live_workout', 'Mat, Chair', '45 mins'],
  ['guide_challenge', undefined, undefined],
])('analytics learns of a %s workout', (type_of_workout, workout_equipment, workout_length) => {
  expect(getWorkoutPropsForTracking({ ...workout, type_of_workout }, [7])).toMatchObject({
    workout_equipment,
    workout_length,
    is_workout_favourited: true,
  });
});

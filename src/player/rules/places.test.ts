import { aSlot } from '@/workout/testing/aSlot';
import type { PlayerView } from '../engine/PlayerState';
import { shownExercise } from './places';

test.each([
  ['the exercise that she has chosen', false, 6],
  ['of a saved copy its own, which is on the device', true, 5],
])('she does %s', (_what, offline, shown) => {
  const slot = aSlot({ id: 1, exercise: { id: 5 }, exercise_group: 'WARM_UP' });
  const swap = { alternativeExercises: { 5: 6 }, customExercises: { 6: { id: 6 } } };
  const preferences = { 7: { workoutExercises: { 1: { WARM_UP: swap } } } };
  const view = { store: { workouts: { preferences } }, host: { workout: { id: 7 }, offline } };
  expect(shownExercise(view as unknown as PlayerView, slot).id).toBe(shown);
});

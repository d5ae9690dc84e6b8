import { configureStore } from '@reduxjs/toolkit';
import { rootReducer } from '@/store/rootReducer';
import { getNextGuideData } from '@/workout/api/nextGuide';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';
import { finishWorkout } from '@/workout/sync/completions';
import { reportWorkout } from './reportWorkout';

jest.mock('@/workout/api/nextGuide');
jest.mock('@/workout/sync/completions');

const store = configureStore({ reducer: rootReducer });
const finished = (fields: Partial<CompletedWorkout> = {}): CompletedWorkout => ({
  workout: { id: 2001, name: 'Lower Body Power' },
  userWorkout: { id: 70, workout: { id: 2001 } },
  exerciseGroups: [],
  workoutExercises: [101],
  completedWorkoutGroupData: {},
  endDate: '2025-03-01T11:00:00.000Z',
  skipCompletionTracking: false,
  onWorkoutComplete: jest.fn(),
  ...fields,
});

beforeEach(() => {
  jest.mocked(finishWorkout).mockReset();
  jest.mocked(finishWorkout).mockReturnValue(async () => ({ is_last_workout: true }));
});

test('a workout is reported once, and tells what can follow the end of her program', async () => {
  const next = { is_last_workout: true, next_guide_id: 12 };
  jest.mocked(getNextGuideData).mockResolvedValue(next);
  const workout = finished();
  const report = () => store.dispatch(reportWorkout(workout, false));
  expect(await Promise.all([report(), report()])).toEqual([next, next]);

  expect(workout.onWorkoutComplete).toHaveBeenCalledTimes(1);
  expect(jest.mocked(finishWorkout).mock.calls).toEqual([
    [expect.objectContaining({ workoutId: 2001, userWorkoutId: 70 }), false],
  ]);
});

test('one that was reported elsewhere is only celebrated', async () => {
  const workout = finished({ skipCompletionTracking: true });
  await store.dispatch(reportWorkout(workout, false));
  expect(workout.onWorkoutComplete).toHaveBeenCalledTimes(1);
  expect(finishWorkout).not.toHaveBeenCalled();
});

test('a workout counts although those who wait for its end fail', async () => {
  const onWorkoutComplete = () => {
    throw new Error('Nobody is there');
  };
  await store.dispatch(reportWorkout(finished({ onWorkoutComplete }), false));
  expect(finishWorkout).toHaveBeenCalledTimes(1);
});

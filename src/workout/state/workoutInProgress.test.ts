import type { UserProfile } from '@/services/profile/UserProfile';
import { storeProfileData } from '@/store/offlineData/profileData';
import { createStore } from '@/store/store';
import { aSlot, aSlotOf } from '../testing/aSlot';
import { setStretchOrFinisherChosen } from './activeWorkout';
import { skipCurrentCircuit } from './circuitInProgress';
import { removeSet } from './loggedSets';
import { decrementRounds, incrementRounds, setActiveRound } from './rounds';
import {
  completedExerciseOnFirstSide,
  storeActiveExercise,
  storeActiveSetIndex,
  storeCompletedExercise,
} from './setProgress';
import { storeBenchmarkResult } from './storeBenchmarkResult';
import {
  clearWorkoutInProgress,
  resumeWorkoutInProgress,
  skippedFinisher,
  workoutStarted,
} from './workoutInProgress';

function start() {
  const { store } = createStore();
  return { ...store, workout: () => store.getState().workoutInProgress };
}

const lunge = aSlot({ id: 70, exercise_group: 'ROUND_1' });

test('a member goes through a workout, is interrupted and goes on', () => {
  const app = start();
  app.dispatch(workoutStarted({ value: true }));
  app.dispatch(storeActiveExercise(lunge));
  app.dispatch(completedExerciseOnFirstSide({ exerciseId: 70 }));
  expect(app.workout()).toMatchObject({ skippedWarmup: false, eachSideExerciseMap: { 70: true } });
  app.dispatch(storeActiveSetIndex({ exercise: lunge, setIndex: 1 }));
  app.dispatch(storeActiveSetIndex({ exercise: lunge, setIndex: 2 }));
  for (const exercise of [lunge, lunge, { ...lunge, exercise_group: 'ROUND_2' }]) {
    app.dispatch(storeCompletedExercise(exercise));
  }
  expect(app.workout()).toMatchObject({
    activeSetIndexMap: { ROUND_1: { 70: 2 } },
    eachSideExerciseMap: { 70: false },
    exerciseCompletion: { 70: { exerciseGroups: ['ROUND_1', 'ROUND_2'] } },
  });

  const before = app.workout();
  const resumed = {
    activeSetIndexMap: { ROUND_1: { 70: 1 } },
    eachSideExerciseMap: { 70: true },
    currentActiveRound: 3,
    benchmarkResults: {},
    userWorkout: null,
  };
  app.dispatch(resumeWorkoutInProgress(resumed));
  expect(app.workout()).toEqual({ ...before, ...resumed });

  app.dispatch(clearWorkoutInProgress());
  expect(app.workout()).toEqual(start().workout());
});

test.each([
  // sets before the removal, next set before, after
  [4, 4, 2],
  [4, 1, 1],
  [4, 0, 0],
  [1, 1, 0],
  [4, undefined, undefined],
])('with one of %s sets removed, the next set %s becomes %s', (count, index, expected) => {
  const app = start();
  if (index !== undefined) app.dispatch(storeActiveSetIndex({ exercise: lunge, setIndex: index }));
  app.dispatch(
    removeSet({
      workoutId: 7,
      exerciseId: 1,
      exerciseGroup: 'ROUND_1',
      exerciseType: null,
      workoutExerciseId: 70,
      sets: Array(count).fill({}),
      index: 0,
    }),
  );
  expect(app.workout().activeSetIndexMap.ROUND_1?.[70]).toBe(expected);
});

test('the rounds begin again with the next circuit', () => {
  const app = start();
  app.dispatch(setActiveRound(4));
  app.dispatch(incrementRounds());
  app.dispatch(incrementRounds());
  app.dispatch(decrementRounds());
  expect(app.workout().currentActiveRound).toBe(5);
  app.dispatch(skipCurrentCircuit(() => {}));
  expect(app.workout().currentActiveRound).toBe(0);
});

test('a stretch routine takes the place of the finisher until that is skipped', () => {
  const app = start();
  app.dispatch(setStretchOrFinisherChosen(true, { stretchRoutineId: 5 }));
  app.dispatch(skippedFinisher(false));
  expect(app.workout().stretchRoutineId).toBe(5);
  app.dispatch(skippedFinisher(true));
  expect(app.workout()).toMatchObject({ stretchRoutineId: null, skippedFinisher: true });
  app.dispatch(setStretchOrFinisherChosen(true));
  expect(app.workout().stretchRoutineId).toBeNull();
});

test.each([
  ['BENCHMARK_REPS', 'IMPERIAL', 'lbs'],
  ['BENCHMARK_REPS', undefined, 'kg'],
  ['BENCHMARK_TIME', 'IMPERIAL', undefined],
])('the unit of a %s result in an %s profile is %s', (type, default_metric_unit, unit) => {
  const app = start();
  app.dispatch(storeProfileData({ default_metric_unit } as UserProfile));
  const workoutExercise = aSlotOf(type, {}, { id: 9 });
  app.dispatch(
    storeBenchmarkResult({ workoutExercise, exercise: workoutExercise.exercise, reps: 5 }),
  );
  expect(app.workout().benchmarkResults[9]?.weight_unit).toBe(unit);
});

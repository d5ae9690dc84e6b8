import { createReducer } from '@reduxjs/toolkit';
import {
  CLEAR_ACTIVE_LIVE_WORKOUT,
  CLEAR_VIDEO_WORKOUT,
  CLEAR_WORKOUT_IN_PROGRESS,
  RESUME_WORKOUT_IN_PROGRESS,
  SET_STRETCH_OR_FINISHER_CHOSEN,
  SKIPPED_FINISHER,
  START_WORKOUT_IN_PROGRESS,
  STORE_BENCHMARK_RESULT,
  STORE_RELATED_USER_WORKOUT,
} from '@/store/actionTypes';
import type { RootState } from '@/store/store';
import type { BenchmarkResult, UserWorkout, WorkoutExercise } from '../types';
import type { setStretchOrFinisherChosen } from './activeWorkout';
import { roundsCases } from './rounds';
import { setProgressCases } from './setProgress';
import type { benchmarkResult } from './storeBenchmarkResult';

/** The workout that runs, as far as others than the player need to know it. */
export type WorkoutInProgress = {
  /** How many sets are done, by group and by exercise of the workout. */
  activeSetIndexMap: Record<string, Record<string, number>>;
  /** The groups in which an exercise of the workout was completed. */
  exerciseCompletion: Record<string, { exerciseGroups: string[] }>;
  workoutStarted: boolean;
  activeExercise: WorkoutExercise | null;
  skippedWarmup: boolean;
  skippedFinisher: boolean;
  stretchRoutineId: number | null;
  /** True while an exercise is done on one side only. */
  eachSideExerciseMap: Record<string, boolean>;
  currentActiveRound: number;
  /** By exercise of the workout. */
  benchmarkResults: Record<string, BenchmarkResult>;
  /** The planner entry that the workout belongs to. */
  userWorkout: UserWorkout | null;
};

/** What is taken over when a workout goes on after the app was closed. */
export type ResumedProgress = Pick<
  WorkoutInProgress,
  | 'activeSetIndexMap'
  | 'eachSideExerciseMap'
  | 'currentActiveRound'
  | 'benchmarkResults'
  | 'userWorkout'
>;

export const clearWorkoutInProgress = () => ({ type: CLEAR_WORKOUT_IN_PROGRESS }) as const;
export const workoutStarted = (start: { value: boolean; skippedWarmup?: boolean }) =>
  ({ type: START_WORKOUT_IN_PROGRESS, ...start }) as const;
export const resumeWorkoutInProgress = (progress: ResumedProgress) =>
  ({ type: RESUME_WORKOUT_IN_PROGRESS, payload: progress }) as const;
export const storeRelatedUserWorkout = (userWorkout: UserWorkout | null) =>
  ({ type: STORE_RELATED_USER_WORKOUT, userWorkout }) as const;
export const skippedFinisher = (value: boolean) => ({ type: SKIPPED_FINISHER, value }) as const;

/** What the report of a workout tells of its beginning and its end. */
export const skippedParts = ({ workoutInProgress }: Pick<RootState, 'workoutInProgress'>) => {
  const { skippedWarmup, skippedFinisher, stretchRoutineId } = workoutInProgress;
  return { skippedWarmup, skippedFinisher, stretchRoutineId };
};

const initialState: WorkoutInProgress = {
  activeSetIndexMap: {},
  exerciseCompletion: {},
  workoutStarted: false,
  activeExercise: null,
  skippedWarmup: false,
  skippedFinisher: false,
  stretchRoutineId: null,
  eachSideExerciseMap: {},
  currentActiveRound: 0,
  benchmarkResults: {},
  userWorkout: null,
};

export const workoutInProgressReducer = createReducer(initialState, (builder) => {
  setProgressCases(builder);
  roundsCases(builder);
  builder
    .addCase(
      START_WORKOUT_IN_PROGRESS,
      (workout, { value, skippedWarmup }: ReturnType<typeof workoutStarted>) => {
        workout.workoutStarted = value;
        workout.skippedWarmup = !!skippedWarmup;
      },
    )
    .addCase(
      RESUME_WORKOUT_IN_PROGRESS,
      (workout, { payload }: ReturnType<typeof resumeWorkoutInProgress>) => {
        workout.activeSetIndexMap = payload.activeSetIndexMap;
        workout.eachSideExerciseMap = payload.eachSideExerciseMap;
        workout.currentActiveRound = payload.currentActiveRound;
        workout.benchmarkResults = payload.benchmarkResults;
        workout.userWorkout = payload.userWorkout;
      },
    )
    .addCase(
      STORE_RELATED_USER_WORKOUT,
      (workout, { userWorkout }: ReturnType<typeof storeRelatedUserWorkout>) => {
        workout.userWorkout = userWorkout;
      },
    )
    .addCase(SKIPPED_FINISHER, (workout, { value }: ReturnType<typeof skippedFinisher>) => {
      workout.skippedFinisher = value;
      if (value) workout.stretchRoutineId = null;
    })
    .addCase(
      SET_STRETCH_OR_FINISHER_CHOSEN,
      (workout, { stretchRoutineId }: ReturnType<typeof setStretchOrFinisherChosen>) => {
        workout.stretchRoutineId = stretchRoutineId ?? null;
      },
    )
    .addCase(STORE_BENCHMARK_RESULT, (workout, { payload }: ReturnType<typeof benchmarkResult>) => {
      workout.benchmarkResults[payload.workoutExercise.id] = payload;
    })
    .addCase(CLEAR_WORKOUT_IN_PROGRESS, () => initialState)
    .addCase(CLEAR_ACTIVE_LIVE_WORKOUT, () => initialState)
    .addCase(CLEAR_VIDEO_WORKOUT, () => initialState);
});

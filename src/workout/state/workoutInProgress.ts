import { createReducer } from '@reduxjs/toolkit';

/** The workout that runs, as far as others than the player need to know it. */
export type WorkoutInProgress = {
  /** How many sets are done, by group and by exercise of the workout. */
  activeSetIndexMap: Record<string, Record<string, number>>;
  /** The groups in which an exercise of the workout was completed. */
  exerciseCompletion: Record<string, { exerciseGroups: string[] }>;
  workoutStarted: boolean;
  activeExercise: object | null;
  skippedWarmup: boolean;
  skippedFinisher: boolean;
  stretchRoutineId: number | null;
  /** True while an exercise is done on one side only. */
  eachSideExerciseMap: Record<string, boolean>;
  currentActiveRound: number;
  benchmarkResults: Record<string, object>;
  /** The planner entry that the workout belongs to. */
  userWorkout: object | null;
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

export const workoutInProgressReducer = createReducer(initialState, () => {});

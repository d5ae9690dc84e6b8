import { createReducer } from '@reduxjs/toolkit';
import { PLAY_WORKOUT_AUDIO, RESTART_WORKOUT } from '@/store/actionTypes';
import type { ActiveWorkout, Workout } from '../types';
import { activeWorkoutCases, noActiveWorkout } from './activeWorkout';
import { exerciseSwapCases, type WorkoutSwaps } from './exerciseSwaps';
import {
  type ExerciseTypeDescription,
  type WorkoutCategory,
  workoutListCases,
  type YogaAndBarre,
} from './workoutLists';
import type { restartWorkout } from './workoutLogs';

export type Workouts = {
  activeWorkout: ActiveWorkout;
  /** The exercises that the member has swapped, by workout. */
  preferences: Record<string, WorkoutSwaps>;
  selectedAlternatives: Record<string, unknown>;
  /** The sounds to play now; a new id starts them. */
  audioWorkout: { id?: number; data?: string[] };
  audioSessionId: number;
  videoWorkout?: Workout;
  exerciseTypeDescriptions: ExerciseTypeDescription[];
  otherWorkouts: WorkoutCategory[];
  featuredStretchAndRecover: Workout[];
  workouts: Workout[];
  workoutsData: Workout[];
  /** By week. */
  weeksCompleted: Record<string, { completed: boolean }>;
  yogaAndBarre?: YogaAndBarre;
};

/** What the trainer says next. An explicit stop silences her, not an empty list. */
export const storeAudioCue = (audio: string[]) =>
  ({ type: PLAY_WORKOUT_AUDIO, payload: { audio } }) as const;

const initialState: Workouts = {
  activeWorkout: noActiveWorkout,
  preferences: {},
  selectedAlternatives: {},
  audioWorkout: {},
  audioSessionId: 0,
  exerciseTypeDescriptions: [],
  otherWorkouts: [],
  featuredStretchAndRecover: [],
  workouts: [],
  workoutsData: [],
  weeksCompleted: {},
};

export const workoutsReducer = createReducer(initialState, (builder) => {
  activeWorkoutCases(builder);
  exerciseSwapCases(builder);
  workoutListCases(builder);
  builder
    .addCase(PLAY_WORKOUT_AUDIO, (workouts, { payload }: ReturnType<typeof storeAudioCue>) => {
      workouts.audioSessionId += 1;
      workouts.audioWorkout = { id: workouts.audioSessionId, data: payload.audio };
    })
    .addCase(
      RESTART_WORKOUT,
      (
        { workoutsData, activeWorkout: { raw, grouped } },
        { payload: { workoutId } }: ReturnType<typeof restartWorkout>,
      ) => {
        const workout = workoutsData.find(({ id }) => id === workoutId);
        if (workout) workout.completed = false;
        if (raw?.id !== workoutId) return;
        for (const { exercise, alternative_exercise } of grouped.flat()) {
          exercise.completed = false;
          if (alternative_exercise) alternative_exercise.completed = false;
        }
      },
    );
});

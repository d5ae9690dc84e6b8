import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT } from '@/store/actionTypes';

export type Workouts = {
  /** The workout on show: as the server sent it, and its exercises in groups. */
  activeWorkout: { raw: object | null; grouped: object[][]; stretchOrFinisherChosen?: boolean };
  /** The exercises that the member has swapped, by workout. */
  preferences: Record<string, object>;
  selectedAlternatives: Record<string, unknown>;
  /** The sounds to play now; a new id starts them. */
  audioWorkout: { id?: number; data?: string[] };
  audioSessionId: number;
  videoWorkout?: object;
  exerciseTypeDescriptions: object[];
  otherWorkouts: object[];
  featuredStretchAndRecover: object[];
  workouts: object[];
  workoutsData: object[];
  weeksCompleted: Record<string, { completed: boolean }>;
  yogaAndBarre?: { section_title: string; workouts: object[] };
};

const initialState: Workouts = {
  activeWorkout: { raw: null, grouped: [] },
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
  builder.addCase(LOGOUT, () => initialState);
});

import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT, REHYDRATE_COMPLETE } from '@/store/actionTypes';

/** What the member has logged, and what the server tells of earlier times. It outlives a restart. */
export type Exercises = {
  /** The log of each workout, by its id. */
  exercises: Record<string, object[]>;
  /** By the exercise's id. */
  history: { data: Record<string, object>; error: unknown; fetching: boolean };
  /** By the exercise's id. */
  benchmarkHistory: Record<string, object[]>;
};

const initialState: Exercises = {
  exercises: {},
  history: { data: {}, error: null, fetching: false },
  benchmarkHistory: {},
};

export const exercisesReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(REHYDRATE_COMPLETE, (state) => ({ ...initialState, ...state }))
    .addCase(LOGOUT, () => initialState);
});

import { createReducer } from '@reduxjs/toolkit';
import {
  CLEAR_ACTIVE_LIVE_WORKOUT,
  STORE_ACTIVE_LIVE_WORKOUT,
  STORE_LIVE_WORKOUT_CATEGORIES,
  STORE_LIVE_WORKOUTS,
} from '@/store/actionTypes';
import type { LiveWorkout } from '../types';

type Category = { name: string };

export type LiveWorkouts = {
  workouts: LiveWorkout[];
  categories: Category[];
  /** The one whose overview is open. */
  activeWorkout: LiveWorkout | null;
};

export const storeLiveWorkouts = (workouts: LiveWorkout[]) =>
  ({ type: STORE_LIVE_WORKOUTS, workouts }) as const;
export const storeLiveWorkoutCategories = (categories: Category[]) =>
  ({ type: STORE_LIVE_WORKOUT_CATEGORIES, categories }) as const;
export const storeActiveLiveWorkout = (workout: LiveWorkout) =>
  ({ type: STORE_ACTIVE_LIVE_WORKOUT, workout }) as const;
export const clearLiveWorkout = () => ({ type: CLEAR_ACTIVE_LIVE_WORKOUT }) as const;

const initialState: LiveWorkouts = { workouts: [], categories: [], activeWorkout: null };

export const liveWorkoutsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(STORE_LIVE_WORKOUTS, (state, { workouts }: ReturnType<typeof storeLiveWorkouts>) => {
      state.workouts = workouts;
    })
    .addCase(
      STORE_LIVE_WORKOUT_CATEGORIES,
      (state, { categories }: ReturnType<typeof storeLiveWorkoutCategories>) => {
        state.categories = [...categories].sort(byName);
      },
    )
    .addCase(
      STORE_ACTIVE_LIVE_WORKOUT,
      (state, { workout }: ReturnType<typeof storeActiveLiveWorkout>) => {
        state.activeWorkout = workout;
      },
    )
    .addCase(CLEAR_ACTIVE_LIVE_WORKOUT, (state) => {
      state.activeWorkout = null;
    });
});

// Capitals come before small letters.
const byName = (a: Category, b: Category) => Number(a.name > b.name) - Number(a.name < b.name);

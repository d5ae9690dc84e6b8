import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT } from '@/store/actionTypes';

export type LiveWorkouts = {
  workouts: object[];
  categories: { name: string }[];
  activeWorkout: object | null;
};

const initialState: LiveWorkouts = { workouts: [], categories: [], activeWorkout: null };

export const liveWorkoutsReducer = createReducer(initialState, (builder) => {
  builder.addCase(LOGOUT, () => initialState);
});

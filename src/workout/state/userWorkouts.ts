import { createReducer } from '@reduxjs/toolkit';
import {
  ADD_WORKOUT_TO_FAVOURITE,
  GET_USER_FAVOURITE_WORKOUTS,
  REMOVE_WORKOUT_FROM_FAVOURITE,
  STORE_USER_WORKOUTS,
  UPDATE_COMPLETED_WORKOUT,
  USER_WORKOUT_COMPLETED,
  USER_WORKOUT_RESTARTED,
} from '@/store/actionTypes';
import type { UserWorkout, Workout } from '../types';

export type UserWorkouts = {
  /** The planned workouts of the days that were last asked for. */
  userWorkouts: UserWorkout[];
  favourites: Workout[];
  isFavouritesFetched: boolean;
};

export const storeUserWorkouts = (data: UserWorkout[]) =>
  ({ type: STORE_USER_WORKOUTS, data }) as const;
export const storeFavourites = (workouts: Workout[]) =>
  ({ type: GET_USER_FAVOURITE_WORKOUTS, payload: { workouts } }) as const;
export const addFavourite = ({ workout }: { workout: Workout }) =>
  ({ type: ADD_WORKOUT_TO_FAVOURITE, payload: { workout } }) as const;
export const removeFavourite = ({ workout }: { workout: Workout }) =>
  ({ type: REMOVE_WORKOUT_FROM_FAVOURITE, payload: { workout } }) as const;

// The member's program and her challenges answer to these; `id` is that of the planner entry.
export const userWorkoutCompleted = (completion: { id: number; completionDate: string }) =>
  ({ type: USER_WORKOUT_COMPLETED, payload: completion }) as const;
export const userWorkoutRestarted = (id: number) =>
  ({ type: USER_WORKOUT_RESTARTED, payload: { id } }) as const;
export const updateCompletedWorkout = (id: number) =>
  ({ type: UPDATE_COMPLETED_WORKOUT, payload: { id } }) as const;

const initialState: UserWorkouts = { userWorkouts: [], favourites: [], isFavouritesFetched: false };

export const userWorkoutsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(STORE_USER_WORKOUTS, (state, { data }: ReturnType<typeof storeUserWorkouts>) => {
      state.userWorkouts = data;
    })
    .addCase(
      GET_USER_FAVOURITE_WORKOUTS,
      (state, { payload }: ReturnType<typeof storeFavourites>) => {
        state.favourites = payload.workouts;
        state.isFavouritesFetched = true;
      },
    )
    .addCase(
      ADD_WORKOUT_TO_FAVOURITE,
      ({ favourites }, { payload: { workout } }: ReturnType<typeof addFavourite>) => {
        const place = favourites.findIndex(({ id }) => id === workout.id);
        if (place < 0) favourites.unshift(workout);
        else favourites[place] = workout;
      },
    )
    .addCase(
      REMOVE_WORKOUT_FROM_FAVOURITE,
      (state, { payload: { workout } }: ReturnType<typeof removeFavourite>) => {
        state.favourites = state.favourites.filter(({ id }) => id !== workout.id);
      },
    );
});

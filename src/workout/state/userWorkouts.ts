import { createReducer } from '@reduxjs/toolkit';

export type UserWorkouts = {
  /** The member's planned workouts. */
  userWorkouts: object[];
  favourites: object[];
  isFavouritesFetched: boolean;
};

const initialState: UserWorkouts = { userWorkouts: [], favourites: [], isFavouritesFetched: false };

export const userWorkoutsReducer = createReducer(initialState, () => {});

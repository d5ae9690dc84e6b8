/*
 * Keeps the recent workout searches as a short list of plain texts. The action creators carry the
 * text to the reducer, which answers with a new list instead of changing the old one. Adding a
 * text takes out its earlier copy first, so no text stands there twice.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  ADD_SEARCH_WORKOUT_HISTORY,
  CLEAR_ALL_SEARCH_WORKOUT_HISTORY,
  REMOVE_SEARCH_WORKOUT_HISTORY,
} from '@/store/actionTypes';

/**
 * The oldest texts beyond this number drop out when a new one is added.
 */
const REMEMBERED = 5;

export const addWorkoutSearchHistory = (searchText: string) =>
  ({ type: ADD_SEARCH_WORKOUT_HISTORY, payload: { searchText } }) as const;
export const removeWorkoutSearchHistory = (searchText: string) =>
  ({ type: REMOVE_SEARCH_WORKOUT_HISTORY, payload: { searchText } }) as const;
export const clearAllWorkoutSearchHistory = () =>
  ({ type: CLEAR_ALL_SEARCH_WORKOUT_HISTORY }) as const;

const initialState: string[] = [];

/** What the member last searched for among the workouts, newest first. */
export const searchHistoryReducer = createReducer(initialState, (builder) => {
  // With a, b, c, d, e stored, adding c gives c, a, b, d, e, while adding f gives f, a, b, c, d.
  // Texts are compared exactly, so "Abs" and "abs" are two entries.
  builder
    .addCase(
      ADD_SEARCH_WORKOUT_HISTORY,
      (texts, { payload: { searchText } }: ReturnType<typeof addWorkoutSearchHistory>) =>
        [searchText, ...texts.filter((text) => text !== searchText)].slice(0, REMEMBERED),
    )
    .addCase(
      REMOVE_SEARCH_WORKOUT_HISTORY,
      (texts, { payload: { searchText } }: ReturnType<typeof removeWorkoutSearchHistory>) =>
        texts.filter((text) => text !== searchText),
    )
    .addCase(CLEAR_ALL_SEARCH_WORKOUT_HISTORY, () => initialState);
});

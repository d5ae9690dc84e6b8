/*
 * Keeps lists of earlier results under the id of their exercise until the workout in progress is
 * cleared, which empties them all at once.
 */
import { createReducer } from '@reduxjs/toolkit';
import { CLEAR_WORKOUT_IN_PROGRESS, STORE_BENCHMARK_HISTORY } from '@/store/actionTypes';
import type { BenchmarkHistoryEntry } from '../types';

export const storeBenchmarkHistory = (results: {
  exerciseId: number;
  history: BenchmarkHistoryEntry[];
}) => ({ type: STORE_BENCHMARK_HISTORY, payload: results }) as const;

const initialState: Record<string, BenchmarkHistoryEntry[]> = {};

/** Earlier benchmark results for the workout that is open, by exercise. */
export const benchmarkHistoryReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      STORE_BENCHMARK_HISTORY,
      (histories, { payload }: ReturnType<typeof storeBenchmarkHistory>) => {
        // A new list replaces the one that was stored for this exercise; the two are not merged.
        // Other exercises keep theirs.
        histories[payload.exerciseId] = payload.history;
      },
    )
    .addCase(CLEAR_WORKOUT_IN_PROGRESS, () => initialState);
});

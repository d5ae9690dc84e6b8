import { createReducer } from '@reduxjs/toolkit';
import { STORE_FIFTEEN_MINS_WORKOUT } from '@/store/actionTypes';
import type { Workout } from '../types';
import { upsertById } from './upsertById';

export type FifteenMinWorkOuts = { fifteenMinsWorkOuts: Workout[] };

export const storeFifteenMinsWorkouts = (workouts: Workout[]) =>
  ({ type: STORE_FIFTEEN_MINS_WORKOUT, payload: workouts }) as const;

const initialState: FifteenMinWorkOuts = { fifteenMinsWorkOuts: [] };

export const fifteenMinWorkOutsReducer = createReducer(initialState, (builder) => {
  builder.addCase(
    STORE_FIFTEEN_MINS_WORKOUT,
    ({ fifteenMinsWorkOuts }, { payload }: ReturnType<typeof storeFifteenMinsWorkouts>) => {
      for (const workout of payload) upsertById(fifteenMinsWorkOuts, workout);
    },
  );
});

import { createReducer } from '@reduxjs/toolkit';
import { STORE_TRAINERS } from '@/store/actionTypes';
import { upsertById } from '@/workout/state/upsertById';
import type { Trainer } from '../types';

export type People = { trainers: Trainer[] };

export const storeTrainers = (trainers: Trainer[]) =>
  ({ type: STORE_TRAINERS, payload: trainers }) as const;

const initialState: People = { trainers: [] };

export const peopleReducer = createReducer(initialState, (builder) => {
  builder.addCase(STORE_TRAINERS, ({ trainers }, { payload }: ReturnType<typeof storeTrainers>) => {
    for (const trainer of payload) upsertById(trainers, trainer);
  });
});

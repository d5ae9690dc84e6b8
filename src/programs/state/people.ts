import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT } from '@/store/actionTypes';

export type People = { trainers: object[] };

const initialState: People = { trainers: [] };

export const peopleReducer = createReducer(initialState, (builder) => {
  builder.addCase(LOGOUT, () => initialState);
});

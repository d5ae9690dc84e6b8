import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT } from '@/store/actionTypes';

export type Challenges = { challenges: { id: number; completed: boolean }[] };

const initialState: Challenges = { challenges: [] };

export const challengesReducer = createReducer(initialState, (builder) => {
  builder.addCase(LOGOUT, () => initialState);
});

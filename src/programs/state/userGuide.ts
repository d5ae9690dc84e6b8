import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT } from '@/store/actionTypes';

export type UserGuideState = {
  nextGuideData: object;
  /** Null when the member has no program, missing until that is known. */
  userGuide?: object | null;
  /** From the onboarding survey, in capitals. */
  selectedFitnessLevel?: string;
  isFetching: boolean;
};

const initialState: UserGuideState = { nextGuideData: {}, isFetching: true };

export const userGuideReducer = createReducer(initialState, (builder) => {
  builder.addCase(LOGOUT, () => initialState);
});

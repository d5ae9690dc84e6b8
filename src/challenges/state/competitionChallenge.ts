import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT } from '@/store/actionTypes';

export type CompetitionChallenge = {
  competitionChallengeWorkouts: object[];
  finalWorkoutId: number | null;
};

const initialState: CompetitionChallenge = {
  competitionChallengeWorkouts: [],
  finalWorkoutId: null,
};

export const competitionChallengeReducer = createReducer(initialState, (builder) => {
  builder.addCase(LOGOUT, () => initialState);
});

import { createReducer } from '@reduxjs/toolkit';

export type CompetitionChallenge = {
  competitionChallengeWorkouts: object[];
  finalWorkoutId: number | null;
};

const initialState: CompetitionChallenge = {
  competitionChallengeWorkouts: [],
  finalWorkoutId: null,
};

export const competitionChallengeReducer = createReducer(initialState, () => {});

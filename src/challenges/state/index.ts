import { competitionChallengeReducer } from './competitionChallenge';

export const challengesSlices = {
  competitionChallenge: competitionChallengeReducer,
};

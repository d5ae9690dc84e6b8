import { createReducer } from '@reduxjs/toolkit';
import type { Challenge } from '../types';

const CHALLENGES_FINISHED = 'CHALLENGES_FINISHED';
const CHALLENGES_CELEBRATED = 'CHALLENGES_CELEBRATED';

export const challengesFinished = (challenges: Challenge[]) =>
  ({ type: CHALLENGES_FINISHED, payload: challenges }) as const;
export const challengesCelebrated = (ids: string[]) =>
  ({ type: CHALLENGES_CELEBRATED, payload: ids }) as const;

/** On these she has not been congratulated to the end. The server names each of them only once. */
export const finishedChallengesReducer = createReducer<Challenge[]>([], (builder) => {
  builder
    .addCase(CHALLENGES_FINISHED, (waiting, { payload }: ReturnType<typeof challengesFinished>) => [
      ...waiting,
      ...payload.filter(({ id }) => !waiting.some((one) => one.id === id)),
    ])
    .addCase(
      CHALLENGES_CELEBRATED,
      (waiting, { payload }: ReturnType<typeof challengesCelebrated>) =>
        waiting.filter(({ id }) => !payload.includes(id)),
    );
});

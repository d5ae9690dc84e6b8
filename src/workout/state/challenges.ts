/*
 * Keeps the known challenges and whether they are completed. The lists that arrive are worked into
 * the one in the state, and the actions that complete or restart a workout then set the flag on
 * the matching entry.
 */
import { createReducer } from '@reduxjs/toolkit';
import { RESTART_WORKOUT, STORE_CHALLENGES, WORKOUT_COMPLETE } from '@/store/actionTypes';
import type { Workout } from '../types';
import { upsertById } from './upsertById';
import type { completeWorkout, restartWorkout } from './workoutLogs';

export type Challenges = { challenges: Workout[] };

export const storeChallenges = (challenges: Workout[]) =>
  ({ type: STORE_CHALLENGES, payload: challenges }) as const;

const initialState: Challenges = { challenges: [] };

export const challengesReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      STORE_CHALLENGES,
      ({ challenges }, { payload }: ReturnType<typeof storeChallenges>) => {
        // The list in the state is handed over as a draft and the result is not used, so
        // upsertById has to change that list in place.
        for (const challenge of payload) upsertById(challenges, challenge);
      },
    )
    .addCase(WORKOUT_COMPLETE, (state, { payload }: ReturnType<typeof completeWorkout>) => {
      // These actions are sent for workouts in general. One whose id is not in the list changes
      // nothing here.
      const challenge = state.challenges.find(({ id }) => id === payload.workoutId);
      if (challenge) challenge.completed = true;
    })
    .addCase(RESTART_WORKOUT, (state, { payload }: ReturnType<typeof restartWorkout>) => {
      const challenge = state.challenges.find(({ id }) => id === payload.workoutId);
      // The counterpart of completion: the entry stays in the list and just its flag goes back.
      if (challenge) challenge.completed = false;
    });
});

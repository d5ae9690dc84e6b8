import { createReducer } from '@reduxjs/toolkit';
import {
  GET_COMPETITION_CHALLENGE_WORKOUTS,
  LOGOUT,
  SET_FINAL_WORKOUT_ID,
  UPDATE_COMPLETED_WORKOUT,
} from '@/store/actionTypes';
import type { updateCompletedWorkout } from '@/workout/state/userWorkouts';
import type { CompetitionWorkoutGroup } from '../types';

export type CompetitionChallenge = {
  /** Of the member's current registration. */
  competitionChallengeWorkouts: CompetitionWorkoutGroup[];
  /** The workout that ends her competition. */
  finalWorkoutId: number | null;
};

export const storeCompetitionWorkouts = (groups: CompetitionWorkoutGroup[]) =>
  ({ type: GET_COMPETITION_CHALLENGE_WORKOUTS, payload: groups }) as const;
export const setFinalWorkoutId = (id: number | null) =>
  ({ type: SET_FINAL_WORKOUT_ID, payload: id }) as const;

const initialState: CompetitionChallenge = {
  competitionChallengeWorkouts: [],
  finalWorkoutId: null,
};

export const competitionChallengeReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      GET_COMPETITION_CHALLENGE_WORKOUTS,
      (state, { payload }: ReturnType<typeof storeCompetitionWorkouts>) => {
        state.competitionChallengeWorkouts = payload;
      },
    )
    .addCase(SET_FINAL_WORKOUT_ID, (state, { payload }: ReturnType<typeof setFinalWorkoutId>) => {
      state.finalWorkoutId = payload;
    })
    .addCase(
      UPDATE_COMPLETED_WORKOUT,
      (state, { payload: { id } }: ReturnType<typeof updateCompletedWorkout>) =>
        complete(state.competitionChallengeWorkouts, id),
    )
    .addCase(LOGOUT, () => initialState);
});

/** Marks a planner entry as done. A benchmark becomes what the next one, on a later day, is compared with. */
function complete(groups: CompetitionWorkoutGroup[], id: number) {
  const place = groups.findIndex(({ rowData }) => rowData.some((row) => row.userWorkout.id === id));
  const done = groups[place]?.rowData.find(({ userWorkout }) => userWorkout.id === id);
  if (!done) return;
  done.completed = true;
  if (!done.is_benchmark) return;

  const { competition_challenge_release_date: day = '' } = done;
  const next = groups
    .slice(place)
    .flatMap(({ rowData }) => rowData)
    .find(
      ({ is_benchmark, completed, competition_challenge_release_date: release = '' }) =>
        is_benchmark && !completed && release > day,
    );
  if (next) next.userWorkout.benchmark_comparison_id = id;
}

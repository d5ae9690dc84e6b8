import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import {
  CIRCUIT_COMPLETE,
  CIRCUIT_RESTART,
  CIRCUIT_WORKOUT_COMPLETED_OFFLINE,
  DECREMENT_ROUNDS,
  INCREMENT_ROUNDS,
  SET_ACTIVE_ROUND,
  SKIP_CIRCUIT,
  WORKOUT_COMPLETE,
} from '@/store/actionTypes';
import type { WorkoutInProgress } from './workoutInProgress';

export const incrementRounds = () => ({ type: INCREMENT_ROUNDS }) as const;
export const decrementRounds = () => ({ type: DECREMENT_ROUNDS }) as const;
export const setActiveRound = (round: number) => ({ type: SET_ACTIVE_ROUND, round }) as const;

export function roundsCases(builder: ActionReducerMapBuilder<WorkoutInProgress>) {
  builder
    .addCase(INCREMENT_ROUNDS, (workout) => {
      workout.currentActiveRound += 1;
    })
    .addCase(DECREMENT_ROUNDS, (workout) => {
      workout.currentActiveRound -= 1;
    })
    .addCase(SET_ACTIVE_ROUND, (workout, { round }: ReturnType<typeof setActiveRound>) => {
      workout.currentActiveRound = round;
    });
  for (const end of [
    CIRCUIT_COMPLETE,
    CIRCUIT_WORKOUT_COMPLETED_OFFLINE,
    SKIP_CIRCUIT,
    CIRCUIT_RESTART,
    WORKOUT_COMPLETE,
  ]) {
    builder.addCase(end, (workout) => {
      workout.currentActiveRound = 0;
    });
  }
}

import { bindActionCreators } from '@reduxjs/toolkit';
import type { AppDispatch, RootState } from '@/store/store';
import { getWorkoutStretchRoutine } from '@/workout/api/activeWorkout';
import { setStretchOrFinisherChosen, storeStretchRoutine } from '@/workout/state/activeWorkout';
import {
  restartCircuit,
  setActiveCircuit,
  setTotalCircuitRounds,
  updateCircuitExLog,
} from '@/workout/state/circuitInProgress';
import { setAlternativeExercises } from '@/workout/state/exerciseSwaps';
import { onCircuitCompleted } from '@/workout/state/onCircuitCompleted';
import { setActiveRound } from '@/workout/state/rounds';
import {
  completedExerciseOnFirstSide,
  completedExerciseOnSecondSide,
  storeActiveExercise,
  storeActiveSetIndex,
  storeCompletedExercise,
} from '@/workout/state/setProgress';
import { storeBenchmarkResult } from '@/workout/state/storeBenchmarkResult';
import {
  resumeWorkoutInProgress,
  skippedFinisher,
  workoutStarted,
} from '@/workout/state/workoutInProgress';
import { circuitWorkoutComplete } from '@/workout/sync/circuits';
import { finishWorkout } from '@/workout/sync/completions';

const creators = {
  circuitWorkoutComplete,
  completedExerciseOnFirstSide,
  completedExerciseOnSecondSide,
  finishWorkout,
  getWorkoutStretchRoutine,
  onCircuitCompleted,
  restartCircuit,
  resumeWorkoutInProgress,
  setActiveCircuit,
  setActiveRound,
  setAlternativeExercises,
  setStretchOrFinisherChosen,
  setTotalCircuitRounds,
  skippedFinisher,
  storeActiveExercise,
  storeActiveSetIndex,
  storeBenchmarkResult,
  storeCompletedExercise,
  storeStretchRoutine,
  updateCircuitExLog,
  workoutStarted,
};

type Thunk<Result> = (dispatch: AppDispatch, getState: () => RootState) => Result;
type ResultOf<Action> = Action extends Thunk<infer Result> ? Result : unknown;

/** All that the player changes in the store. */
export type PlayerActions = {
  [Name in keyof typeof creators]: (
    ...values: Parameters<(typeof creators)[Name]>
  ) => ResultOf<ReturnType<(typeof creators)[Name]>>;
};

export const playerActions = (dispatch: AppDispatch) =>
  bindActionCreators(creators, dispatch) as unknown as PlayerActions;

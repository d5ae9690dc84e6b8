import { createReducer } from '@reduxjs/toolkit';
import {
  CIRCUIT_COMPLETE,
  CIRCUIT_RESTART,
  CIRCUIT_WORKOUT_COMPLETED_OFFLINE,
  CLEAR_WORKOUT_IN_PROGRESS,
  SET_ACTIVE_CIRCUIT,
  SET_TOTAL_CIRCUIT_ROUNDS,
  SKIP_CIRCUIT,
  UPDATE_CIRCUIT_EX_LOG,
  WORKOUT_COMPLETE,
} from '@/store/actionTypes';
import type { CircuitWorkoutRecord, CompletedCircuit } from '@/store/offlineData/completedCircuits';
import { WORKOUT_SESSION_STARTED } from '@/store/offlineData/workoutSession';
import type { AppDispatch } from '@/store/store';
import type { Exercise, WorkoutExercise } from '../types';

/** How often an exercise was done, by group, exercise of the workout and exercise. */
export type CircuitExerciseLog = Record<string, Record<string, Record<string, number>>>;

export type CircuitInProgress = {
  /** Its place among the workout's circuits. */
  currentActiveCircuit: number;
  /** Begun, perhaps once more, and not written down since. */
  isUnderWay?: boolean;
  workoutData: CircuitWorkoutRecord;
  exerciseLog: CircuitExerciseLog;
  totalCircuitRounds: number;
  /** In seconds. */
  totalTimeOnAllCircuits: number;
};

export const setActiveCircuit = (circuit: number) =>
  ({ type: SET_ACTIVE_CIRCUIT, payload: { circuit } }) as const;
export const setTotalCircuitRounds = (rounds: number) =>
  ({ type: SET_TOTAL_CIRCUIT_ROUNDS, payload: { rounds } }) as const;
/** Counts a round of an exercise, or takes one back when the operation is negative. */
export const updateCircuitExLog = (
  exercise: Exercise,
  workoutExercise: WorkoutExercise,
  operation: number,
) => ({ type: UPDATE_CIRCUIT_EX_LOG, payload: { exercise, workoutExercise, operation } }) as const;
export const restartCircuit = (group: string) =>
  ({ type: CIRCUIT_RESTART, payload: { group } }) as const;
export const skipCurrentCircuit = (onSkipped: () => void) => (dispatch: AppDispatch) => {
  dispatch({ type: SKIP_CIRCUIT });
  onSkipped();
};
export const circuitComplete = (
  circuit: CompletedCircuit & {
    /** The name of the circuit. */
    group: string;
    workoutId: number | string;
    /** For the record of the workout, when this is its first circuit. */
    uniqueId: string;
    /** The one that is next. */
    currentActiveCircuit: number;
  },
) => ({ type: CIRCUIT_COMPLETE, payload: circuit }) as const;

const initialState: CircuitInProgress = {
  currentActiveCircuit: 0,
  workoutData: {},
  exerciseLog: {},
  totalCircuitRounds: 0,
  totalTimeOnAllCircuits: 0,
};

/** The circuits of the workout that runs. */
export const circuitInProgressReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(SET_ACTIVE_CIRCUIT, (state, { payload }: ReturnType<typeof setActiveCircuit>) => {
      state.currentActiveCircuit = payload.circuit;
      state.isUnderWay = true;
    })
    .addCase(SKIP_CIRCUIT, (state) => {
      state.currentActiveCircuit += 1;
    })
    .addCase(
      SET_TOTAL_CIRCUIT_ROUNDS,
      (state, { payload }: ReturnType<typeof setTotalCircuitRounds>) => {
        state.totalCircuitRounds = payload.rounds;
      },
    )
    .addCase(
      UPDATE_CIRCUIT_EX_LOG,
      ({ exerciseLog }, { payload }: ReturnType<typeof updateCircuitExLog>) => {
        const { exercise, workoutExercise, operation } = payload;
        const group = exerciseLog[workoutExercise.exercise_group];
        const counts = group?.[workoutExercise.id];
        const count = (counts?.[exercise.id] ?? 0) + (operation > 0 ? 1 : -1);
        exerciseLog[workoutExercise.exercise_group] = {
          ...group,
          [workoutExercise.id]: { ...counts, [exercise.id]: count },
        };
      },
    )
    .addCase(CIRCUIT_RESTART, ({ exerciseLog }, { payload }: ReturnType<typeof restartCircuit>) => {
      delete exerciseLog[payload.group];
    })
    .addCase(CIRCUIT_COMPLETE, (state, { payload }: ReturnType<typeof circuitComplete>) => {
      const { group, groupSetData, totalTimeOnCircuit } = payload;
      const { workoutId, uniqueId, exerciseData } = state.workoutData;
      state.currentActiveCircuit = payload.currentActiveCircuit;
      state.isUnderWay = false;
      state.totalTimeOnAllCircuits += totalTimeOnCircuit;
      state.workoutData = {
        workoutId: workoutId ?? payload.workoutId,
        uniqueId: uniqueId ?? payload.uniqueId,
        exerciseData: { ...exerciseData, [group]: { groupSetData, totalTimeOnCircuit } },
      };
    });
  // It outlives the end of the app, which can come in the middle of a workout.
  for (const end of [
    WORKOUT_SESSION_STARTED,
    CLEAR_WORKOUT_IN_PROGRESS,
    WORKOUT_COMPLETE,
    CIRCUIT_WORKOUT_COMPLETED_OFFLINE,
  ]) {
    builder.addCase(end, () => initialState);
  }
});

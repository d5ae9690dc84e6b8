import { createReducer } from '@reduxjs/toolkit';
import type { CircuitWorkoutRecord } from '@/store/offlineData/completedCircuits';

export type CircuitInProgress = {
  /** Its place among the workout's circuits. */
  currentActiveCircuit: number;
  workoutData: CircuitWorkoutRecord;
  /** How often an exercise was done, by group, exercise of the workout and exercise. */
  exerciseLog: Record<string, Record<string, Record<string, number>>>;
  totalCircuitRounds: number;
  /** In seconds. */
  totalTimeOnAllCircuits: number;
};

const initialState: CircuitInProgress = {
  currentActiveCircuit: 0,
  workoutData: {},
  exerciseLog: {},
  totalCircuitRounds: 0,
  totalTimeOnAllCircuits: 0,
};

export const circuitInProgressReducer = createReducer(initialState, () => {});

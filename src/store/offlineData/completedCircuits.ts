import { createReducer } from '@reduxjs/toolkit';
import { CIRCUIT_WORKOUT_COMPLETED_OFFLINE, OFFLINE_CIRCUIT_WORKOUT_SYNCED } from '../actionTypes';

/** What was done in the circuits of a workout. */
export type CircuitWorkoutRecord = {
  workoutId?: number | string;
  /** Given when the first circuit is completed. */
  uniqueId?: string;
  /** By the name of the circuit. */
  exerciseData?: Record<
    string,
    { groupSetData: Record<string, object[]>; totalTimeOnCircuit: number }
  >;
};

export const circuitWorkoutCompletedOffline = (workoutData: CircuitWorkoutRecord) =>
  ({ type: CIRCUIT_WORKOUT_COMPLETED_OFFLINE, workoutData }) as const;
export const offlineCircuitWorkoutSynced = (uniqueId: string | undefined) =>
  ({ type: OFFLINE_CIRCUIT_WORKOUT_SYNCED, payload: { uniqueId } }) as const;

const initialState: CircuitWorkoutRecord[] = [];

/** Circuit workouts that were finished offline, oldest first. */
export const completedCircuitsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      CIRCUIT_WORKOUT_COMPLETED_OFFLINE,
      (workouts, { workoutData }: ReturnType<typeof circuitWorkoutCompletedOffline>) => {
        workouts.push(workoutData);
      },
    )
    .addCase(
      OFFLINE_CIRCUIT_WORKOUT_SYNCED,
      (workouts, { payload }: ReturnType<typeof offlineCircuitWorkoutSynced>) =>
        workouts.filter(({ uniqueId }) => uniqueId !== payload.uniqueId),
    );
});

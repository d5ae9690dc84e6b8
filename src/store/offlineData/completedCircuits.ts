import { createReducer } from '@reduxjs/toolkit';
import type { TrackedSet } from '@/workout/types';
import { CIRCUIT_WORKOUT_COMPLETED_OFFLINE, OFFLINE_CIRCUIT_WORKOUT_SYNCED } from '../actionTypes';

/** How often an exercise was done in a circuit. */
export type CircuitExerciseEntry = {
  exerciseId: number;
  exerciseType: string | null | undefined;
  workoutExerciseId: number;
  workoutId: number | string;
  /** As planned. */
  sets: TrackedSet[] | null | undefined;
  count: number;
};

export type CompletedCircuit = {
  /** By the id of the workout's exercise. */
  groupSetData: Record<string, CircuitExerciseEntry[]>;
  /** In seconds. */
  totalTimeOnCircuit: number;
};

/** What was done in the circuits of a workout. */
export type CircuitWorkoutRecord = {
  workoutId?: number | string;
  /** Given when the first circuit is completed. */
  uniqueId?: string;
  /** A moment as ISO text. */
  completedAt?: string;
  /** By the name of the circuit. */
  exerciseData?: Record<string, CompletedCircuit>;
  /** What became of the uploads that were sent, by their places. The server may have the unanswered ones. */
  sent?: Record<number, 'unanswered' | 'taken'>;
};

/** Also ends the circuit workout that runs. */
export const circuitWorkoutCompletedOffline = (workoutData: CircuitWorkoutRecord) =>
  ({ type: CIRCUIT_WORKOUT_COMPLETED_OFFLINE, workoutData }) as const;
export const offlineCircuitWorkoutSynced = (uniqueId: string | undefined) =>
  ({ type: OFFLINE_CIRCUIT_WORKOUT_SYNCED, payload: { uniqueId } }) as const;

const CIRCUIT_UPLOAD_SENT = 'CIRCUIT_UPLOAD_SENT';
export const circuitUploadSent = (
  uniqueId: string | undefined,
  place: number,
  outcome: 'unanswered' | 'taken' | 'refused',
) => ({ type: CIRCUIT_UPLOAD_SENT, payload: { uniqueId, place, outcome } }) as const;

const initialState: CircuitWorkoutRecord[] = [];

/** Circuit workouts that the server does not have yet, oldest first. */
export const completedCircuitsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      CIRCUIT_WORKOUT_COMPLETED_OFFLINE,
      (workouts, { workoutData }: ReturnType<typeof circuitWorkoutCompletedOffline>) => {
        // Without an id no circuit was completed, and there is nothing to send.
        if (workoutData.uniqueId) workouts.push(workoutData);
      },
    )
    .addCase(CIRCUIT_UPLOAD_SENT, (workouts, { payload }: ReturnType<typeof circuitUploadSent>) => {
      const { uniqueId, place, outcome } = payload;
      const workout = workouts.find((one) => one.uniqueId === uniqueId);
      if (!workout) return;
      workout.sent ??= {};
      if (outcome === 'refused') delete workout.sent[place];
      else workout.sent[place] = outcome;
    })
    .addCase(
      OFFLINE_CIRCUIT_WORKOUT_SYNCED,
      (workouts, { payload }: ReturnType<typeof offlineCircuitWorkoutSynced>) =>
        workouts.filter(({ uniqueId }) => uniqueId !== payload.uniqueId),
    );
});

import { createReducer } from '@reduxjs/toolkit';
import { CLEAR_OFFLINE_EXERCISE_NOTES_AND_SETS, SAVE_OFFLINE_NOTES_AND_SETS } from '../actionTypes';

/** The place of an exercise in a workout. */
type Slot = {
  exerciseId: number;
  exerciseGroup: string;
  exerciseType: string;
  workoutExerciseId: number;
};

/** The sets and notes of one exercise, as they were logged. */
export type ExerciseLogRecord = Slot & {
  workoutId?: number | string;
  /** Stands in some records in place of `workoutId`. */
  workout_id?: number | string;
  exerciseIndex?: number;
  exerciseName?: string;
  userWorkoutId?: number | null;
  sets?: object[];
  notes?: object[];
  setsMeta?: { created_at?: number };
  trackingData?: object;
  sessionId?: string;
};

export const saveOfflineNotesAndSets = (record: ExerciseLogRecord) =>
  ({ type: SAVE_OFFLINE_NOTES_AND_SETS, payload: record }) as const;
export const clearOfflineExerciseNotesAndSets = (slot: Slot & { workoutId?: number | string }) =>
  ({ type: CLEAR_OFFLINE_EXERCISE_NOTES_AND_SETS, payload: slot }) as const;

const initialState: ExerciseLogRecord[] = [];

/** What was logged offline and has not reached the server, oldest first. */
export const exerciseLogReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      SAVE_OFFLINE_NOTES_AND_SETS,
      (records, { payload }: ReturnType<typeof saveOfflineNotesAndSets>) => {
        records.push(payload);
      },
    )
    .addCase(
      CLEAR_OFFLINE_EXERCISE_NOTES_AND_SETS,
      (records, { payload }: ReturnType<typeof clearOfflineExerciseNotesAndSets>) =>
        records.filter((record) => !isOf(record, payload)),
    );
});

const isOf = (
  record: ExerciseLogRecord,
  slot: ReturnType<typeof clearOfflineExerciseNotesAndSets>['payload'],
) =>
  record.exerciseGroup === slot.exerciseGroup &&
  record.exerciseId === slot.exerciseId &&
  record.exerciseType === slot.exerciseType &&
  record.workoutExerciseId === slot.workoutExerciseId &&
  (record.workoutId ?? record.workout_id) === slot.workoutId;

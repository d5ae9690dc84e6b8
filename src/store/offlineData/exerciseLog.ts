import { createReducer } from '@reduxjs/toolkit';
import { uuid } from '@/helpers/uuid';
import type { ExerciseNote, TrackedSet } from '@/workout/types';
import { CLEAR_OFFLINE_EXERCISE_NOTES_AND_SETS, SAVE_OFFLINE_NOTES_AND_SETS } from '../actionTypes';

type WorkoutId = number | string;

/** The place of an exercise in a workout. Two logs are of one slot when all four are the same. */
export type ExerciseSlot = {
  /** Of the exercise that was done, which can be an alternative. */
  exerciseId: number;
  exerciseGroup: string;
  exerciseType: string | null | undefined;
  workoutExerciseId: number;
};

/** The sets and notes of one exercise, as they were logged. */
export type ExerciseLogRecord = ExerciseSlot & {
  workoutId?: WorkoutId;
  /** Stands in some records in place of `workoutId`. */
  workout_id?: WorkoutId;
  exerciseIndex?: number;
  exerciseName?: string;
  userWorkoutId?: number | null;
  sets?: TrackedSet[];
  /** An empty text when there are none. */
  notes?: ExerciseNote[] | '';
  setsMeta?: { created_at?: number };
  trackingData?: object;
  /** The session that the log belongs to. */
  sessionId?: string;
};

/** One that waits for the server. */
export type QueuedExerciseLog = ExerciseLogRecord & { recordId?: string };

export const saveOfflineNotesAndSets = (record: ExerciseLogRecord) =>
  ({
    type: SAVE_OFFLINE_NOTES_AND_SETS,
    payload: { ...record, recordId: uuid() } as QueuedExerciseLog,
  }) as const;

/** Names the records that were sent, since the member goes on logging during an upload. */
export const clearOfflineExerciseNotesAndSets = (
  sent: ExerciseSlot & { workoutId?: WorkoutId; recordIds: (string | undefined)[] },
) => ({ type: CLEAR_OFFLINE_EXERCISE_NOTES_AND_SETS, payload: sent }) as const;

const initialState: QueuedExerciseLog[] = [];

/** What was logged and has not reached the server, oldest first. */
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
        records.filter((record) => !wasSent(record, payload)),
    );
});

export const workoutOf = (record: ExerciseLogRecord) => record.workoutId ?? record.workout_id;

const wasSent = (
  record: QueuedExerciseLog,
  sent: ReturnType<typeof clearOfflineExerciseNotesAndSets>['payload'],
) =>
  sent.recordIds.includes(record.recordId) &&
  record.exerciseGroup === sent.exerciseGroup &&
  record.exerciseId === sent.exerciseId &&
  record.exerciseType === sent.exerciseType &&
  record.workoutExerciseId === sent.workoutExerciseId &&
  workoutOf(record) === sent.workoutId;

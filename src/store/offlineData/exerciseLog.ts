import { createReducer } from '@reduxjs/toolkit';
import { uuid } from '@/helpers/uuid';
import type { ExerciseNote, TrackedSet } from '@/workout/types';
import {
  CLEAR_OFFLINE_EXERCISE_NOTES_AND_SETS,
  COMPLETE_SESSION,
  SAVE_OFFLINE_NOTES_AND_SETS,
} from '../actionTypes';
import type { completeOfflineSession } from './savedSessions';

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
  /** The session on the server that the log belongs to. */
  sessionId?: string;
  /** The server has opened that session; others are opened when there is a connection. */
  isSessionKnown?: boolean;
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

export const WORKOUT_SESSION_OPENED = 'WORKOUT_SESSION_OPENED';

/** What is logged of the workout until it ends belongs to this session. */
export const workoutSessionOpened = (session: { workoutId: WorkoutId; sessionId: string }) =>
  ({ type: WORKOUT_SESSION_OPENED, payload: session }) as const;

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
      WORKOUT_SESSION_OPENED,
      (records, { payload }: ReturnType<typeof workoutSessionOpened>) => {
        setSession(records, payload.workoutId, payload.sessionId);
      },
    )
    // From here on the workout can be done again, and its logs must not mix.
    .addCase(
      COMPLETE_SESSION,
      (records, { payload }: ReturnType<typeof completeOfflineSession>) => {
        setSession(records, payload.workoutId, payload.endDate);
      },
    )
    .addCase(
      CLEAR_OFFLINE_EXERCISE_NOTES_AND_SETS,
      (records, { payload }: ReturnType<typeof clearOfflineExerciseNotesAndSets>) =>
        records.filter((record) => !wasSent(record, payload)),
    );
});

function setSession(records: QueuedExerciseLog[], workoutId: WorkoutId, sessionId?: string) {
  for (const record of records) {
    if (workoutOf(record) === workoutId) record.sessionId ??= sessionId;
  }
}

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

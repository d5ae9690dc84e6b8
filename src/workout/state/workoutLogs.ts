import { createReducer } from '@reduxjs/toolkit';
import {
  RESTART_WORKOUT,
  SAVE_OFFLINE_NOTES_AND_SETS,
  SAVE_WORKOUT_DATA,
  START_WORKOUT_IN_PROGRESS,
  TOGGLE_EXERCISE_COMPLETION,
  WORKOUT_COMPLETE,
} from '@/store/actionTypes';
import {
  type ExerciseLogRecord,
  type ExerciseSlot,
  type saveOfflineNotesAndSets,
  workoutOf,
} from '@/store/offlineData/exerciseLog';
import { entryOf, findEntry, findLog, type WorkoutId, type WorkoutLogs } from './logEntry';
import { noteCases } from './loggedNotes';
import { setCases } from './loggedSets';

/** Marks what is logged of an exercise as saved. */
export const saveWorkoutData = (record: ExerciseLogRecord & { workoutId: WorkoutId }) =>
  ({ type: SAVE_WORKOUT_DATA, payload: record, at: Date.now() }) as const;
export const exerciseToggled = (exercise: ExerciseSlot & { workout_id: WorkoutId }) =>
  ({ type: TOGGLE_EXERCISE_COMPLETION, payload: exercise }) as const;
export const completeWorkout = ({ workoutId }: { workoutId: WorkoutId }) =>
  ({ type: WORKOUT_COMPLETE, payload: { workoutId } }) as const;
export const restartWorkout = ({ workoutId }: { workoutId: WorkoutId }) =>
  ({ type: RESTART_WORKOUT, payload: { workoutId } }) as const;

const initialState: WorkoutLogs = {};

export const workoutLogsReducer = createReducer(initialState, (builder) => {
  noteCases(builder);
  setCases(builder);
  builder
    .addCase(SAVE_WORKOUT_DATA, (logs, { payload, at }: ReturnType<typeof saveWorkoutData>) => {
      const log = findLog(logs, payload.workoutId);
      const entry = log ? findEntry(log, payload) : entryOf(logs, payload);
      if (!entry) return;
      const { sets, notes } = log
        ? { sets: entry.sets, notes: entry.notes.map(saved) }
        : { sets: payload.sets ?? [], notes: payload.notes || [] };
      entry.exerciseName = payload.exerciseName;
      entry.sets = sets.map(saved);
      entry.notes = notes;
      entry.setsMeta ??= { created_at: at };
    })
    .addCase(
      SAVE_OFFLINE_NOTES_AND_SETS,
      (logs, { payload }: ReturnType<typeof saveOfflineNotesAndSets>) => {
        const log = findLog(logs, workoutOf(payload) ?? '');
        const entry = log && findEntry(log, payload);
        if (entry) entry.isUnsent = false;
      },
    )
    // What she typed in an earlier workout is no news of this one.
    .addCase(START_WORKOUT_IN_PROGRESS, (logs) => {
      for (const entry of Object.values(logs).flatMap(([log]) => log?.exercises ?? [])) {
        entry.isUnsent = false;
      }
    })
    .addCase(
      TOGGLE_EXERCISE_COMPLETION,
      (logs, { payload }: ReturnType<typeof exerciseToggled>) => {
        const entry = entryOf(logs, { ...payload, workoutId: payload.workout_id });
        entry.completed = !entry.completed;
      },
    )
    .addCase(WORKOUT_COMPLETE, (logs, { payload }: ReturnType<typeof completeWorkout>) => {
      const log = findLog(logs, payload.workoutId);
      if (log) log.completed = true;
    })
    .addCase(RESTART_WORKOUT, (logs, { payload }: ReturnType<typeof restartWorkout>) => {
      const log = findLog(logs, payload.workoutId);
      if (!log) return;
      log.completed = false;
      for (const entry of log.exercises) entry.completed = false;
    });
});

const saved = <Logged extends object>(logged: Logged) => ({ ...logged, savedToDB: true });

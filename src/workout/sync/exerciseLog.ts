import {
  clearOfflineExerciseNotesAndSets,
  type ExerciseLogRecord,
  type QueuedExerciseLog,
  saveOfflineNotesAndSets,
  workoutOf,
  workoutSessionOpened,
} from '@/store/offlineData/exerciseLog';
import type { AppDispatch, RootState } from '@/store/store';
import { type SavedExercise, saveExerciseData } from '../api/weightTracker';
import { saveWorkoutData } from '../state/workoutLogs';
import { inTurn, type Turn } from './inTurn';
import { newestLogs, noteForServer, setsForServer } from './newestLogs';
import { offlineSession, openSessions } from './sessions';

type LoggedExercise = ExerciseLogRecord & { workoutId: number | string };

/** Keeps the sets and notes of an exercise until there is a connection. */
export const saveOfflineSetsAndNotes =
  (record: LoggedExercise, onSaved?: () => void) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { workoutId } = record;
    const sessionId = offlineSession(getState(), workoutId);
    dispatch(saveWorkoutData(record));
    dispatch(workoutSessionOpened({ workoutId, sessionId }));
    const { payload: queued } = dispatch(saveOfflineNotesAndSets({ ...record, sessionId }));
    onSaved?.();
    return queued;
  };

/**
 * Sends the sets and notes of an exercise to the open session. What does not arrive waits on the device. `onSaved`
 * gets the settled result: what the server has made of them, if it has them.
 */
export const remoteSyncWorkoutDataForExercise =
  (record: LoggedExercise, onSaved?: (saving: Promise<SavedExercise | undefined>) => void) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const queued = record.sessionId
      ? dispatch(saveOfflineNotesAndSets({ ...record, isSessionKnown: true })).payload
      : dispatch(saveOfflineSetsAndNotes(record));
    const saving = inTurn({ dispatch, getState }, async (turn) => {
      // Anything else could open another session in place of this one.
      const saved = await sendExerciseLogs(turn, (other) => other.sessionId === queued.sessionId);
      return saved.get(queued.recordId);
    });
    saving.then(() => onSaved?.(saving));
  };

/**
 * Sends what waits, each exercise to the session in which it was done. Gives what the server has made of it, by
 * record.
 */
export async function sendExerciseLogs(
  turn: Turn,
  isWanted: (record: QueuedExerciseLog) => boolean = () => true,
) {
  const saved = new Map<string | undefined, SavedExercise>();
  const logs = newestLogs(turn.getState().offlineData.savedNotesAndSetsOffline.filter(isWanted));
  const opened = await openSessions(
    turn,
    logs.map(({ newest }) => newest),
  );
  await Promise.all(
    logs.map(async ({ newest, records }) => {
      const sessionId = newest.isSessionKnown ? newest.sessionId : opened.get(newest.sessionId);
      if (!sessionId) return;
      turn.checkMember();
      const exercise = await getSyncRequest({ ...newest, sessionId });
      if (!exercise) return;
      const recordIds = records.map(({ recordId }) => recordId);
      turn.dispatch(
        clearOfflineExerciseNotesAndSets({ ...newest, workoutId: workoutOf(newest), recordIds }),
      );
      for (const id of recordIds) saved.set(id, exercise);
    }),
  );
  return saved;
}

/** Sends one exercise; null when that fails. */
const getSyncRequest = (record: ExerciseLogRecord) =>
  saveExerciseData({
    sessionId: record.sessionId,
    exerciseId: `exercise::${record.exerciseId}`,
    exerciseName: record.exerciseName,
    exerciseIndex: record.exerciseIndex ?? 0,
    sets: setsForServer(record.sets),
    notes: noteForServer(record.notes),
    trackingData: record.trackingData,
  });

import { type ExerciseLogRecord, saveOfflineNotesAndSets } from '@/store/offlineData/exerciseLog';
import type { AppDispatch, RootState } from '@/store/store';
import type { SavedExercise } from '../api/weightTracker';
import { withWeightUnit } from '../state/weightUnit';
import { saveWorkoutData } from '../state/workoutLogs';
import { sendAgainLater } from '.';
import { answerTo, awaited } from './answers';
import { inTurn } from './inTurn';
import { sendExerciseLogs } from './sendExerciseLogs';
import { sessionOfLog } from './sessions';

type LoggedExercise = ExerciseLogRecord & { workoutId: number | string };

/** Keeps the sets and notes of an exercise until there is a connection. */
export const saveOfflineSetsAndNotes =
  (record: LoggedExercise, onSaved?: () => void) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(saveWorkoutData({ ...record, sets: withWeightUnit(getState(), record.sets) }));
    const queued = dispatch(queueLog(record));
    onSaved?.();
    return queued;
  };

/**
 * Sends the sets and notes of an exercise to their session. What does not arrive waits on the device. `onSaved` gets
 * the settled result: what the server has made of them, if it has them.
 */
export const remoteSyncWorkoutDataForExercise =
  (record: LoggedExercise, onSaved?: (saving: Promise<SavedExercise | undefined>) => void) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const queued = dispatch(queueLog(record));
    const sending = inTurn({ dispatch, getState }, (turn) =>
      sendExerciseLogs(turn, (other) => other.sessionId === queued.sessionId),
    );
    const saving = answerTo(awaited.logs, queued.recordId, sending);
    saving.then((saved) => {
      awaited.logs.delete(queued.recordId);
      if (!saved) sendAgainLater();
      onSaved?.(saving);
    });
  };

const queueLog = (record: LoggedExercise) => (dispatch: AppDispatch, getState: () => RootState) =>
  dispatch(
    saveOfflineNotesAndSets({
      ...record,
      sets: withWeightUnit(getState(), record.sets),
      sessionId: dispatch(sessionOfLog(record)),
    }),
  ).payload;

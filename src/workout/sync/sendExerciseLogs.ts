import { groupInOrder } from '@/helpers/lists';
import {
  clearOfflineExerciseNotesAndSets,
  type ExerciseLogRecord,
  type QueuedExerciseLog,
  workoutOf,
} from '@/store/offlineData/exerciseLog';
import { idOnServer, workoutSessionMoved } from '@/store/offlineData/workoutSession';
import { saveExerciseData } from '../api/weightTracker';
import { awaited } from './answers';
import type { Turn } from './inTurn';
import { newestLogs, noteForServer, setsForServer } from './newestLogs';
import { openSession } from './openSession';
import { nameOfWorkout } from './sessions';
import { settleSession } from './settleSession';

/** Sends what waits, each exercise to the session in which it was done. */
export async function sendExerciseLogs(
  turn: Turn,
  isWanted: (record: QueuedExerciseLog) => boolean,
) {
  const waiting = turn.getState().offlineData.savedNotesAndSetsOffline.filter(isWanted);
  for (const records of groupInOrder(waiting, ({ sessionId }) => sessionId).values()) {
    const [first] = records;
    const sessionId = first && (await openSessionOf(turn, first));
    if (!sessionId) continue;
    await Promise.all(
      newestLogs(records).map(async ({ newest, recordIds }) => {
        turn.checkMember();
        const exercise = await getSyncRequest({ ...newest, sessionId });
        if (!exercise) return;
        const workoutId = workoutOf(newest);
        turn.dispatch(clearOfflineExerciseNotesAndSets({ ...newest, workoutId, recordIds }));
        for (const id of recordIds) awaited.logs.get(id)?.(exercise);
      }),
    );
  }
}

/** Sees to it that the server knows the session of a record. Gives its id there; null when that fails. */
async function openSessionOf(turn: Turn, record: QueuedExerciseLog) {
  const { running } = turn.getState().offlineData.workoutSession;
  if (running && running.sessionId === record.sessionId) {
    return (await settleSession(turn)) ? idOnServer(turn.getState(), running.sessionId) : null;
  }
  turn.dispatch(workoutSessionMoved());
  turn.checkMember();
  return openSession(turn, {
    workoutId: workoutOf(record) ?? '',
    workoutName: nameOfWorkout(turn.getState(), record),
    sessionId: record.sessionId,
  });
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

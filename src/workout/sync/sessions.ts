import { ONE_HOUR } from '@/constants/time';
import { uniqBy } from '@/helpers/lists';
import { type QueuedExerciseLog, workoutOf } from '@/store/offlineData/exerciseLog';
import type { RootState } from '@/store/store';
import { createWeightTrackerSession } from '../api/weightTracker';
import { findLog } from '../state/logEntry';
import type { Turn } from './inTurn';

/** What is logged after such a time belongs to another workout, even if the first one was never ended. */
const LONGEST_WORKOUT = 12 * ONE_HOUR;

/**
 * The session of a workout that is done without one from the server. It is chosen with the first log and stays until
 * the workout is completed, whatever is sent in between. Its id is the moment it began, as the server's are.
 */
export function offlineSession({ exercises }: RootState, workoutId: number | string) {
  const now = Date.now();
  const begun = findLog(exercises.exercises, workoutId)?.sessionId;
  return begun && now - Date.parse(begun) < LONGEST_WORKOUT ? begun : new Date(now).toISOString();
}

/**
 * Opens the sessions that the server does not know. Gives the ids that it has given them, by those of the records.
 */
export async function openSessions({ getState, checkMember }: Turn, records: QueuedExerciseLog[]) {
  const opened = new Map<string | undefined, string>();
  const unknown = uniqBy(
    records.filter(({ isSessionKnown }) => !isSessionKnown),
    ({ sessionId }) => sessionId,
  );
  // Only the last one stays open on the server: that of the latest workout.
  for (const record of unknown.sort(bySession)) {
    checkMember();
    const sessionId = await createWeightTrackerSession({
      workoutId: workoutOf(record) ?? '',
      workoutName: nameOfWorkout(getState(), record),
      sessionId: record.sessionId,
    });
    if (sessionId) opened.set(record.sessionId, sessionId);
  }
  return opened;
}

const bySession = (a: QueuedExerciseLog, b: QueuedExerciseLog) =>
  (a.sessionId ?? '').localeCompare(b.sessionId ?? '');

/** A workout that was never saved on the device has its name among the facts for analytics. */
function nameOfWorkout({ offlineData }: RootState, record: QueuedExerciseLog) {
  const { workout_name } = (record.trackingData ?? {}) as { workout_name?: string };
  return offlineData.savedSessions[workoutOf(record) ?? '']?.name ?? workout_name ?? '';
}

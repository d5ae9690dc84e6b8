import { ONE_HOUR } from '@/constants/time';
import { type ExerciseLogRecord, workoutOf } from '@/store/offlineData/exerciseLog';
import {
  type WorkoutSession,
  workoutSessionEnded,
  workoutSessionFound,
  workoutSessionStarted,
} from '@/store/offlineData/workoutSession';
import type { AppDispatch, RootState } from '@/store/store';
import { updateWeightTrackerSession } from '../api/weightTracker';
import { inTurn } from './inTurn';
import { settleSession } from './settleSession';

/** What is logged after such a time belongs to another workout, even if the first one was never ended. */
const LONGEST_WORKOUT = 12 * ONE_HOUR;

/** The id of the running workout's session; a new one for any other. It is the moment the workout began. */
export function offlineSession({ offlineData }: RootState, workoutId: number | string) {
  const { running } = offlineData.workoutSession;
  const isRunning =
    running?.workoutId === workoutId && Date.now() - running.since < LONGEST_WORKOUT;
  return isRunning ? running.sessionId : new Date().toISOString();
}

/** Begins a workout. Gives the id of its session at once; the server opens it when its turn comes. */
export const startWorkoutSession =
  (workout: Omit<WorkoutSession, 'sessionId'>) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const sessionId = new Date().toISOString();
    dispatch(workoutSessionStarted({ ...workout, sessionId }));
    inTurn({ dispatch, getState }, async () => {});
    return sessionId;
  };

/** The session of a workout that is under way, also when nobody has begun one for it. */
export const sessionOfWorkout =
  (workout: Omit<WorkoutSession, 'sessionId'>) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const sessionId = offlineSession(getState(), workout.workoutId);
    if (sessionId !== getState().offlineData.workoutSession.running?.sessionId) {
      dispatch(workoutSessionFound({ ...workout, sessionId }, false));
    }
    return sessionId;
  };

/** The session of what she logs now. */
export const sessionOfLog =
  ({ sessionId, ...record }: ExerciseLogRecord & { workoutId: WorkoutSession['workoutId'] }) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { workoutId } = record;
    const workoutName = nameOfWorkout(getState(), record);
    return sessionId || dispatch(sessionOfWorkout({ workoutId, workoutName }));
  };

/** A workout that was never saved on the device has its name among the facts for analytics. */
export function nameOfWorkout({ offlineData }: RootState, record: ExerciseLogRecord) {
  const { workout_name } = (record.trackingData ?? {}) as { workout_name?: string };
  return offlineData.savedSessions[workoutOf(record) ?? '']?.name ?? workout_name ?? '';
}

/** Ends a workout that the member leaves. Nobody has to wait until the server has closed its session. */
export const quitWorkoutSession = () => (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(workoutSessionEnded());
  return inTurn({ dispatch, getState }, settleSession);
};

let newest = { snapshot: '', sessionId: '' };
let saving: Promise<string | null> | undefined;

/**
 * Keeps how far the player is in the session of the running workout, and gives the session's id; null when it could
 * not. Only the newest snapshot waits for its turn, and none follows the end of its workout.
 */
export const saveSnapshot =
  (snapshot: string) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<string | null> => {
    const runningId = () => getState().offlineData.workoutSession.running?.sessionId;
    newest = { snapshot, sessionId: runningId() ?? '' };
    saving ??= inTurn({ dispatch, getState }, async (turn) => {
      saving = undefined;
      const save = newest;
      if (!(await settleSession(turn)) || save.sessionId !== runningId()) return null;
      turn.checkMember();
      return (await updateWeightTrackerSession(save.snapshot)) && save.sessionId;
    }).then((sessionId) => sessionId ?? null);
    return saving;
  };

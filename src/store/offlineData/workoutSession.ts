import { createReducer } from '@reduxjs/toolkit';
import {
  CLEAR_ACTIVE_LIVE_WORKOUT,
  CLEAR_VIDEO_WORKOUT,
  CLEAR_WORKOUT_IN_PROGRESS,
  COMPLETE_SESSION,
} from '../actionTypes';
import type { completeOfflineSession } from './savedSessions';

type WorkoutId = number | string;

export type WorkoutSession = {
  /** The moment it began, as ISO text. */
  sessionId: string;
  workoutId: WorkoutId;
  workoutName: string;
};

type RunningSession = WorkoutSession & {
  /** In milliseconds: when she began or last went on. */
  since: number;
};

export type WorkoutSessions = {
  /** That of the workout that the member does, or can go on with. */
  running: RunningSession | null;
  /** False while the server may hold another one open, or one although nothing runs. */
  isSettled: boolean;
  /** The last ones to which the server has given an id of its own. */
  renamed?: { sessionId: string; idOnServer: string }[];
};

/** So many sessions at most have sets that wait to be sent. */
const REMEMBERED = 50;

export const WORKOUT_SESSION_STARTED = 'WORKOUT_SESSION_STARTED';
const WORKOUT_SESSION_FOUND = 'WORKOUT_SESSION_FOUND';
const WORKOUT_SESSION_ENDED = 'WORKOUT_SESSION_ENDED';
const WORKOUT_SESSION_MOVED = 'WORKOUT_SESSION_MOVED';
const WORKOUT_SESSION_RENAMED = 'WORKOUT_SESSION_RENAMED';
const WORKOUT_SESSION_SETTLED = 'WORKOUT_SESSION_SETTLED';

export const workoutSessionStarted = (session: WorkoutSession) =>
  ({ type: WORKOUT_SESSION_STARTED, payload: { ...session, since: Date.now() } }) as const;
/** She goes on with a workout that this device did not know to be running. */
export const workoutSessionFound = (session: WorkoutSession, isOpenOnServer: boolean) =>
  ({
    type: WORKOUT_SESSION_FOUND,
    payload: { session: { ...session, since: Date.now() }, isOpenOnServer },
  }) as const;
export const workoutSessionEnded = () => ({ type: WORKOUT_SESSION_ENDED }) as const;
/** An upload opens another session on the server, or closes the one that was open. */
export const workoutSessionMoved = () => ({ type: WORKOUT_SESSION_MOVED }) as const;
/** The server has opened a session under another id than the one that it was given here. */
export const workoutSessionRenamed = (sessionId: string, idOnServer: string) =>
  ({ type: WORKOUT_SESSION_RENAMED, payload: { sessionId, idOnServer } }) as const;
/** The server holds this session open now, or none. */
export const workoutSessionSettled = (session: WorkoutSession | null) =>
  ({ type: WORKOUT_SESSION_SETTLED, payload: { sessionId: session?.sessionId } }) as const;

type State = { offlineData: { workoutSession: WorkoutSessions } };

/** What the server calls a session. */
export const idOnServer = ({ offlineData }: State, id: string) =>
  offlineData.workoutSession.renamed?.find(({ sessionId }) => sessionId === id)?.idOnServer ?? id;

/** What a session of the server is called here: her logs of it wait under that id. */
export const idOnDevice = ({ offlineData }: State, id: string) =>
  offlineData.workoutSession.renamed?.find((one) => one.idOnServer === id)?.sessionId ?? id;

const initialState: WorkoutSessions = { running: null, isSettled: true };

/** The server keeps one open session for each member. This is what it should be. */
export const workoutSessionReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      WORKOUT_SESSION_STARTED,
      (sessions, { payload }: ReturnType<typeof workoutSessionStarted>) => {
        sessions.running = payload;
        sessions.isSettled = false;
      },
    )
    .addCase(
      WORKOUT_SESSION_FOUND,
      (sessions, { payload }: ReturnType<typeof workoutSessionFound>) => {
        sessions.running = payload.session;
        sessions.isSettled = payload.isOpenOnServer;
      },
    )
    .addCase(WORKOUT_SESSION_MOVED, (sessions) => {
      sessions.isSettled = false;
    })
    .addCase(
      WORKOUT_SESSION_RENAMED,
      (sessions, { payload }: ReturnType<typeof workoutSessionRenamed>) => {
        const others = (sessions.renamed ?? []).filter(
          ({ sessionId }) => sessionId !== payload.sessionId,
        );
        sessions.renamed = [...others, payload].slice(-REMEMBERED);
      },
    )
    .addCase(
      WORKOUT_SESSION_SETTLED,
      (sessions, { payload }: ReturnType<typeof workoutSessionSettled>) => {
        // She may have begun or ended a workout in the meantime.
        sessions.isSettled = sessions.running?.sessionId === payload.sessionId;
      },
    )
    .addCase(
      COMPLETE_SESSION,
      (sessions, { payload }: ReturnType<typeof completeOfflineSession>) =>
        sessions.running?.workoutId === payload.workoutId ? ended(sessions) : sessions,
    );
  for (const end of [
    WORKOUT_SESSION_ENDED,
    CLEAR_WORKOUT_IN_PROGRESS,
    CLEAR_ACTIVE_LIVE_WORKOUT,
    CLEAR_VIDEO_WORKOUT,
  ]) {
    builder.addCase(end, ended);
  }
});

// In a browser the cases above are read at once, before a constant down here.
function ended(sessions: WorkoutSessions): WorkoutSessions {
  return sessions.running ? { ...sessions, running: null, isSettled: false } : sessions;
}

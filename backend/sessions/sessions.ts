import { randomUUID } from 'node:crypto';
import { HTTPException } from 'hono/http-exception';
import { timeNow } from '../clock';

export type LoggedSet = {
  weight: number;
  reps: number;
  unit: 'KG' | 'LBS';
  /** In seconds; no request brings it, only the first data has it. */
  time?: number;
};

/** What a member noted of one exercise in one session. */
export type LoggedExercise = {
  /** As "exercise::101". */
  exerciseId: string;
  name: string;
  /** Which time it comes in the workout, from 0. */
  index: number;
  notes: string | null;
  sets: LoggedSet[];
  loggedAt: string;
};

export type Session = {
  sessionId: string;
  member: number;
  /** As "workout::2001". */
  workoutId: string;
  workoutName: string;
  /** How far she is, as the player keeps it. */
  sessionData: string | null;
  /** A member has one open session at most. */
  isOpen: boolean;
  exercises: LoggedExercise[];
};

export const openSession = (sessions: Session[], member: number) =>
  sessions.find((session) => session.member === member && session.isOpen);

/** Tells whether there was one to close. */
export function closeSession(sessions: Session[], member: number) {
  const open = openSession(sessions, member);
  if (open) open.isOpen = false;
  return open !== undefined;
}

type Start = { workoutId: string; workoutName: string; sessionId?: string | null };

/** Opens a session in place of the one that was open. A known id continues that session. */
export function startSession(sessions: Session[], member: number, wished: Start) {
  closeSession(sessions, member);
  // A server writes the same moment in its own way, and from then on knows the session by that.
  const sessionId = wished.sessionId?.replace(/Z$/, '+00:00') || randomUUID();
  const known = sessions.find((one) => one.member === member && one.sessionId === sessionId);
  if (known) return Object.assign(known, { isOpen: true });

  const session: Session = {
    sessionId,
    member,
    workoutId: wished.workoutId,
    workoutName: wished.workoutName,
    sessionData: null,
    isOpen: true,
    exercises: [],
  };
  sessions.push(session);
  return session;
}

export type Log = {
  sessionId: string;
  exerciseId: string;
  exerciseName: string;
  exerciseIndex?: number | null;
  sets?: LoggedSet[] | null;
  notes?: string | null;
};

/** Notes down an exercise. What is left out stays as it was. Sessions that have ended take late news too. */
export function logExercise(sessions: Session[], member: number, log: Log) {
  const session = sessions.find((one) => one.member === member && one.sessionId === log.sessionId);
  if (!session) throw new HTTPException(404, { message: 'There is no such session.' });

  const index = log.exerciseIndex ?? 0;
  let logged = session.exercises.find(
    ({ exerciseId, ...one }) => exerciseId === log.exerciseId && one.index === index,
  );
  if (!logged) {
    logged = { exerciseId: log.exerciseId, name: '', index, notes: null, sets: [], loggedAt: '' };
    session.exercises.push(logged);
  }
  logged.name = log.exerciseName;
  logged.notes = log.notes ?? logged.notes;
  logged.sets = log.sets ?? logged.sets;
  logged.loggedAt = new Date(timeNow()).toISOString();
  return shownExercise(session, logged);
}

const KILOS = { KG: 1, LBS: 0.4536 };
const strength = ({ weight, unit, reps }: LoggedSet) => weight * KILOS[unit] * 1000 + reps;

/** An exercise of a session as the API shows it, with an id of its own. */
export const shownExercise = (session: Session, logged: LoggedExercise) => ({
  ...logged,
  id: [session.sessionId, logged.exerciseId, logged.index].join('::'),
  sessionId: session.sessionId,
  workout: { id: session.workoutId, name: session.workoutName },
});

/** All that a member noted of an exercise, newest first. The heaviest set of all is her best. */
export function historyOf(sessions: Session[], member: number, exerciseId: string) {
  const all = sessions
    .filter((session) => session.member === member)
    .flatMap((session) => session.exercises.map((logged) => shownExercise(session, logged)))
    .filter((logged) => logged.exerciseId === exerciseId)
    .sort((one, other) => other.loggedAt.localeCompare(one.loggedAt));

  const sets = all.flatMap((logged) => logged.sets).filter(({ weight }) => weight > 0);
  const best = Math.max(...sets.map(strength));
  // When she reached it more than once, the first time counts.
  const personalBest = sets.findLast((set) => strength(set) === best);
  return all.map((logged) => ({
    ...logged,
    sets: logged.sets.map((set) => ({ ...set, personalBest: set === personalBest })),
  }));
}

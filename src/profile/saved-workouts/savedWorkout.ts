import { addHours } from 'date-fns/addHours';
import { toDate } from '@/helpers/dates';
import type { SavedWorkoutSession } from '@/store/offlineData/savedSessions';

export type SavedWorkout = SavedWorkoutSession & {
  /** A workout may stand there more than once: its completion keeps a place of its own. */
  key: string;
};

export const savedWorkouts = (sessions: Record<string, SavedWorkoutSession | undefined>) =>
  Object.entries(sessions).flatMap(([key, session]) => (session ? [{ ...session, key }] : []));

/** Until when it can be used; undefined for one that is only waiting to be sent. */
export const expiryOf = ({ downloadTime, ttl }: SavedWorkoutSession) =>
  downloadTime && ttl ? addHours(toDate(downloadTime), ttl.hours) : undefined;

export const hasExpired = (session: SavedWorkoutSession, now: number) =>
  (expiryOf(session)?.getTime() ?? now) < now;

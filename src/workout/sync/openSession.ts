import {
  idOnServer,
  type WorkoutSession,
  workoutSessionRenamed,
} from '@/store/offlineData/workoutSession';
import { createWeightTrackerSession } from '../api/weightTracker';
import type { Turn } from './inTurn';

/** Old logs have no session. */
type Session = Omit<WorkoutSession, 'sessionId'> & { sessionId?: string };

/** Lets the server open a session, or open it again. Gives its id there; null when that fails. */
export async function openSession(
  { dispatch, getState }: Turn,
  { sessionId, ...session }: Session,
) {
  const known = sessionId && idOnServer(getState(), sessionId);
  const opened = await createWeightTrackerSession({ ...session, sessionId: known });
  if (sessionId && opened && opened !== known) dispatch(workoutSessionRenamed(sessionId, opened));
  return opened;
}

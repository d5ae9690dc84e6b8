import { workoutSessionSettled } from '@/store/offlineData/workoutSession';
import { quitWeightTrackerSession } from '../api/weightTracker';
import type { Turn } from './inTurn';
import { openSession } from './openSession';

/** Lets the server hold open what runs here: the session of that workout, or none. Tells whether it does. */
export async function settleSession(turn: Turn) {
  const { dispatch, getState, checkMember } = turn;
  const { general, offlineData } = getState();
  const { running, isSettled } = offlineData.workoutSession;
  if (isSettled) return true;
  if (general.isConnected === false) return false;
  checkMember();
  const answer = running ? await openSession(turn, running) : await quitWeightTrackerSession();
  if (answer === null) return false;
  dispatch(workoutSessionSettled(running));
  return true;
}

import { workoutSessionEnded, workoutSessionSettled } from '@/store/offlineData/workoutSession';
import { getInProgressWorkout } from '../api/weightTracker';
import type { Turn } from './inTurn';
import { settleSession } from './settleSession';

/** The session that the server holds open. When it has none, she has ended what runs here on another device. */
export async function findOpenSession(turn: Turn) {
  if (!(await settleSession(turn))) return undefined;
  const running = () => turn.getState().offlineData.workoutSession.running;
  const known = running();
  const found = await getInProgressWorkout();
  // She may have begun another one in the meantime.
  if (running() !== known) return undefined;
  if (found === undefined) {
    turn.dispatch(workoutSessionEnded());
    turn.dispatch(workoutSessionSettled(null));
  }
  return found;
}

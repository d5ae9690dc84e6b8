import {
  idOnDevice,
  workoutSessionEnded,
  workoutSessionFound,
  workoutSessionSettled,
} from '@/store/offlineData/workoutSession';
import { getInProgressWorkout } from '../api/weightTracker';
import type { Turn } from './inTurn';
import { settleSession } from './settleSession';

/**
 * The session that the server holds open. When it has none, or that of another workout, she has ended what runs here on
 * another device.
 */
export async function findOpenSession(turn: Turn) {
  const running = () => turn.getState().offlineData.workoutSession.running;
  const known = running();
  if (!(await settleSession(turn))) return undefined;
  const found = await getInProgressWorkout();
  // She may have begun another one in the meantime.
  if (running() !== known) return undefined;
  if (found === undefined) {
    turn.dispatch(workoutSessionEnded());
    turn.dispatch(workoutSessionSettled(null));
  } else if (found && known && idOnDevice(turn.getState(), found.sessionId) !== known.sessionId) {
    const { sessionId, workoutName } = found;
    const workoutId = Number(found.workoutId.replace('workout::', ''));
    turn.dispatch(workoutSessionFound({ sessionId, workoutId, workoutName }, true));
  }
  return found;
}

import { ONE_HOUR, ONE_MINUTE } from '@/constants/time';
import { appState } from '@/services/appState';
import { unsentCompletions } from '@/store/offlineData/savedSessions';
import type { AppDispatch, RootState } from '@/store/store';
import { sendAll, waitingWorkouts } from './sendAll';

/** Sends all that was trained and did not reach the server. */
export const checkCompletedWorkoutsOffline =
  (onDone?: () => void) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const isUnsent = () => unsentCompletions(getState().offlineData.savedSessions).length > 0;
    const wasUnsent = isUnsent();
    await dispatch(sendWaiting(ONE_MINUTE));
    if (wasUnsent && !isUnsent()) onDone?.();
  };

/** The same, for callers that care for sets and notes. */
export const syncOfflineNotesAndSets = () => checkCompletedWorkoutsOffline();

let sending: Promise<void> | undefined;

const sendWaiting = (pause: number) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const { general, offlineData } = getState();
  const isWaiting = () => waitingWorkouts(getState()).size > 0;
  const hasWork = isWaiting() || !offlineData.workoutSession.isSettled;
  if (!hasWork || general.isConnected === false) return;

  sending ??= sendAll({ dispatch, getState }).finally(() => {
    sending = undefined;
  });
  await sending;
  if (isWaiting()) sendAgainLater(pause);
};

let timer: ReturnType<typeof setTimeout>;

/** After a failure. What the server still does not take is tried less and less often. */
export function sendAgainLater(pause = ONE_MINUTE) {
  clearTimeout(timer);
  const sendAgain = () => appState().dispatch(sendWaiting(Math.min(2 * pause, ONE_HOUR)));
  timer = setTimeout(sendAgain, pause);
}

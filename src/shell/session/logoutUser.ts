import { NavigationScreens } from '@/constants/routes';
import { appState } from '@/services/appState';
import { logout } from '@/services/session/logout';
import { NavigationService } from '../navigation/NavigationService';
import { endPushMessages } from './loadMemberData';
import { replayOfflineWork } from './replayOfflineWork';

const toLanding = {
  reset: (_route: string, params: { timestamp: string }) =>
    NavigationService.resetToRoute(NavigationScreens.LANDING, params),
};

/** In milliseconds. */
const LONGEST_WAIT = 10_000;

/** Ends the session. It always leads to the landing screen. */
export async function logoutUser(isManual = false) {
  // Logging out clears the device. What she trained without a connection goes to the server first.
  if (isManual) await atMost(LONGEST_WAIT, replayOfflineWork());
  endPushMessages();
  await appState().dispatch(logout(toLanding, isManual));
}

/** Waits for the end of the work, however it ends, but not for ever. */
const atMost = (limit: number, work: Promise<unknown>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, limit);
    const stop = () => {
      clearTimeout(timer);
      resolve();
    };
    work.then(stop, stop);
  });

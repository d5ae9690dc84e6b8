import { NavigationScreens } from '@/constants/routes';
import { within } from '@/helpers/within';
import { api, fitnessApi } from '@/services/api/clients';
import { onSessionEnd } from '@/services/api/sessionEnd';
import { appState } from '@/services/appState';
import { deactivateUserFcmToken } from '@/services/push/deviceRegistration';
import { endPushMessages } from '@/services/push/pushMessages';
import { logout } from '@/services/session/logout';
import { NavigationService } from '../navigation/NavigationService';
import { replayOfflineWork } from './replayOfflineWork';

const toLanding = {
  reset: (_route: string, params: { timestamp: string }) =>
    NavigationService.resetToRoute(NavigationScreens.LANDING, params),
};

/** In milliseconds. */
const LONGEST_WAIT = 5000;

/** Ends the session. It always leads to the landing screen. */
export async function logoutUser(isManual = false) {
  // She is leaving; a session that the server ends now is no news.
  onSessionEnd();
  if (isManual) {
    // The server can be told only as long as she is signed in, and what it answers later would count as a failure.
    const news = [replayOfflineWork(), deactivateUserFcmToken()];
    const changes = [api, fitnessApi].map((client) => client.settleChanges());
    await within(LONGEST_WAIT, Promise.all([...news, ...changes]));
  }
  endPushMessages();
  await appState().dispatch(logout(toLanding, isManual));
}

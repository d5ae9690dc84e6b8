import { NavigationScreens } from '@/constants/routes';
import { appState } from '@/services/appState';
import { logout } from '@/services/session/logout';
import { NavigationService } from '../navigation/NavigationService';

const toLanding = {
  reset: (_route: string, params: { timestamp: string }) =>
    NavigationService.resetToRoute(NavigationScreens.LANDING, params),
};

/** Ends the session. It always leads to the landing screen. */
export const logoutUser = (isManual = false) => appState().dispatch(logout(toLanding, isManual));

import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { links } from '@/platform/links';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { api, fitnessApi } from '@/services/api/clients';
import { tokenStore } from '@/services/api/tokenStore';
import { SESSION_TOKEN_KEYS } from '@/services/api/tokens';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { LOGOUT, LOGOUT_IN_PROGRESS } from '@/store/actionTypes';
import type { AppDispatch } from '@/store/store';
import { getLoginCredentials } from './getLoginCredentials';

type Navigator = { reset: (route: string, params: { timestamp: string }) => void };

/**
 * Signs the member out and leads to the landing screen, whatever fails on the way. Her data in the
 * store is cleared only when the server has accepted.
 */
export const logout =
  (navigator: Navigator, isManual = false) =>
  async (dispatch: AppDispatch) => {
    try {
      dispatch({ type: LOGOUT_IN_PROGRESS });
      const { idToken } = await getLoginCredentials();
      await tokenStore.endSession(SESSION_TOKEN_KEYS);
      fitnessApi.setUserId(undefined);
      Analytics.track(analyticsEvent.LOGOUT, { 'Is manual logout': isManual });

      const [error, response] = await api.fetch('/rest-auth/logout/', {
        method: 'post',
        headers: idToken ? { Authorization: idToken } : {},
      });
      TrackingServices.Mparticle.logoutUser();
      if (response) {
        Analytics.flush();
        // Who signs up next on this phone is somebody else.
        Analytics.reset();
        links.logout();
        dispatch({ type: LOGOUT });
      } else {
        Analytics.trackError('Logout Error', error);
      }
    } catch {
      alert(Errors.ERROR, Errors.GENERIC);
    } finally {
      navigator.reset(NavigationScreens.LANDING, { timestamp: new Date().toISOString() });
    }
  };

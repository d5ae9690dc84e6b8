import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { within } from '@/helpers/within';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { api, fitnessApi } from '@/services/api/clients';
import { tokenStore } from '@/services/api/tokenStore';
import { SESSION_TOKEN_KEYS } from '@/services/api/tokens';
import { LOGOUT, LOGOUT_IN_PROGRESS } from '@/store/actionTypes';
import type { AppDispatch } from '@/store/store';
import { leaveOutsideServices } from './belongings';
import { getLoginCredentials } from './getLoginCredentials';

type Navigator = { reset: (route: string, params: { timestamp: string }) => void };

/** In milliseconds. */
const LONGEST_WAIT = 5000;

/**
 * Signs the member out and leads to the landing screen, whatever fails on the way. Her data in the
 * store is cleared only when the server has accepted.
 */
export const logout =
  (navigator: Navigator, isManual = false) =>
  async (dispatch: AppDispatch) => {
    dispatch({ type: LOGOUT_IN_PROGRESS });
    Analytics.track(analyticsEvent.LOGOUT, { 'Is manual logout': isManual });

    const { idToken } = await getLoginCredentials();
    const request = idToken && api.fetch('/rest-auth/logout/', { method: 'post' });
    const [error, response] = (request && (await within(LONGEST_WAIT, request))) || [];
    leaveOutsideServices();
    // First of all, or the screens that she leaves would load anew what the store loses.
    navigator.reset(NavigationScreens.LANDING, { timestamp: new Date().toISOString() });
    if (response) dispatch({ type: LOGOUT });
    else if (request) Analytics.trackError('Logout Error', error);

    fitnessApi.setMember(undefined);
    try {
      // They go last: until then the app can be closed, and she is still signed in.
      await tokenStore.endSession(SESSION_TOKEN_KEYS);
    } catch {
      alert(Errors.ERROR, Errors.GENERIC);
    }
  };

import { settings } from '@/constants/settings';
import { handleEventTrackingOnApiResponse } from '@/services/analytics/serverTracking';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { ApiClient, type ClientServices } from './ApiClient';
import { FitnessApiClient } from './FitnessApiClient';
import { joined } from './joined';
import { failedRenewal, type Renewal } from './renewal';
import { endRefusedSession } from './sessionEnd';
import { tokenStore } from './tokenStore';
import {
  type AuthenticationResult,
  COGNITO_REFRESH_TOKEN_KEY,
  COGNITO_TOKEN_KEY,
  getStoredCredential,
  USERNAME,
} from './tokens';

const services: ClientServices = {
  // Both clients use the same identity tokens, so they share the renewal too.
  renewIdentity: joined(renewIdentity),
  endSession: endRefusedSession,
  currentRoute: () => TrackingServices.Mparticle.currentRouteName,
  trackEvents: handleEventTrackingOnApiResponse,
};

/** The REST API. */
export const api = new ApiClient(settings.API_URL, services);
/** The fitness API. */
export const fitnessApi = new FitnessApiClient(settings.FITNESS_API_URL, services);

async function renewIdentity(): Promise<Renewal> {
  const { session } = tokenStore;
  const refreshToken = await tokenStore.getItem(COGNITO_REFRESH_TOKEN_KEY);
  const username = await tokenStore.getItem(USERNAME);
  const credential = await getStoredCredential();
  if (!refreshToken || !username || !credential) return 'refused';

  const [error, response] = await fitnessApi.fetch<{
    authenticationResult?: Partial<AuthenticationResult>;
  } | null>('/api/v1/refresh-token', {
    method: 'post',
    anonymous: true,
    headers: { Authorization: `Bearer ${credential}` },
    payload: { refreshToken, username },
  });
  const renewed = response?.data?.authenticationResult;
  if (!renewed?.idToken) return failedRenewal(error);
  await tokenStore.setItems(
    {
      // The service may leave the refresh token as it is.
      [COGNITO_REFRESH_TOKEN_KEY]: renewed.refreshToken ?? refreshToken,
      [COGNITO_TOKEN_KEY]: renewed.idToken,
    },
    session,
  );
  return { authorization: `Bearer ${renewed.idToken}` };
}

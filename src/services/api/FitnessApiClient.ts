import { Analytics } from '@/services/analytics/Analytics';
import { ApiClient } from './ApiClient';
import { isTokenExpired } from './isTokenExpired';
import { joined } from './joined';
import type { ApiRequest, ApiResult } from './sendRequest';
import { tokenStore } from './tokenStore';
import {
  COGNITO_REFRESH_TOKEN_KEY,
  COGNITO_TOKEN_KEY,
  getCognitoToken,
  getStoredCredential,
  JWT_REFRESH_TOKEN_KEY,
  JWT_TOKEN_KEY,
  sanitize,
} from './tokens';

type JwtPair = { authToken: string; refreshToken: string };
type Member = { id: number; email: string };

/**
 * The client of the fitness API. It takes identity tokens only: for a member who registered on the
 * web it swaps her token for a pair of its own, and renews that pair.
 */
export class FitnessApiClient extends ApiClient {
  protected override tokenKeys = [
    COGNITO_TOKEN_KEY,
    COGNITO_REFRESH_TOKEN_KEY,
    JWT_TOKEN_KEY,
    JWT_REFRESH_TOKEN_KEY,
  ];

  /** Names the member in every call from now on; undefined names nobody. */
  setUserId(id: number | undefined) {
    if (id === undefined) delete this.headers['X-User-ID'];
    else this.headers['X-User-ID'] = String(id);
  }

  override async readToken() {
    const token = (await getCognitoToken()) ?? (await this.getJwt());
    return token ? `Bearer ${token}` : undefined;
  }

  /** Obtains the pair for a member who registered on the web, unless she has one. */
  async createSwapToken(legacyToken: string, { id, email }: Member) {
    try {
      if ((await tokenStore.getItem(JWT_TOKEN_KEY)) ?? (await getCognitoToken())) return;
      const [, response] = await this.fetch<JwtPair | null>('/token-swap', {
        method: 'post',
        headers: { Authorization: `Token ${sanitize(legacyToken)}` },
        payload: { userInfo: { email, uid: String(id) } },
      });
      if (!response?.data) throw new Error('No JWT token received');
      await savePair(response.data);
    } catch (error) {
      Analytics.trackError('CREATE_SWAPTOKEN_FAILURE', error);
    }
  }

  protected override async mend(
    request: ApiRequest,
    session: number,
    isRepeated: boolean,
  ): Promise<ApiResult | undefined> {
    const mended =
      (await super.mend(request, session, isRepeated)) ??
      // One more try: a renewal may have failed for a reason that has passed.
      (await super.mend(request, session, isRepeated));
    if (mended) return mended;
    return (await this.renewPair()) ? [null, null] : undefined;
  }

  private async getJwt() {
    try {
      const token = await tokenStore.getItem(JWT_TOKEN_KEY);
      const refreshToken = await tokenStore.getItem(JWT_REFRESH_TOKEN_KEY);
      if (!token || !refreshToken) return null;
      if (!isTokenExpired(token)) return token;
      if (isTokenExpired(refreshToken)) {
        tokenStore.dropItems([JWT_TOKEN_KEY, JWT_REFRESH_TOKEN_KEY]);
        return null;
      }
      const renewed = await this.renewPair();
      if (!renewed) Analytics.trackError('ERROR_WHILE_GETTING_EXTENDED_TOKEN');
      return renewed;
    } catch (error) {
      Analytics.trackError('ERROR_WHILE_EXTENDING_TOKEN', error);
      return null;
    }
  }

  /** Stores a new pair and gives its token; null when there is none to be had. */
  private readonly renewPair = joined(async () => {
    const { session } = tokenStore;
    const refreshToken = await tokenStore.getItem(JWT_REFRESH_TOKEN_KEY);
    const credential = refreshToken && (await getStoredCredential());
    if (!credential) return null;

    const [, response] = await this.fetch<JwtPair | null>('/refresh-token', {
      method: 'post',
      anonymous: true,
      headers: { Authorization: `Token ${credential}` },
      payload: { refreshToken },
    });
    if (!response?.data || session !== tokenStore.session) return null;
    return savePair(response.data);
  });
}

async function savePair({ authToken, refreshToken }: JwtPair) {
  const token = sanitize(authToken) ?? '';
  await tokenStore.setItem(JWT_TOKEN_KEY, token);
  await tokenStore.setItem(JWT_REFRESH_TOKEN_KEY, refreshToken);
  return token;
}

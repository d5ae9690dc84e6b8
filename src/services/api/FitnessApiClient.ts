import { Analytics } from '@/services/analytics/Analytics';
import { ApiClient } from './ApiClient';
import { isTokenExpired } from './isTokenExpired';
import { joined } from './joined';
import { failedRenewal, type Renewal } from './renewal';
import { tokenStore } from './tokenStore';
import {
  getAuthToken,
  getCognitoToken,
  JWT_REFRESH_TOKEN_KEY,
  JWT_TOKEN_KEY,
  sanitize,
} from './tokens';

type JwtPair = { authToken: string; refreshToken?: string | null };
type Member = { id: number; email: string };

/**
 * The client of the fitness API. It takes identity tokens only: for a member who registered on the
 * web it swaps her token for a pair of its own, and renews that pair.
 */
export class FitnessApiClient extends ApiClient {
  private member: Member | undefined;

  /** Names the member in every call from now on; undefined names nobody. */
  setMember(member: Member | undefined) {
    this.member = member;
    if (member) this.headers['X-User-ID'] = String(member.id);
    else delete this.headers['X-User-ID'];
  }

  override async readToken() {
    const identityToken = await getCognitoToken();
    if (identityToken) return `Bearer ${identityToken}`;
    const jwt = await tokenStore.getItem(JWT_TOKEN_KEY);
    if (jwt && !isTokenExpired(jwt)) return `Bearer ${jwt}`;
    // A visitor has none, a damaged one is as good as none, and before her session it asks for nobody.
    if (!this.member || !(await getAuthToken().catch(() => null))) return undefined;

    const renewal = await this.renewPair();
    if (typeof renewal === 'object') return renewal.authorization;
    Analytics.trackError('ERROR_WHILE_GETTING_EXTENDED_TOKEN');
    if (renewal === 'unanswered') throw new Error('The fitness API gives no token');
    return undefined;
  }

  /** Obtains the pair for a member who registered on the web, unless she has one. */
  async createSwapToken(legacyToken: string, member: Member) {
    const { session } = tokenStore;
    this.setMember(member);
    try {
      if ((await tokenStore.getItem(JWT_TOKEN_KEY)) ?? (await getCognitoToken())) return;
      const answer = await this.swapToken(sanitize(legacyToken), member, session);
      if (typeof answer !== 'object') throw new Error('No JWT token received');
    } catch (error) {
      Analytics.trackError('CREATE_SWAPTOKEN_FAILURE', error);
    }
  }

  protected override async renew() {
    return (await getCognitoToken()) ? super.renew() : this.renewPair();
  }

  /** Her token from the web brings a new pair when the refresh token no longer does. */
  private readonly renewPair = joined(async (): Promise<Renewal> => {
    const { session } = tokenStore;
    const { member } = this;
    const credential = await getAuthToken();
    const refreshToken = await tokenStore.getItem(JWT_REFRESH_TOKEN_KEY);
    const renewal =
      refreshToken && !isTokenExpired(refreshToken)
        ? await this.askForPair('/refresh-token', credential, { refreshToken }, session)
        : 'refused';
    if (renewal !== 'refused') return renewal;
    return member ? this.swapToken(credential, member, session) : 'unanswered';
  });

  private swapToken(legacyToken: string | null, { id, email }: Member, session: number) {
    const payload = { userInfo: { email, uid: String(id) } };
    return this.askForPair('/token-swap', legacyToken, payload, session);
  }

  private async askForPair(
    path: string,
    credential: string | null,
    payload: object,
    session: number,
  ): Promise<Renewal> {
    const [error, response] = await this.fetch<JwtPair | null>(path, {
      method: 'post',
      anonymous: true,
      headers: { Authorization: `Token ${credential}` },
      payload,
    });
    const token = sanitize(response?.data?.authToken ?? '');
    if (!token || !response?.data) return failedRenewal(error);
    const { refreshToken } = response.data;
    // The service may leave the refresh token as it is.
    const renewed = refreshToken && { [JWT_REFRESH_TOKEN_KEY]: refreshToken };
    await tokenStore.setItems({ [JWT_TOKEN_KEY]: token, ...renewed }, session);
    return { authorization: `Bearer ${token}` };
  }
}

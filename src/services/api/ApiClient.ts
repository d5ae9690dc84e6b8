import { HTTP_STATUS_CODE_UNAUTHORIZED } from '@/constants/contentModel/httpStatus';
import { ONE_MINUTE } from '@/constants/time';
import { deviceInfo } from '@/platform/deviceInfo';
import type { Renewal } from './renewal';
import { isOwnServer, resolveAddress } from './resolveAddress';
import {
  type ApiRequest,
  type ApiResponse,
  type ApiResult,
  isSuccess,
  type Method,
  sendRequest,
} from './sendRequest';
import { tokenStore } from './tokenStore';
import { getAuthToken, getCognitoToken } from './tokens';

export type { ApiFailure, ApiResponse, ApiResult } from './sendRequest';

export type FetchOptions = {
  method?: Method;
  /** Sent as JSON, or as parameters of the address with get and delete. */
  payload?: object;
  headers?: Record<string, string>;
  /** In milliseconds. */
  timeout?: number;
  /** Sends no token of the member. */
  anonymous?: boolean;
};

/** What a client leaves to others; it is handed over when the client is made. */
export type ClientServices = {
  /** Stores the new identity token too. */
  renewIdentity: () => Promise<Renewal>;
  /** The server takes none of the member's credentials any more. */
  endSession: () => void;
  /** The route the member came from. */
  currentRoute: () => string | undefined;
  /** Records what the server asks for along with an answer. */
  trackEvents: (response: ApiResponse) => void;
};

/** Sees each answer before the caller does; what it returns is what the caller gets. */
type Interceptor = (response: ApiResponse) => ApiResponse;

/** Calls one of the back ends. A call never throws: it gives `[error, response]`. */
export class ApiClient {
  protected headers: Record<string, string> = {
    Accept: 'application/json; text/plain; charset=utf-8',
    'Accept-Language': 'en-gb',
    'Content-Type': 'application/json',
  };
  private readonly interceptors: Interceptor[] = [];
  private readonly changes = new Set<Promise<unknown>>();

  constructor(
    private readonly baseURL: string,
    private readonly services: ClientServices,
  ) {}

  /** The path may also be a whole address, as lists give it for their next page. */
  fetch<Data>(path: string, options: FetchOptions = {}): Promise<ApiResult<Data>> {
    const call = this.call<Data>(path, options);
    if ((options.method ?? 'get') !== 'get') {
      this.changes.add(call);
      call.then(() => this.changes.delete(call));
    }
    return call;
  }

  /** Waits until the server has answered all that she has changed. */
  async settleChanges() {
    while (this.changes.size > 0) await Promise.all(this.changes);
  }

  private async call<Data>(path: string, options: FetchOptions): Promise<ApiResult<Data>> {
    const { method = 'get', payload, headers, timeout = ONE_MINUTE, anonymous = false } = options;
    const { session } = tokenStore;
    try {
      const url = resolveAddress(this.baseURL, path);
      const request: ApiRequest = {
        url,
        method,
        headers: { ...this.headers, ...headers },
        payload,
        timeout,
        meta: { trackingData: { route: this.services.currentRoute() } },
      };
      const isOwn = isOwnServer(this.baseURL, url);
      if (!isOwn) delete request.headers.Authorization;
      // A credential that the caller brings says nothing about the session.
      const isInSession = isOwn && !anonymous && !request.headers.Authorization;
      const authorization = isInSession && (await this.readToken());
      const result = authorization
        ? await this.sendInSession(request, authorization, session)
        : await this.send(request);
      return result as ApiResult<Data>;
    } catch (error) {
      return [error as Error, null];
    }
  }

  initializeInterceptor(interceptor: Interceptor) {
    this.interceptors.push(interceptor);
  }

  updateApiClientDeviceInfo() {
    Object.assign(this.headers, {
      'X-Device-Type': deviceInfo.model,
      'X-Consumer': deviceInfo.kind,
      'X-App-Version': deviceInfo.appVersion,
      'X-Timezone-Offset': String(new Date().getTimezoneOffset()),
    });
  }

  /** The value of "Authorization" for the member who is signed in. */
  async readToken(): Promise<string | undefined> {
    const identityToken = await getCognitoToken();
    if (identityToken) return `Bearer ${identityToken}`;
    const legacyToken = await getAuthToken();
    return legacyToken ? `Token ${legacyToken}` : undefined;
  }

  /** Asks for a credential in place of the one that was refused. */
  protected renew(): Promise<Renewal> {
    return this.services.renewIdentity();
  }

  /** Sends a request once more when its credential was refused and there is a new one. */
  private async sendInSession(
    request: ApiRequest,
    authorization: string,
    session: number,
  ): Promise<ApiResult> {
    const sendWith = (Authorization: string) =>
      this.send({ ...request, headers: { ...request.headers, Authorization } }, session);
    // What a member who has left is refused says nothing about the next one's session.
    const isRefused = ([error]: ApiResult) =>
      error?.status === HTTP_STATUS_CODE_UNAUTHORIZED && session === tokenStore.session;

    const first = await sendWith(authorization);
    if (!isRefused(first)) return first;

    // Another call may have renewed it in the meantime.
    const stored = await this.readToken();
    const renewal =
      stored && stored !== authorization ? { authorization: stored } : await this.renew();
    if (!isRefused(first)) return first;
    if (renewal === 'unanswered') throw new Error('The session could not be renewed');

    const last = renewal === 'refused' ? first : await sendWith(renewal.authorization);
    if (isRefused(last)) this.services.endSession();
    return last;
  }

  /** What comes for a member who has left is no success for the next one. */
  private async send(request: ApiRequest, session?: number): Promise<ApiResult> {
    const response = await sendRequest(request);
    if (!isSuccess(response)) return [response, null];
    if (session !== undefined && session !== tokenStore.session) {
      throw new Error('The member has signed out');
    }
    return [null, this.receive(response)];
  }

  private receive(response: ApiResponse) {
    this.services.trackEvents(response);
    if (response.data) delete (response.data as { event_tracking?: unknown }).event_tracking;
    return this.interceptors.reduce((answer, intercept) => intercept(answer), response);
  }
}

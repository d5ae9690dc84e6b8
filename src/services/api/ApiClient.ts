import { HTTP_STATUS_CODE_UNAUTHORIZED } from '@/constants/contentModel/httpStatus';
import { ONE_MINUTE } from '@/constants/time';
import { deviceInfo } from '@/platform/deviceInfo';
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
import {
  AUTH_TOKEN_KEY,
  COGNITO_REFRESH_TOKEN_KEY,
  COGNITO_TOKEN_KEY,
  getAuthToken,
  getCognitoToken,
  USERNAME,
} from './tokens';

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
  /** Stores and gives a new identity token; null when there is none to be had. */
  renewIdentity: () => Promise<string | null>;
  /** The route the member came from. */
  currentRoute: () => string | undefined;
  /** Records what the server asks for along with an answer. */
  trackEvents: (response: ApiResponse) => void;
};

/** Sees each answer before the caller does; what it returns is what the caller gets. */
type Interceptor = (response: ApiResponse) => ApiResponse;

/** Calls one of the back ends. A call never throws: it gives `[error, response]`. */
export class ApiClient {
  /** What is removed when a refused call cannot be mended. */
  protected tokenKeys = [AUTH_TOKEN_KEY, COGNITO_TOKEN_KEY, COGNITO_REFRESH_TOKEN_KEY, USERNAME];

  protected headers: Record<string, string> = {
    Accept: 'application/json; text/plain; charset=utf-8',
    'Accept-Language': 'en-gb',
    'Content-Type': 'application/json',
  };
  private readonly interceptors: Interceptor[] = [];

  constructor(
    private readonly baseURL: string,
    private readonly services: ClientServices,
  ) {}

  /** The path may also be a whole address, as lists give it for their next page. */
  async fetch<Data>(path: string, options: FetchOptions = {}): Promise<ApiResult<Data>> {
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
      if (!isOwnServer(this.baseURL, url)) {
        delete request.headers.Authorization;
      } else if (!anonymous && !request.headers.Authorization) {
        const authorization = await this.readToken();
        if (authorization) request.headers.Authorization = authorization;
      }
      return (await this.send(request, session)) as ApiResult<Data>;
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

  private async send(request: ApiRequest, session: number, isRepeated = false): Promise<ApiResult> {
    const response = await sendRequest(request);
    if (isSuccess(response)) return [null, this.receive(response)];
    if (response.status !== HTTP_STATUS_CODE_UNAUTHORIZED) return [response, null];
    // What was asked without a credential, or by a member who has left, says nothing about the tokens.
    const isOurs = () => request.headers.Authorization && session === tokenStore.session;
    const isRefresh = request.url.toLowerCase().includes('/refresh-token');
    const mended = isOurs() && !isRefresh && (await this.mend(request, session, isRepeated));
    if (mended) return mended;
    if (isOurs()) tokenStore.dropItems(this.tokenKeys);
    return [response, null];
  }

  /** Sends a refused request once more with a new identity token; undefined when there is none. */
  protected async mend(
    request: ApiRequest,
    session: number,
    isRepeated: boolean,
  ): Promise<ApiResult | undefined> {
    if (isRepeated) return undefined;
    const stored = await getCognitoToken();
    const isRenewed = stored && request.headers.Authorization !== `Bearer ${stored}`;
    const token = isRenewed ? stored : await this.services.renewIdentity();
    if (!token || session !== tokenStore.session) return undefined;

    const headers = { ...request.headers, Authorization: `Bearer ${token}` };
    return this.send({ ...request, headers }, session, true);
  }

  private receive(response: ApiResponse) {
    this.services.trackEvents(response);
    if (response.data) delete (response.data as { event_tracking?: unknown }).event_tracking;
    return this.interceptors.reduce((answer, intercept) => intercept(answer), response);
  }
}

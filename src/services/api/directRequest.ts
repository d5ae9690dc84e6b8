import { settings } from '@/constants/settings';
import { getLoginCredentials } from '@/services/session/getLoginCredentials';
import { isOwnServer, resolveAddress } from './resolveAddress';
import { type ApiResult, isSuccess, type Method, sendRequest } from './sendRequest';

type Options = {
  method?: Method;
  /** Sent as JSON or as a form; with get and delete as parameters of the address. */
  payload?: object;
};

/**
 * A request to the REST API with the stored credential and nothing else: no renewal of tokens, no
 * details of the device, no tracking. Most calls want `api`.
 */
export async function directRequest<Data>(
  path: string,
  { method = 'get', payload }: Options = {},
): Promise<ApiResult<Data>> {
  try {
    const url = apiUrl(path);
    const { idToken } = await getLoginCredentials();
    const credential = isOwnServer(settings.API_URL, url) ? authHeaders(idToken).headers : {};
    const headers = { 'Content-Type': 'application/json', ...credential };
    const response = await sendRequest({ url, method, payload, headers });
    return (isSuccess(response) ? [null, response] : [response, null]) as ApiResult<Data>;
  } catch (error) {
    return [error as Error, null];
  }
}

export const apiUrl = (path: string) => resolveAddress(settings.API_URL, path);

/** The header for a credential of `getLoginCredentials`. */
export const authHeaders = (credential: string | null) => ({
  headers: {
    Authorization: credential?.includes('Bearer')
      ? credential
      : `Token ${credential?.replace('Token ', '') ?? ''}`,
  },
});

import { type ApiResult, TimeoutError } from './sendRequest';
import { tokenStore } from './tokenStore';

/**
 * For a change that does nothing the second time. When the connection breaks off it is sent once more: the server may
 * have done it, and she would hear that it has failed.
 */
export async function insist<Data>(send: () => Promise<ApiResult<Data>>): Promise<ApiResult<Data>> {
  const { session } = tokenStore;
  const result = await send();
  const [error] = result;
  const isBrokenOff = error && !error.status && !(error instanceof TimeoutError);
  // The next member on the phone has not asked for it.
  return isBrokenOff && session === tokenStore.session ? send() : result;
}

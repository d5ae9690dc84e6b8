import type { ApiResult, FetchOptions } from './ApiClient';
import { api } from './clients';

/** Asks the REST API for a list. Any other answer is a failure: a server in trouble may send anything. */
export async function fetchList<Item>(
  path: string,
  options?: FetchOptions,
): Promise<ApiResult<Item[]>> {
  const [error, response] = await api.fetch<Item[]>(path, options);
  if (error) return [error, null];
  return Array.isArray(response.data) ? [null, response] : [new Error('No list'), null];
}

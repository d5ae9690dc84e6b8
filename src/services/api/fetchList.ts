import { present } from '@/helpers/lists';
import type { ApiResult, FetchOptions } from './ApiClient';
import { api } from './clients';

/** Gives a record as the app can show it; null for one that lacks what it is about. */
export type Check<Item> = (item: Item) => Item | null;

/**
 * Asks the REST API for a list. Null or no body is an empty one, any other answer a failure: a server in trouble may send
 * anything. What `check` finds broken is left out, so that one record costs her none of the others.
 */
export async function fetchList<Item>(
  path: string,
  { check = (item) => item, ...options }: FetchOptions & { check?: Check<Item> } = {},
): Promise<ApiResult<Item[]>> {
  const [error, response] = await api.fetch<Item[] | null>(path, options);
  if (error) return [error, null];
  const { data } = response;
  if (data !== null && !Array.isArray(data)) return [new Error('No list'), null];
  return [null, { ...response, data: present(data?.map(check)) }];
}

import { present } from '@/helpers/lists';
import type { ApiResult, FetchOptions } from './ApiClient';
import { api } from './clients';

/** A part of a long list. */
export type Page<Item> = {
  results: Item[];
  /** The whole address of the page that follows. */
  next: string | null;
  /** How many there are on all pages. */
  count?: number;
};

/** Asks the REST API for a page. Any other answer is a failure: a server in trouble may send anything. */
export async function fetchPage<Item>(
  path: string,
  options?: FetchOptions,
): Promise<ApiResult<Page<Item>>> {
  const [error, response] = await api.fetch<Page<Item> | null>(path, options);
  if (error) return [error, null];
  const { data } = response;
  if (!Array.isArray(data?.results)) return [new Error('No page'), null];
  const { results, next = null, count } = data;
  return [null, { ...response, data: { results: present(results), next, count } }];
}

/**
 * For a list in the store, which is asked for anew whenever she searches or filters: only the answer to its newest
 * request counts. An earlier one comes with `isNewest` false.
 */
export function newestPage<Item>() {
  let newest = 0;
  return async (path: string, options?: FetchOptions) => {
    newest += 1;
    const own = newest;
    const result = await fetchPage<Item>(path, options);
    return { result, isNewest: own === newest };
  };
}

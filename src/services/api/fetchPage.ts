import { present } from '@/helpers/lists';
import { withParams } from '@/helpers/requestParams';
import type { RootState } from '@/store/store';
import type { ApiResult, FetchOptions } from './ApiClient';
import { api } from './clients';
import type { Check } from './fetchList';

/** A part of a long list. */
export type Page<Item> = {
  results: Item[];
  /** The whole address of the page that follows. */
  next: string | null;
  /** Its own address. Once she has taken an item away, the list goes on from here: at `next` one would be missing. */
  address?: string;
  /** How many there are on all pages. */
  count?: number;
};

type Answer<Item> = { results?: Item[] | null; next?: string | null; count?: number | null };

/** Asks the REST API for a page. Any other answer is a failure. For what `check` finds broken, see `fetchList`. */
export async function fetchPage<Item>(
  path: string,
  { check = (item) => item, ...options }: FetchOptions & { check?: Check<Item> } = {},
): Promise<ApiResult<Page<Item>>> {
  const [error, response] = await api.fetch<Answer<Item> | null>(path, options);
  if (error) return [error, null];
  const { results, next, count } = response.data ?? {};
  if (results !== null && !Array.isArray(results)) return [new Error('No page'), null];
  const page = {
    results: present(results?.map(check)),
    next: next || null,
    address: path,
    count: count ?? undefined,
  };
  return [null, { ...response, data: page }];
}

/** Looks for an item on a page; undefined when it is not there. */
export async function findOnPage<Item>(
  path: string,
  isIt: (item: Item) => boolean,
  check?: Check<Item>,
): Promise<ApiResult<Item> | undefined> {
  const [error, response] = await fetchPage<Item>(path, { check });
  if (error) return [error, null];
  const data = response.data.results.find(isIt);
  return data && [null, { ...response, data }];
}

/**
 * For a list in the store, which is asked for anew whenever she searches or filters: only the answer to its newest
 * request counts. An earlier one comes with `isNewest` false. What she writes, likes or deletes meanwhile changes the
 * list that is `held`. The answer may lack that, so the page is asked for again, or the one that is `next` by then.
 */
export function newestPage<Item>(
  listIn: (state: RootState) => { held: unknown; next: string | null },
  check?: Check<Item>,
) {
  let newest = 0;
  return async (getState: () => RootState, path: string, params: object = {}) => {
    newest += 1;
    const own = newest;
    let address = withParams(path, { ...params });
    for (;;) {
      const before = listIn(getState());
      const result = await fetchPage<Item>(address, { check });
      const after = listIn(getState());
      const isNewest = own === newest;
      const [error] = result;
      if (error || !isNewest || after.held === before.held) return { result, isNewest };
      if (path === before.next && after.next && after.next !== path) address = after.next;
    }
  };
}

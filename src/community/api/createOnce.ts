import type { ApiResult } from '@/services/api/ApiClient';
import type { Check } from '@/services/api/fetchList';
import { fetchPage } from '@/services/api/fetchPage';
import { isRefusal } from '@/services/api/isRefusal';

/** What was sent without an answer. The server may have it. */
const unanswered = new Set<string>();

type Wanted<Item> = {
  /** Tells it from all else that she writes. */
  name: string;
  /** The address of the list at whose beginning it will stand. */
  list: string;
  isIt: (item: Item) => boolean;
  check?: Check<Item>;
};

/**
 * Creates something that shall be there once, although answers are lost: then it is looked for, and again before she
 * tries another time.
 */
export async function createOnce<Item>(
  create: () => Promise<ApiResult<Item>>,
  { name, list, isIt, check }: Wanted<Item>,
): Promise<ApiResult<Item>> {
  const find = async (): Promise<ApiResult<Item> | undefined> => {
    const [error, response] = await fetchPage<Item>(list, { check });
    if (error) return [error, null];
    const data = response.data.results.find(isIt);
    return data && [null, { ...response, data }];
  };
  const settled = (result: ApiResult<Item>) => {
    unanswered.delete(name);
    return result;
  };

  if (unanswered.has(name)) {
    const former = await find();
    if (former) return former[0] ? former : settled(former);
  }
  const result = await create();
  const [error] = result;
  if (!error || isRefusal(error)) return settled(result);
  unanswered.add(name);
  const found = await find();
  return found?.[1] ? settled(found) : result;
}

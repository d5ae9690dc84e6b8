import type { ApiResult } from '@/services/api/ApiClient';
import { createOnce } from '@/services/api/createOnce';
import { tokenStore } from '@/services/api/tokenStore';

type Written = { id: number };

/** By what she has sent: the ids of what was there before, and of what came of it. */
const known = new Map<string, Set<number>>();

/**
 * `createOnce` for a text. She may write the same another time, and what came of the first one is no answer to the
 * second: only what `isNew` is looked for. `held` are those that the app has.
 */
export async function writeOnce<Data extends Written>(
  name: string,
  create: () => Promise<ApiResult<Data>>,
  find: (isNew: (one: Written) => boolean) => Promise<ApiResult<Data> | undefined>,
  held: Written[],
) {
  const wish = `${tokenStore.session} ${name}`;
  const older = known.get(wish) ?? new Set(held.map(({ id }) => id));
  known.set(wish, older);
  const result = await createOnce(name, create, () => find(({ id }) => !older.has(id)));
  const [, response] = result;
  if (response) older.add(response.data.id);
  return result;
}

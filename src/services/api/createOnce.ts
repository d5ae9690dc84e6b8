import { isRefusal } from './isRefusal';
import { type ApiResult, TimeoutError } from './sendRequest';
import { tokenStore } from './tokenStore';

/** What was sent without an answer. The server may have it. */
const unanswered = new Set<string>();

/**
 * Creates something that shall be there once, although answers are lost: then `find` looks for it, and again before she
 * tries another time. It gives undefined when nothing is there. `name` tells it from all else that she creates.
 */
export async function createOnce<Data>(
  name: string,
  create: () => Promise<ApiResult<Data>>,
  find: () => Promise<ApiResult<Data> | undefined>,
): Promise<ApiResult<Data>> {
  // What one member has sent says nothing about the next.
  const wish = `${tokenStore.session} ${name}`;
  const former = unanswered.has(wish) ? await find() : undefined;
  if (former?.[0]) return former;

  let result = former ?? (await create());
  const [error] = result;
  if (error && !isRefusal(error)) {
    const found = error instanceof TimeoutError ? undefined : await find();
    if (!found?.[1]) {
      unanswered.add(wish);
      return result;
    }
    result = found;
  }
  unanswered.delete(wish);
  return result;
}

const newest = new Map<string, Promise<unknown>>();

/**
 * Sends what she changes of one thing in the order in which she does it, each after the answer to the one before: a late
 * request would undo a newer one.
 */
export function inOrder<Result>(thing: string, send: () => Promise<Result>): Promise<Result> {
  const own = (newest.get(thing) ?? Promise.resolve()).then(send, send);
  newest.set(thing, own);
  const end = () => {
    if (newest.get(thing) === own) newest.delete(thing);
  };
  own.then(end, end);
  return own;
}

/** Whether a newer change of the thing waits. Then the end of this one says nothing about how it is now. */
export const isChanging = (thing: string) => newest.has(thing);

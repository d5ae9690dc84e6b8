import { useEffect, useState } from 'react';

const known = new WeakMap<() => Promise<unknown>, unknown>();

/** For what is there from the start, where something may also have to be fetched. */
export function loadedAlready<Value>(value: Value) {
  const load = async () => value;
  known.set(load, value);
  return load;
}

/** Fetches what is about to be shown. */
export async function loadAhead<Value>(load: () => Promise<Value>) {
  const value = await load();
  known.set(load, value);
  return value;
}

/**
 * What lies in a file of its own; undefined while a browser still fetches it. `load` must not change.
 * What cannot be fetched is thrown, to the `ErrorBoundary` around the component, which can try again.
 */
export function useLoaded<Value>(load: () => Promise<Value>) {
  const [value, setValue] = useState(() => known.get(load) as Value | undefined);
  const [failure, setFailure] = useState<{ error: unknown }>();

  // Not React's own Suspense: it holds new content back for up to 300 ms, lest fallbacks flicker.
  useEffect(() => {
    if (value !== undefined) return;
    loadAhead(load).then(
      (loaded) => setValue(() => loaded),
      (error) => setFailure({ error }),
    );
  }, [load, value]);

  if (failure) throw failure.error;
  return value;
}

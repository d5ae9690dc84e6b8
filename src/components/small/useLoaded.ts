import { useEffect, useState } from 'react';

const known = new WeakMap<() => Promise<unknown>, unknown>();

/** For what is there from the start, where something may also have to be fetched. */
export function loadedAlready<Value>(value: Value) {
  const load = async () => value;
  known.set(load, value);
  return load;
}

/** What lies in a file of its own; undefined while a browser still fetches it. `load` must not change. */
export function useLoaded<Value>(load: () => Promise<Value>) {
  const [value, setValue] = useState(() => known.get(load) as Value | undefined);

  // Not React's own Suspense: it holds new content back for up to 300 ms, lest fallbacks flicker.
  useEffect(() => {
    if (value !== undefined) return;
    load().then((loaded) => {
      known.set(load, loaded);
      setValue(() => loaded);
    });
  }, [load, value]);

  return value;
}

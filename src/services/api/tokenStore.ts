import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';

// One after the other, so that a removal nobody waits for never takes what is stored after it.
let lastTurn: Promise<unknown> = Promise.resolve();
function inTurn<Result>(work: () => Promise<Result>) {
  const turn = lastTurn.then(work);
  lastTurn = turn.catch(() => {});
  return turn;
}

const onSessionEnd = new Set<() => void>();

/** The texts that keep a member signed in. */
export const tokenStore = {
  /** Counts the members who signed out: what one has asked for says nothing about the next. */
  session: 0,

  getItem: (key: string) =>
    inTurn(async () => (await secureStore.getItem(key)) ?? (await moveToSecureStore(key))),

  setItem: (key: string, value: string) => inTurn(() => secureStore.setItem(key, value)),

  /** Stores them in one step, unless the member of that session has left. */
  setItems: (values: Record<string, string>, session: number) =>
    inTurn(async () => {
      if (session !== tokenStore.session) return;
      for (const [key, value] of Object.entries(values)) await secureStore.setItem(key, value);
    }),

  removeItems: (keys: readonly string[]) =>
    inTurn(async () => {
      await Promise.all(keys.map(secureStore.removeItem));
      await keyValueStore.multiRemove([...keys]);
    }),

  /** For what is held outside the store. Gives the way to stop listening. */
  onSessionEnd(listener: () => void) {
    onSessionEnd.add(listener);
    return () => {
      onSessionEnd.delete(listener);
    };
  },

  endSession(keys: readonly string[]) {
    tokenStore.session += 1;
    for (const tell of onSessionEnd) tell();
    return tokenStore.removeItems(keys);
  },
};

/** Earlier versions of the app kept them as plain text. */
async function moveToSecureStore(key: string) {
  const value = await keyValueStore.getItem(key);
  if (value === null) return null;
  await secureStore.setItem(key, value);
  await keyValueStore.removeItem(key);
  return value;
}

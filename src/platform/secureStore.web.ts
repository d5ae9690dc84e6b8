import { keyValueStore } from './keyValueStore';

// Keeps the same key apart in the two stores, as on a phone.
const secret = (key: string) => `secret.${key}`;

/** Secrets by key. A browser has no keychain: they lie in its own storage. */
export const secureStore = {
  getItem: (key: string) => keyValueStore.getItem(secret(key)),
  setItem: (key: string, value: string) => keyValueStore.setItem(secret(key), value),
  removeItem: (key: string) => keyValueStore.removeItem(secret(key)),
};

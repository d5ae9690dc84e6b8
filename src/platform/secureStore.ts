import {
  AFTER_FIRST_UNLOCK,
  deleteItemAsync,
  getItemAsync,
  type SecureStoreOptions,
  setItemAsync,
} from 'expo-secure-store';
import { keyValueStore } from './keyValueStore';

// A workout goes on while the phone is locked, and so do the calls that need the member's tokens.
const options: SecureStoreOptions = { keychainAccessible: AFTER_FIRST_UNLOCK };

// An iPhone's keychain outlives the app, the mark does not: a secret without one was left behind by
// an app that has been removed since.
const markOf = (key: string) => `secret.${key}`;

/** Secrets by key, in the phone's keychain or keystore. A key has letters, digits, ".", "-" and "_" only. */
export const secureStore = {
  async getItem(key: string) {
    if (await keyValueStore.getItem(markOf(key))) return getItemAsync(key, options);
    await deleteItemAsync(key, options);
    return null;
  },
  async setItem(key: string, value: string) {
    await setItemAsync(key, value, options);
    await keyValueStore.setItem(markOf(key), 'stored');
  },
  async removeItem(key: string) {
    await deleteItemAsync(key, options);
    await keyValueStore.removeItem(markOf(key));
  },
};

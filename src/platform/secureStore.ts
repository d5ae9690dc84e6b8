import {
  AFTER_FIRST_UNLOCK,
  deleteItemAsync,
  getItemAsync,
  type SecureStoreOptions,
  setItemAsync,
} from 'expo-secure-store';

// A workout goes on while the phone is locked, and so do the calls that need the member's tokens.
const options: SecureStoreOptions = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** Secrets by key, in the phone's keychain or keystore. A key has letters, digits, ".", "-" and "_" only. */
export const secureStore = {
  getItem: (key: string) => getItemAsync(key, options),
  setItem: (key: string, value: string) => setItemAsync(key, value, options),
  removeItem: (key: string) => deleteItemAsync(key, options),
};

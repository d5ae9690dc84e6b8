/** For tests: a keychain in memory. */
const secrets = new Map<string, string>();

export const AFTER_FIRST_UNLOCK = 0;
/**
 * A key that was never set, or was deleted, gives null instead of the undefined of a Map.
 */
export const getItemAsync = async (key: string) => secrets.get(key) ?? null;
export const setItemAsync = async (key: string, value: string) => void secrets.set(key, value);
export const deleteItemAsync = async (key: string) => void secrets.delete(key);

/** What the browser refuses to keep, because storage is forbidden or full, lasts as long as the page. */
const unkept = new Map<string, string>();

function tryStorage<Result>(use: (storage: Storage) => Result) {
  try {
    return use(localStorage);
  } catch {
    return null;
  }
}

/** Texts by key that outlive a reload of the page. */
export const keyValueStore = {
  async getItem(key: string) {
    return unkept.get(key) ?? tryStorage((storage) => storage.getItem(key));
  },
  async setItem(key: string, value: string) {
    unkept.set(key, value);
    tryStorage((storage) => {
      storage.setItem(key, value);
      unkept.delete(key);
    });
  },
  /** Fails when the browser refuses. What it keeps there already stays. */
  async keepItem(key: string, value: string) {
    localStorage.setItem(key, value);
    unkept.delete(key);
  },
  async removeItem(key: string) {
    unkept.delete(key);
    tryStorage((storage) => storage.removeItem(key));
  },
  async multiRemove(keys: string[]) {
    await Promise.all(keys.map(keyValueStore.removeItem));
  },
};

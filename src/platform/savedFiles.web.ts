import { savedFileName } from './savedFileName';

const openStore = async () => caches.open('saved files');
const keyOf = (path: string) => `/saved/${savedFileName(path)}`;

/** Of the files that were opened. */
const addresses = new Map<string, string>();

/**
 * Downloads a file and keeps it at the path, in place of an earlier one. Gives whether it is there: a download that
 * fails or breaks off leaves nothing.
 */
export async function saveFile(address: string, path: string) {
  try {
    const response = await fetch(address);
    if (!response.ok) return false;
    // Only when it has come whole is there anything to keep.
    const file = await response.blob();
    await (await openStore()).put(keyOf(path), new Response(file));
    addresses.delete(keyOf(path));
    return true;
  } catch {
    return false;
  }
}

export async function deleteFile(path: string) {
  addresses.delete(keyOf(path));
  await openStore().then(
    (store) => store.delete(keyOf(path)),
    () => {},
  );
}

export const isFileSaved = async (path: string) => (await find(keyOf(path))) !== undefined;

/** Whether a kept file has an address at any time. */
export const hasFileAddresses = false;

/** Gives kept files their addresses. Wait for it before they are shown. */
export async function openSavedFiles(paths: string[]) {
  const open = async (key: string) => {
    const file = addresses.has(key) ? undefined : await find(key);
    if (file) addresses.set(key, URL.createObjectURL(await file.blob()));
  };
  await Promise.all(paths.map((path) => open(keyOf(path))));
}

/** A browser may refuse to keep anything. */
const find = (key: string) =>
  openStore().then(
    (store) => store.match(key),
    () => undefined,
  );

/** The address of a kept file, from its path; nothing until it was opened. */
export const savedFileAddress = (path: string) => addresses.get(keyOf(path)) ?? '';

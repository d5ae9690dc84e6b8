import { File, Paths } from 'expo-file-system';
import { uuid } from '@/helpers/uuid';
import { savedFileName } from './savedFileName';

/**
 * Downloads a file, or copies one of the device, and keeps it at the path, in place of an earlier one. Gives whether it
 * is there: what fails or breaks off leaves nothing.
 */
export async function saveFile(address: string, path: string) {
  const download = new File(Paths.cache, uuid());
  try {
    if (address.startsWith('file:')) await new File(address).copy(download);
    else await File.downloadFileAsync(address, download);
    await download.move(new File(savedFileAddress(path)), { overwrite: true });
    return true;
  } catch {
    if (download.exists) download.delete();
    return false;
  }
}

export async function deleteFile(path: string) {
  const file = new File(savedFileAddress(path));
  if (file.exists) file.delete();
}

export const isFileSaved = async (path: string) => new File(savedFileAddress(path)).exists;

/** Whether a kept file has an address at any time. */
export const hasFileAddresses = true;

/** In a browser kept files have no address until they were opened. */
export const openSavedFiles = async (_paths: string[]) => {};

/** The address of a kept file, from its path. */
export const savedFileAddress = (path: string) => Paths.join(Paths.document, savedFileName(path));

import { File } from 'expo-file-system';

/** A file of the device as a part of a form. */
export const formFile = async (path: string, name: string, type: string) => {
  const bytes = async () => new Uint8Array(await new File(path).arrayBuffer());
  // All that the form asks of a file.
  return { name, type, bytes } as unknown as Blob;
};

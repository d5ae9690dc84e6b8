import { Paths } from 'expo-file-system';

/** The address of a file that the app keeps on the device, from its path among the app's documents. */
export const savedFileAddress = (path: string) => Paths.join(Paths.document, path);

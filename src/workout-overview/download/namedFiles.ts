import type { RootState } from '@/store/store';
import { savedFilesOf } from './savedFilesOf';

export type NamingFiles = Pick<
  RootState['offlineData'],
  'savedSessions' | 'shareScreenImage' | 'downloads'
>;

/** The paths of all files that the store names. The app keeps no others. */
export const namedFiles = ({ savedSessions, shareScreenImage, downloads }: NamingFiles) =>
  new Set([
    ...Object.values(savedSessions).flatMap(savedFilesOf),
    ...downloads,
    ...(shareScreenImage ? [shareScreenImage] : []),
  ]);

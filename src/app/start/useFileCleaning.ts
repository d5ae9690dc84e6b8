import { useEffect } from 'react';
import { deleteFile } from '@/platform/savedFiles';
import { type RootState, store } from '@/store/store';
import { savedFilesOf } from '@/workout-overview/download/savedFilesOf';

type Named = Pick<RootState['offlineData'], 'savedSessions' | 'shareScreenImage'>;

const filesOf = ({ savedSessions, shareScreenImage }: Named) =>
  new Set([...Object.values(savedSessions).flatMap(savedFilesOf), shareScreenImage]);

/** What the app keeps as a file goes as soon as nothing in the store names it any more, for whatever reason. */
export function useFileCleaning() {
  useEffect(() => {
    let named: Named = store.getState().offlineData;
    return store.subscribe(() => {
      const before = named;
      named = store.getState().offlineData;
      const isSame =
        named.savedSessions === before.savedSessions &&
        named.shareScreenImage === before.shareScreenImage;
      if (isSame) return;
      const stillNamed = filesOf(named);
      for (const path of filesOf(before)) if (path && !stillNamed.has(path)) deleteFile(path);
    });
  }, []);
}

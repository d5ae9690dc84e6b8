import { ONE_MINUTE } from '@/constants/time';
import { deleteFile } from '@/platform/savedFiles';
import { noteDownloads } from '@/store/offlineData/downloads';
import type { createStore, RootState } from '@/store/store';
import { savedFilesOf } from '@/workout-overview/download/savedFilesOf';

type Named = Pick<RootState['offlineData'], 'savedSessions' | 'shareScreenImage' | 'downloads'>;

const filesOf = ({ savedSessions, shareScreenImage, downloads }: Named) =>
  new Set([
    ...Object.values(savedSessions).flatMap(savedFilesOf),
    ...downloads,
    ...(shareScreenImage ? [shareScreenImage] : []),
  ]);

/** What the app keeps as a file goes as soon as nothing in the store names it any more, for whatever reason. */
export function cleanFiles({ store, persistor }: ReturnType<typeof createStore>) {
  const read = (): Named => store.getState().offlineData;
  let named = read();

  const deleteUnnamed = async (paths: Iterable<string>) => {
    // Until the device has the new state, the next start would miss them.
    while (!(await persistor.flush())) {
      await new Promise<void>((resolve) => setTimeout(resolve, ONE_MINUTE));
    }
    const stillNamed = filesOf(read());
    for (const path of paths) if (!stillNamed.has(path)) deleteFile(path);
  };

  const end = store.subscribe(() => {
    const before = named;
    named = read();
    const isSame =
      named.savedSessions === before.savedSessions &&
      named.shareScreenImage === before.shareScreenImage &&
      named.downloads === before.downloads;
    if (isSame) return;
    const stillNamed = filesOf(named);
    const left = [...filesOf(before)].filter((path) => !stillNamed.has(path));
    if (left.length > 0) deleteUnnamed(left);
  });
  // The last run of the app ended before these had become a saved workout.
  persistor.restored.then(() => {
    if (read().downloads.length > 0) store.dispatch(noteDownloads([]));
  });
  return end;
}

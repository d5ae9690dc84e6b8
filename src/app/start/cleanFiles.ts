import { ONE_MINUTE } from '@/constants/time';
import { deleteFile } from '@/platform/savedFiles';
import { noteDownloads } from '@/store/offlineData/downloads';
import type { createStore } from '@/store/store';
import { type NamingFiles, namedFiles } from '@/workout-overview/download/namedFiles';

/** What the app keeps as a file goes as soon as nothing in the store names it any more, for whatever reason. */
export function cleanFiles({ store, persistor }: ReturnType<typeof createStore>) {
  const read = (): NamingFiles => store.getState().offlineData;
  let named = read();

  const deleteUnnamed = async (paths: Iterable<string>) => {
    // Until the device has the new state, the next start would miss them.
    while (!(await persistor.flush())) {
      await new Promise<void>((resolve) => setTimeout(resolve, ONE_MINUTE));
    }
    const stillNamed = namedFiles(read());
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
    const stillNamed = namedFiles(named);
    const left = [...namedFiles(before)].filter((path) => !stillNamed.has(path));
    if (left.length > 0) deleteUnnamed(left);
  });
  // The last run of the app ended before these had become a saved workout.
  persistor.restored.then(() => {
    if (read().downloads.length > 0) store.dispatch(noteDownloads([]));
  });
  return end;
}

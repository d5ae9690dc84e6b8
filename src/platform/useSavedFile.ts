import { useEffect, useState } from 'react';
import { hasFileAddresses, openSavedFiles, savedFileAddress } from './savedFiles';

/** The address of a kept picture, from its path; undefined until it has one. */
export function useSavedFile(path: string | null | undefined) {
  const [opened, setOpened] = useState<string>();
  useEffect(() => {
    if (path && !hasFileAddresses) openSavedFiles([path]).then(() => setOpened(path));
  }, [path]);
  return path && (hasFileAddresses || opened === path) ? savedFileAddress(path) : undefined;
}

import { useEffect, useState } from 'react';
import { useAppState } from '@/components/small/useAppState';
import { watchConnection } from '@/platform/network';
import { isAndroid } from '@/platform/os';

/** Whether the app works with its servers. What is not known counts as connected. */
export function useConnectedFlag() {
  const [isConnected, setConnected] = useState(true);
  // Android cuts apps in the background off from the network. That is not news for the member.
  const isCutOff = useAppState() === 'background' && isAndroid;

  useEffect(() => {
    if (isCutOff) return;
    return watchConnection((report) => setConnected(report ?? true));
  }, [isCutOff]);

  return isConnected;
}

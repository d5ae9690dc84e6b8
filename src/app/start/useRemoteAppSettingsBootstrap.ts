import { useEffect, useState } from 'react';
import { useAppState } from '@/components/hooks/useAppState';
import { watchConnection } from '@/platform/network';
import type { RemoteAppSettings } from '@/shell/contexts/RemoteAppSettingsContext';
import { fetchAppSettings } from './fetchAppSettings';

/** Asked for at the start, and until they have come whenever the connection or the member returns. */
export function useRemoteAppSettingsBootstrap() {
  const [remoteAppSettings, setRemoteAppSettings] = useState<RemoteAppSettings | null>(null);
  const [isOffline, setOffline] = useState(false);
  useEffect(() => watchConnection((isConnected) => setOffline(isConnected === false)), []);

  const isAway = useAppState() === 'background';
  const canAsk = !remoteAppSettings && !isOffline && !isAway;
  useEffect(() => {
    if (canAsk) fetchAppSettings().then((settings) => settings && setRemoteAppSettings(settings));
  }, [canAsk]);
  return remoteAppSettings;
}

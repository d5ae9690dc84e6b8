import { useEffect, useState } from 'react';
import type { RemoteAppSettings } from '@/shell/contexts/RemoteAppSettingsContext';
import { fetchAppSettings } from './fetchAppSettings';

/** Asked for once in a run of the app. */
export function useRemoteAppSettingsBootstrap() {
  const [remoteAppSettings, setRemoteAppSettings] = useState<RemoteAppSettings | null>(null);
  useEffect(() => {
    fetchAppSettings().then(setRemoteAppSettings);
  }, []);
  return remoteAppSettings;
}

import { useEffect, useEffectEvent, useState } from 'react';
import { getDefaultMetrics } from '@/helpers/defaultMetrics';
import { e2eTesting } from '@/helpers/e2eTesting';
import { getIntroSlidesUnsecure } from '@/onboarding/api/introSlides';
import { type MaintenanceMode, setMaintenanceMode } from '@/onboarding/state/maintenanceMode';
import { setDefaultMetrics } from '@/services/session/defaultMetrics';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';
import { useAppDispatch } from '@/store/hooks';
import { useIsConnected } from '../connectivity/useIsConnected';
import { enterApp, whoEnters } from './enterApp';

/** In milliseconds. */
const LONGEST_WAIT = 12_000;

/** Starts the app for the screen that calls it. Gives the maintenance that keeps the member there, if there is any. */
export function useAppBootstrap() {
  const dispatch = useAppDispatch();
  const { onNavigateToOffline, onOnlineSessionStarted } = useNetworkConnectivity();
  const deviceHasConnection = useIsConnected();
  const [maintenance, setMaintenance] = useState<MaintenanceMode>();

  const start = useEffectEvent(async () => {
    const answer = getIntroSlidesUnsecure();
    const credential = deviceHasConnection ? whoEnters() : null;
    const { slides, maintenanceMode } = await answer;
    const isUnderMaintenance = Boolean(maintenanceMode?.isEnabled && maintenanceMode.message);
    if (isUnderMaintenance) setMaintenance(maintenanceMode);
    dispatch(setMaintenanceMode(maintenanceMode));
    if (!deviceHasConnection) return onNavigateToOffline();

    onOnlineSessionStarted();
    setDefaultMetrics((await getDefaultMetrics()) ?? undefined);
    if (!isUnderMaintenance || e2eTesting()) await enterApp(await credential, slides);
  });
  const giveUp = useEffectEvent(onNavigateToOffline);

  useEffect(() => {
    if (deviceHasConnection === undefined) {
      const timer = setTimeout(giveUp, LONGEST_WAIT);
      return () => clearTimeout(timer);
    }
    start();
    return undefined;
  }, [deviceHasConnection]);

  return maintenance;
}

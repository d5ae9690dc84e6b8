import { useEffect, useEffectEvent, useState } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { e2eTesting } from '@/helpers/e2eTesting';
import { getIntroSlidesUnsecure } from '@/onboarding/api/introSlides';
import { type MaintenanceMode, setMaintenanceMode } from '@/onboarding/state/maintenanceMode';
import { Analytics } from '@/services/analytics/Analytics';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';
import { NavigationService } from '@/shell/navigation/NavigationService';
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
    if (!isUnderMaintenance || e2eTesting()) await enterApp(await credential, slides);
  });
  const giveUp = useEffectEvent(onNavigateToOffline);

  useEffect(() => {
    if (deviceHasConnection === undefined) {
      const timer = setTimeout(giveUp, LONGEST_WAIT);
      return () => clearTimeout(timer);
    }
    start().catch((error) => {
      Analytics.trackError('ERROR_STARTING_APP', error);
      NavigationService.navigate(NavigationScreens.LANDING);
    });
    return undefined;
  }, [deviceHasConnection]);

  return maintenance;
}

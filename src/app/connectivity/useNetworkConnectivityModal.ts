import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppState } from '@/components/hooks/useAppState';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { Constants } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { OfflineSheetText } from '@/constants/texts';
import { isIos } from '@/platform/os';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { NetworkConnectivityState } from '@/shell/contexts/NetworkConnectivityContext';
import { NavigationService } from '@/shell/navigation/NavigationService';
import { replayOfflineWork } from '@/shell/session/replayOfflineWork';
import { useAppDispatch } from '@/store/hooks';
import { keepOfflineScreens } from './keepOfflineScreens';
import { leaveScreens } from './leaveScreens';

/** Follows the connection: what the app does when it goes and comes, and what screens can ask for. */
export function useNetworkConnectivityModal() {
  const dispatch = useAppDispatch();
  const isConnected = useIsOnline();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [isInOfflineMode, setInOfflineMode] = useState(false);
  const sheetTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A start has more urgent things to fetch.
  const hasStarted = useRef(false);

  const onConnectionChange = useEffectEvent(() => {
    if (isConnected) {
      if (hasStarted.current) keepOfflineScreens();
      setSheetOpen(false);
    } else if (isIos && !isInOfflineMode) {
      sheetTimer.current = setTimeout(
        () => setSheetOpen(true),
        Constants.timeoutToShowUserOfflineModal,
      );
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the connection counts.
  useEffect(() => {
    onConnectionChange();
    return () => clearTimeout(sheetTimer.current);
  }, [isConnected]);

  const isInFront = useAppState() === 'active';
  useEffect(() => {
    if (isConnected && isInFront) replayOfflineWork();
  }, [isConnected, isInFront]);

  const connectivity: NetworkConnectivityState = {
    isConnected,
    onNavigateToOffline: () => {
      TrackingServices.Mparticle.logPopupOptionSelected({
        popup_name: OfflineSheetText.POPUP_NAME,
        popup_option: 'Go To Offline',
      });
      setSheetOpen(false);
      dispatch(
        leaveScreens(() => {
          setInOfflineMode(true);
          NavigationService.navigate(NavigationScreens.OFFLINE);
        }),
      );
    },
    checkAppNetworkState: () => NavigationService.navigate(NavigationScreens.FIRST),
    onOnlineSessionStarted: () => {
      setInOfflineMode(false);
      hasStarted.current = true;
      keepOfflineScreens();
    },
    onUsingDisabledFeatureOffline: () => {
      if (!isIos) return;
      clearTimeout(sheetTimer.current);
      setSheetOpen(true);
    },
    hideNetworkConnectivityModal: () => setSheetOpen(false),
  };
  return { connectivity, isSheetOpen };
}

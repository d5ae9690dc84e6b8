import { useEffect } from 'react';
import { useAppState } from '@/components/hooks/useAppState';
import { watchConnection } from '@/platform/network';
import { isAndroid } from '@/platform/os';
import { onAppConnectivityChange } from '@/store/general';
import { useAppDispatch } from '@/store/hooks';

/** Tells the store whether the device is connected, for `useIsOnline` and for all calls. */
export function AppConnectivity() {
  const dispatch = useAppDispatch();
  // Android cuts apps in the background off from the network. That is not news for the member.
  const isCutOff = useAppState() === 'background' && isAndroid;

  useEffect(() => {
    if (isCutOff) return;
    return watchConnection((isConnected) => dispatch(onAppConnectivityChange(isConnected)));
  }, [dispatch, isCutOff]);
  return null;
}

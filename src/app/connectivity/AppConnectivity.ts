import { useEffect } from 'react';
import { watchConnection } from '@/platform/network';
import { onAppConnectivityChange } from '@/store/general';
import { useAppDispatch } from '@/store/hooks';

/** Tells the store whether the device is connected. */
export function AppConnectivity() {
  const dispatch = useAppDispatch();
  useEffect(
    () => watchConnection((isConnected) => dispatch(onAppConnectivityChange(isConnected))),
    [dispatch],
  );
  return null;
}

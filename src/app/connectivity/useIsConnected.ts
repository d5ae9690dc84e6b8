import { useEffect, useState } from 'react';
import { knownConnection, watchConnection } from '@/platform/network';

/** What the device first says about its connection; undefined until it knows. Later reports do not count. */
export function useIsConnected() {
  const [deviceHasConnection, setDeviceHasConnection] = useState(knownConnection);
  useEffect(
    () =>
      watchConnection((report) => setDeviceHasConnection((first) => first ?? report ?? undefined)),
    [],
  );
  return deviceHasConnection;
}

import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { useAppState } from '@/components/hooks/useAppState';
import { e2eTesting } from '@/helpers/e2eTesting';
import { launchNotification } from '@/platform/launchNotification';
import { Analytics } from '@/services/analytics/Analytics';
import { updateAppState } from '@/store/general';
import { store } from '@/store/store';

/** Starts what the whole app needs. `readyState` is true once it may show its screens. */
export function useAppProvider() {
  const [readyState, setReadyState] = useState(false);
  const appState = useAppState();

  useEffect(() => {
    launchNotification.read();
    Analytics.init().then(() => setReadyState(true));
    // It would lie over the buttons that the tests press.
    if (e2eTesting()) LogBox.ignoreAllLogs();
  }, []);

  useEffect(() => {
    updateAppState(appState, store.dispatch);
  }, [appState]);

  return { readyState };
}

import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** "active", "background" or, on an iPhone about to leave or return, "inactive". */
export function useAppState() {
  const [appState, setAppState] = useState(AppState.currentState);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', setAppState);
    return () => subscription.remove();
  }, []);
  return appState;
}

import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/**
 * The moment at which she last came to the screen around a component. Both screen and app may stay open for days, so it
 * moves on whenever the screen is shown and the app comes to the front.
 */
export function useNow() {
  const navigation = use(NavigationContext);
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const look = () => setNow(Date.now());
    const returns = AppState.addEventListener('change', look);
    const endReports = navigation?.addListener('focus', look);
    return () => {
      returns.remove();
      endReports?.();
    };
  }, [navigation]);
  return now;
}

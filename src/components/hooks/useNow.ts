import { NavigationContext } from '@react-navigation/native';
import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { use, useEffect, useState } from 'react';
import { AppState } from 'react-native';

/**
 * The moment at which she last came to the screen around a component. Both screen and app may stay open for days, so it
 * moves on whenever the screen is shown, the app comes to the front, and a new day begins.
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

  useEffect(() => {
    const midnight = startOfDay(addDays(now, 1)).getTime();
    const timer = setTimeout(() => setNow(Date.now()), midnight - Date.now());
    return () => clearTimeout(timer);
  }, [now]);
  return now;
}

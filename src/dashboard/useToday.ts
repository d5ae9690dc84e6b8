import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useOnDidFocus } from '@/components/small/useOnDidFocus';
import { dayText } from '@/helpers/dates';
import type { Navigation } from '@/shell/navigation/screenNavigation';

/**
 * Today as 2025-03-01. The app may stay open over midnight, so it looks again whenever the screen is shown and the
 * app comes to the front.
 */
export function useToday(navigation: Navigation) {
  const [today, setToday] = useState(() => dayText(Date.now()));
  useOnDidFocus(navigation, 'dark-content', () => setToday(dayText(Date.now())));
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => setToday(dayText(Date.now())));
    return () => subscription.remove();
  }, []);
  return today;
}

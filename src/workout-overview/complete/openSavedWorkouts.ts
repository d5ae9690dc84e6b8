import { NavigationScreens } from '@/constants/routes';
import { getNavigationParamsForScreen } from '@/shell/navigation/openers';
import type { Navigation } from '@/shell/navigation/screenNavigation';

/** Where a workout leads that has ended without a connection. Its own screens go: there is no way back into it. */
export function openSavedWorkouts(navigation: Navigation) {
  const { MAIN, SAVED_WORKOUTS } = NavigationScreens;
  const isBelow = getNavigationParamsForScreen(navigation, SAVED_WORKOUTS) !== undefined;
  if (isBelow) navigation.navigate(SAVED_WORKOUTS);
  else navigation.reset([{ name: MAIN }, { name: SAVED_WORKOUTS }]);
}

import { RATE_APP_OPTIONS } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { askForReview } from '@/platform/storeReview';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getNextWorkoutInThePlanner } from '@/workout/api/getNextWorkoutInThePlanner';
import { handleNavigationForUserWorkout } from '@/workout/openWorkout';
import { linkGate } from './linkGate';

/** Does what the routes stand for that are no screens. False for any other. */
export async function handleNavigationForDeepLinkRoute(route: string, navigation: Navigation) {
  if (route === NavigationScreens.NEXT_WORKOUT_IN_THE_PLANNER) {
    const next = await getNextWorkoutInThePlanner();
    // She may have begun a workout in the meantime.
    linkGate.pass(() => handleNavigationForUserWorkout(next, navigation));
    return true;
  }
  if (route === NavigationScreens.IN_APP_REVIEW) {
    // Nothing follows from how the prompt ends, nor from a phone that fails to show it.
    askForReview({ ...RATE_APP_OPTIONS, openAppStoreIfInAppFails: true });
    return true;
  }
  return false;
}

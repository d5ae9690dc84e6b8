import { NavigationScreens } from '@/constants/routes';
import type { RouteName } from './AppParams';

/** Names by which screens are still called, and the routes that answer. */
export const routeAliases: Partial<Record<RouteName, RouteName>> = {
  NotificationSetup: 'HealthKitSetup',
  Home: NavigationScreens.DASHBOARD,
  [NavigationScreens.COMPETITION_CHALLENGE_DETAIL]: NavigationScreens.COMPETITION_CHALLENGE_SCREEN,
  [NavigationScreens.CHALLENGE_WORKOUTS_OVERVIEW]:
    NavigationScreens.COMPETITION_CHALLENGE_PROGRESS_SCREEN,
  [NavigationScreens.COMPETITION_CHALLENGE_OVERVIEW]:
    NavigationScreens.COMPETITION_CHALLENGE_OVERVIEW_SCREEN,
};

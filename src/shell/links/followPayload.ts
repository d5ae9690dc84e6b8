import { NavigationScreens } from '@/constants/routes';
import { appState } from '@/services/appState';
import { NavigationService } from '@/shell/navigation/NavigationService';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { storeBranchLinkData } from '@/store/general';
import type { LinkPayload } from './branchDeepLinkSubscribe';
import { handleNavigationForDeepLinkRoute } from './handleNavigationForDeepLinkRoute';
import { linkTarget } from './linkTarget';

/** These tabs find in the store what the link wants of them. */
const readLinkData: string[] = [NavigationScreens.WORKOUTS, NavigationScreens.NUTRITION];

/** Follows a link of the link service. */
export async function followPayload(navigation: Navigation, { route, params }: LinkPayload) {
  if (await handleNavigationForDeepLinkRoute(String(route), navigation)) return;
  const target = linkTarget(route, params);
  if (!target) return;

  const { dispatch, getState } = appState();
  if (readLinkData.includes(target.route)) dispatch(storeBranchLinkData(target.params));
  // Another screen may have come over the tab since, or in its place.
  const isOnScreen = NavigationService.currentRoute() === target.route;
  if (isOnScreen && target.route === getState().general.activeTab) return;
  navigation.navigate(target.route, target.params);
}

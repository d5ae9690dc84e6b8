import { NavigationScreens } from '@/constants/routes';
import { processUrlForDeepLink } from '@/services/messaging/processUrlForDeepLink';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { handleNavigationForDeepLinkRoute } from './handleNavigationForDeepLinkRoute';
import { linkTarget } from './linkTarget';

const ownScheme = /^rivazuru:\/\//i;

/** Follows an address of the app, such as rivazuru://DeepLink/Workouts/index=1. */
export const handleDeepLink =
  (navigation: Navigation) =>
  async ({ url }: { url?: string | null }) => {
    if (!url || !ownScheme.test(url)) return;
    const { route, params } = processUrlForDeepLink(url);
    if (!route || (await handleNavigationForDeepLinkRoute(route, navigation))) return;

    const target = linkTarget(route, params);
    if (!target) return;
    if (target.route === NavigationScreens.MEAL) navigation.navigate(NavigationScreens.NUTRITION);
    navigation.navigate(target.route, target.params);
  };

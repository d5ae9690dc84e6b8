/*
 * Makes the press handler of a content card. A press is logged first, whatever comes of it. Then
 * the card goes one of three ways: a web page inside the app, the screen for its kind, or its
 * address opened outside. An address that is missing, not allowed or cannot be opened ends in the
 * error alert.
 */
import { RIVAZURU_CONTENT } from '@/constants/contentModel';
import { NavigationScreens } from '@/constants/routes';
import { settings } from '@/constants/settings';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { openExternal } from '@/platform/openExternal';
import { isOwnServer } from '@/services/api/resolveAddress';
import { type AppContentCardData, logContentCardClicked } from '@/services/messaging/contentCards';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getNavigationScreenForAppContentCardData } from './contentCardTargets';

const mayLeaveApp = /^(https|rivazuru):\/\//i;

/** A page that the app shows inside itself comes safely, or from its own server. */
const mayShowInside = (address: string) =>
  /^https:\/\//i.test(address) ||
  (/^http:\/\//i.test(address) && isOwnServer(settings.API_URL, address));

/** A press handler that shows what a content card points to. */
export const handleBrazeContentCardWorkoutPressed =
  (navigation: Navigation, card: AppContentCardData) => async () => {
    const { url, extras } = card.contentCard;
    logContentCardClicked(card.contentCard);

    // Has to come before the screen is looked up: this kind has none there, and its page would be
    // sent out of the app.
    if (extras.type === RIVAZURU_CONTENT.FullscreenWebView) {
      if (!url || !mayShowInside(url)) return alert(Errors.ERROR, Errors.REQUEST_PROCESS_ERROR);
      const { title = '' } = extras;
      return navigation.navigate(NavigationScreens.FULLSCREEN_WEBVIEW, { url, title });
    }

    // Null for an in-app deeplink, for instance, which then goes by its `url`. The conditions
    // below run from left to right, so `openExternal` gets only an address that has passed the
    // pattern.
    const target = getNavigationScreenForAppContentCardData(card);
    if (target) {
      navigation.navigate(target.route, target.params);
    } else if (!url || !mayLeaveApp.test(url) || !(await openExternal(url))) {
      alert(Errors.ERROR, Errors.REQUEST_PROCESS_ERROR);
    }
  };

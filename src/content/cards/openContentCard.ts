import { RIVAZURU_CONTENT } from '@/constants/contentModel';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { openExternal } from '@/platform/openExternal';
import { type AppContentCardData, logContentCardClicked } from '@/services/messaging/contentCards';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getNavigationScreenForAppContentCardData } from './contentCardTargets';

const mayLeaveApp = /^(https|rivazuru):\/\//i;

/** A press handler that shows what a content card points to. */
export const handleBrazeContentCardWorkoutPressed =
  (navigation: Navigation, card: AppContentCardData) => async () => {
    const { url, extras } = card.contentCard;
    logContentCardClicked(card.contentCard);

    if (extras.type === RIVAZURU_CONTENT.FullscreenWebView) {
      const { title = '' } = extras;
      if (url) navigation.navigate(NavigationScreens.FULLSCREEN_WEBVIEW, { url, title });
      return;
    }

    const target = getNavigationScreenForAppContentCardData(card);
    if (target) {
      navigation.navigate(target.route, target.params);
    } else if (!url || !mayLeaveApp.test(url) || !(await openExternal(url))) {
      alert(Errors.ERROR, Errors.REQUEST_PROCESS_ERROR);
    }
  };

/*
 * Decides by the kind of a content card which call fetches its record and which screen opens it.
 * The two switches belong together: each kind with a fetch call has a screen that takes the
 * fetched record as a parameter, so a new kind of that sort needs a case in both. The carousel
 * hands the first to `resolveCards`, which fills `extraData`; the press handler later gives the
 * filled card to the second.
 */
import { RIVAZURU_CONTENT } from '@/constants/contentModel';
import { NavigationScreens } from '@/constants/routes';
import { fetchMealForContentCard } from '@/nutrition/api/fetchMeal';
import type { AppContentCardData } from '@/services/messaging/contentCards';
import {
  getSingleGuideChallengeLiveWorkout,
  getSingleLiveWorkout,
  getStandardSingleWorkout,
} from '@/workout/api/singleWorkout';

/** The call that brings the record a card of this kind points to; null when it needs none. */
export function getHelperToFetchAppContentCardData(kind?: string) {
  // Guide challenges and trainer guides end at null although their screens need a record:
  // `resolveCards` and `withPrograms` find those by id in lists and do not ask here.
  switch (kind) {
    case RIVAZURU_CONTENT.StandardWorkout:
    case RIVAZURU_CONTENT.MultiDayWorkouts:
    case RIVAZURU_CONTENT.VideoWorkout:
      return getStandardSingleWorkout;
    case RIVAZURU_CONTENT.GuideChallengeLiveWorkout:
      return getSingleGuideChallengeLiveWorkout;
    case RIVAZURU_CONTENT.LiveWorkout:
      return getSingleLiveWorkout;
    case RIVAZURU_CONTENT.MealPlan:
      return fetchMealForContentCard;
    default:
      return null;
  }
}

/** The screen that shows what a card points to; null when its kind has none. */
export function getNavigationScreenForAppContentCardData({
  contentCard,
  extraData: record,
}: AppContentCardData) {
  const { type, id } = contentCard.extras;
  switch (type) {
    // Passes on the card's own id, since `resolveCards` gives this kind no record.
    case RIVAZURU_CONTENT.CmsHtmlPage:
      return { route: NavigationScreens.CMS_HTML_PAGE, params: { id } };
    case RIVAZURU_CONTENT.StandardWorkout:
      return { route: NavigationScreens.WORKOUT_OVERVIEW, params: { workout: record } };
    case RIVAZURU_CONTENT.VideoWorkout:
      return { route: NavigationScreens.VIDEO_WORKOUT_SCREEN, params: { workout: record } };
    case RIVAZURU_CONTENT.GuideChallengeLiveWorkout:
    case RIVAZURU_CONTENT.LiveWorkout:
      return { route: NavigationScreens.ON_DEMAND_OVERVIEW, params: { workout: record } };
    case RIVAZURU_CONTENT.MultiDayWorkouts:
      return { route: NavigationScreens.WORKOUT_CHALLENGE_OVERVIEW, params: { workout: record } };
    case RIVAZURU_CONTENT.MealPlan:
      return { route: NavigationScreens.MEAL, params: { meal: record } };
    // Reads `record.id`, so without a record there is no screen, and the press handler tries the
    // card's `url` instead.
    case RIVAZURU_CONTENT.GuideChallenge:
      return record
        ? { route: NavigationScreens.EXPLORE_GUIDE_CHALLENGES, params: { id: record.id } }
        : null;
    case RIVAZURU_CONTENT.TrainerGuide:
      return record
        ? {
            route: NavigationScreens.CHOOSE_PROGRAM,
            params: { guide: record, selectedTrainer: record.trainer, explore: true },
          }
        : null;
    // In-app deeplinks end here and open by their `url`.
    default:
      return null;
  }
}

/** Such a card needs no record: it carries the address or the page it opens. */
export const isContentCardWithExternalContent = (kind?: string) =>
  kind === RIVAZURU_CONTENT.FullscreenWebView ||
  kind === RIVAZURU_CONTENT.InAppDeeplink ||
  kind === RIVAZURU_CONTENT.CmsHtmlPage;

export const cardTypeCanBeJoined = (kind?: string) =>
  kind === RIVAZURU_CONTENT.TrainerGuide || kind === RIVAZURU_CONTENT.GuideChallenge;

import { CONTENT_LIST_ITEM_TYPE, VIEW_ALL_ACTION_TYPE as Type } from '@/constants/contentModel';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { lookUp } from '@/helpers/lookUp';
import { getTrainerFullName } from '@/helpers/trainers';
import { alert } from '@/platform/alert';
import { openExternal } from '@/platform/openExternal';
import { getTrainers } from '@/programs/api/trainers';
import type { Trainer } from '@/programs/types';
import { appState } from '@/services/appState';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getStandardSingleWorkout } from '@/workout/api/singleWorkout';
import type { ClickAction } from '../types';
import { openContentItem } from './openContentItem';

type Press = {
  action: ClickAction;
  navigation: Navigation;
  trainers: readonly Trainer[];
  params: object;
};
type Handler = (press: Press) => unknown;

const searchMeals: Handler = ({ action: { timeSlot, dietTypeId }, navigation }) => {
  if (timeSlot || dietTypeId) {
    navigation.navigate(NavigationScreens.SEARCH_MEALS, {
      timeSlot: timeSlot ?? undefined,
      dietTypeId: dietTypeId ?? undefined,
    });
  }
};

function openTrainer(
  wanted: ClickAction['trainerId'],
  navigation: Navigation,
  trainers: readonly Trainer[],
) {
  const trainer = trainers.find(({ id }) => id === wanted);
  if (!trainer) return;
  navigation.navigate(NavigationScreens.TRAINER_OVERVIEW_SCREEN, {
    trainer,
    explore: true,
    title: getTrainerFullName(trainer),
  });
}

/** An action without the field that it needs does nothing. */
const HANDLERS: Record<Type, Handler> = {
  [Type.ContentScreen]: ({ action: { contentScreenId: pageId }, navigation, params }) =>
    pageId && navigation.push(NavigationScreens.CONTENT_SCREEN, { pageId, ...params }),
  [Type.CustomHtmlView]: ({ action: { customHtmlTemplateId: id }, navigation }) =>
    id && navigation.navigate(NavigationScreens.CMS_HTML_PAGE, { id }),
  [Type.ExternalLink]: ({ action: { externalLink } }) => externalLink && openExternal(externalLink),
  [Type.ProgramsView]: ({ navigation }) =>
    navigation.navigate(NavigationScreens.CATEGORISED_PROGRAMS, { explore: true }),
  [Type.ProgramScreen]: ({ action: { programId: id }, navigation }) =>
    id &&
    navigation.navigate(NavigationScreens.CHOOSE_PROGRAM, {
      guide: { id },
      explore: true,
      changePlan: false,
    }),
  [Type.AllTrainers]: ({ navigation }) => navigation.navigate(NavigationScreens.TRAINERS_SCREEN),
  [Type.TrainerScreen]: async ({ action: { trainerId }, navigation, trainers }) => {
    if (trainers.length > 0) return openTrainer(trainerId, navigation, trainers);
    try {
      const { data } = await appState().dispatch(getTrainers());
      if (navigation.isFocused()) openTrainer(trainerId, navigation, data);
    } catch {
      alert(Errors.ERROR, Errors.GENERIC);
    }
  },
  [Type.MealsByTimeSlot]: searchMeals,
  [Type.MealsByDietType]: searchMeals,
  [Type.MealsByDietTypeAndTimeSlot]: searchMeals,
  [Type.WorkoutScreen]: async ({ action: { workoutId }, navigation }) => {
    if (!workoutId) return;
    const [, response] = await getStandardSingleWorkout(workoutId);
    // She may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    if (!response?.data) return alert(Errors.ERROR, Errors.LOAD_WORKOUT_FAILED);
    const { StandardWorkout: itemType } = CONTENT_LIST_ITEM_TYPE;
    openContentItem({ itemType, itemData: response.data }, navigation);
  },
  [Type.SearchScreen]: ({ navigation }) => navigation.navigate(NavigationScreens.SEARCH_SCREEN),
  // Editors cannot say which meal.
  [Type.MealScreen]: () => {},
};

/** The press handler of what editors let members press. A content page gets the `params` too. */
export const setupClickAction =
  (
    action: ClickAction | null | undefined,
    navigation: Navigation,
    trainers: readonly Trainer[] = [],
    params: object = {},
  ) =>
  () => {
    if (action) lookUp(HANDLERS, action.type)?.({ action, navigation, trainers, params });
  };

import { useEffect, useEffectEvent } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { ButtonText, MealPlanText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { popupChoice } from '@/services/customerData/popupChoice';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { handOver } from '@/shell/navigation/handOver';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppDispatch, RootState } from '@/store/store';
import { getNutritionSettings } from '../api/nutritionSettings';

const POPUP = 'Dietary Requirements Setup';

const readSettings = () => (_dispatch: unknown, getState: () => RootState) =>
  getState().offlineData.nutritionSettings;

const loadSettings = () => async (dispatch: AppDispatch) => {
  await dispatch(getNutritionSettings());
  return dispatch(readSettings()).initialFetched
    ? ([null, { data: true }] as const)
    : ([new Error('Her nutrition settings did not come'), null] as const);
};

/**
 * Sees to it that the member has a diet, without which there are no recipes, and a calorie range, without which there
 * is no plan. `showRecipes` is for her who has no wish for a plan.
 */
export function useDietSetup(navigation: Navigation, showRecipes: () => void) {
  const dispatch = useAppDispatch();
  const { failure, reload } = useFetched(() => dispatch(loadSettings()));
  const { initialFetched, dietType } = useAppSelector(
    ({ offlineData }) => offlineData.nutritionSettings,
  );

  // She comes back from other screens with other settings, so each step reads them anew.
  const declineSetupDiet = () => {
    if (!dispatch(readSettings()).dietType) return navigation.navigate('Dashboard');
    navigation.navigate('Nutrition');
    showRecipes();
  };
  const setupDiet = () => {
    const customGoBack = handOver(declineSetupDiet);
    if (dispatch(readSettings()).calorieRange) navigation.navigate('SelectDiet', { customGoBack });
    else navigation.navigate('CalorieInformation', { customGoBack });
  };

  const askForDiet = useEffectEvent(() =>
    navigation.navigate('SelectDiet', { customGoBack: handOver(declineSetupDiet) }),
  );
  const isSeen = useScreenFocus();
  const lacksDiet = Boolean(initialFetched && !dietType);
  useEffect(() => {
    if (isSeen && lacksDiet) askForDiet();
  }, [isSeen, lacksDiet]);

  return {
    hasDiet: Boolean(dietType),
    failure,
    reload,

    /** Without a calorie range she is asked whether she would like to say what she needs. */
    askForRange: () => {
      if (dispatch(readSettings()).calorieRange) return;
      const choose = popupChoice(POPUP);
      TrackingServices.Mparticle.logPopupOpenEvent({ popup_name: POPUP });
      alert(MealPlanText.SETUP_TITLE, MealPlanText.SETUP_QUESTION, [
        { text: ButtonText.NO_THANKS, onPress: choose('No', declineSetupDiet) },
        { text: ButtonText.YES, onPress: choose('Yes', setupDiet) },
      ]);
    },
  };
}

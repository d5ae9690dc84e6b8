import { getNutritionSettingsAction } from '@/nutrition/api/nutritionSettings';
import type { AppDispatch, RootState } from '@/store/store';

/** For `useFetched`: the diets that she may choose from, which the phone may know already. */
export const loadDietTypes = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  const known = () => getState().offlineData.nutritionSettings.availableDietTypes;
  if (known().length === 0) await dispatch(getNutritionSettingsAction());
  return known().length > 0
    ? ([null, { data: known() }] as const)
    : ([new Error('No diet types came'), null] as const);
};

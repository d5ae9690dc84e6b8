import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import type { AppDispatch, RootState } from '@/store/store';
import { onCyorRootPropChanged } from '../../state/cyor/cyorReducer';
import {
  legacyMealsOf,
  searchCyorPreviewMeal,
  storeUserGeneratedMeals,
} from '../../state/cyor/preview';
import type { LegacyMealPlanMeal } from '../../state/LegacyMealPlanMeal';

// The member's own recipes as the REST API has them, for the preview. `previewFailed` of the slice tells her when a
// call brought nothing.

export const getUserGeneratedMeals = () => async (dispatch: AppDispatch) => {
  const [, response] = await fetchList<LegacyMealPlanMeal>('/meals/my-meal-plan-meals/');
  dispatch(onCyorRootPropChanged('previewFailed', !response));
  if (!response) return;
  const hers = response.data.map((entry) => ({
    isNotVerified: true,
    ...entry,
    favourite: entry.meal?.favourite,
  }));
  dispatch(storeUserGeneratedMeals(hers));
};

/** Shows all of them, and loads them when there are none. */
export const getCyorPreviewData = () => async (dispatch: AppDispatch, getState: () => RootState) =>
  legacyMealsOf(getState().cyor).length
    ? dispatch(searchCyorPreviewMeal({ reset: true }))
    : dispatch(getUserGeneratedMeals());

/** Looks through hers and the server's. Without a text all of hers are back. */
export const searchMealsInCyorPreview =
  ({ searchText = '', diet = '', calorieRange = '' }: Record<string, string | undefined>) =>
  async (dispatch: AppDispatch) => {
    const turn = ++searches;
    if (!searchText) {
      dispatch(searchCyorPreviewMeal({ reset: true }));
      return;
    }
    dispatch(onCyorRootPropChanged('searchMealsInPreview', true));
    const [, response] = await fetchList<LegacyMealPlanMeal>(
      path`/meals/meal-plan-meals/?q=${searchText}&calorie_range=${calorieRange}&diet_type=${diet}`,
    );
    // A later search has taken its place.
    if (turn !== searches) return;
    dispatch(onCyorRootPropChanged('previewFailed', !response));
    if (response) dispatch(searchCyorPreviewMeal({ data: response.data, searchText }));
    dispatch(onCyorRootPropChanged('searchMealsInPreview', false));
  };
let searches = 0;

import { path } from '@/services/api/path';
import type { AppDispatch, RootState } from '@/store/store';
import { onCyorRootPropChanged } from '../../state/cyor/cyorReducer';
import {
  legacyMealsOf,
  searchCyorPreviewMeal,
  storeUserGeneratedMeals,
} from '../../state/cyor/preview';
import { fetchEntries } from './fetchEntries';

// The member's own recipes as the REST API has them, for the preview. `previewFailed` of the slice tells her when a
// call brought nothing.

export const getUserGeneratedMeals = () => async (dispatch: AppDispatch) => {
  const [, response] = await fetchEntries('/meals/my-meal-plan-meals/');
  dispatch(onCyorRootPropChanged('previewFailed', !response));
  if (!response) return;
  const hers = response.data.map((entry) => ({
    isNotVerified: true,
    ...entry,
    favourite: entry.meal.favourite,
  }));
  dispatch(storeUserGeneratedMeals(hers));
};

/** Shows all of them, and loads them when there are none. */
export const getCyorPreviewData =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(searchCyorPreviewMeal({ reset: true }));
    if (legacyMealsOf(getState().cyor).length === 0) await dispatch(getUserGeneratedMeals());
  };

/** Looks through hers and the server's. Without a text all of hers are back. */
export const searchMealsInCyorPreview =
  ({ searchText = '', diet = '', calorieRange = '' }: Record<string, string | undefined>) =>
  async (dispatch: AppDispatch) => {
    const turn = ++searches;
    if (!searchText) return dispatch(getCyorPreviewData());
    dispatch(onCyorRootPropChanged('searchMealsInPreview', true));
    const [, response] = await fetchEntries(
      path`/meals/meal-plan-meals/?q=${searchText}&calorie_range=${calorieRange}&diet_type=${diet}`,
    );
    // A later search has taken its place.
    if (turn !== searches) return;
    if (response) {
      dispatch(searchCyorPreviewMeal({ data: response.data, searchText }));
    } else {
      dispatch(onCyorRootPropChanged('previewFailed', true));
      dispatch(onCyorRootPropChanged('searchMealsInPreview', false));
    }
  };
let searches = 0;

/*
 * Keeps the member's own recipes for the preview and the list that the preview shows. Her recipes
 * are stored in `userGeneratedMeals`, and a search combines the matching ones with the results of
 * the server in `cyorPreviewData`. The two lists often hold the same records, so creating,
 * deleting and marking a favourite are carried out on both.
 */
import { createReducer } from '@reduxjs/toolkit';
import {
  CREATE_USER_RECIPE,
  CYOR_PREVIEW_PROP_CHANGED,
  DELETE_USER_RECIPE,
  GET_USER_GENERATED_MEALS,
  SEARCH_CYOR_PREVIEW_MEAL,
} from '@/store/actionTypes';
import { mealsNamed, sortedByMeal } from '../../rules/legacyMeals';
import type { LegacyMealPlanMeal } from '../LegacyMealPlanMeal';
import { isLegacyFavourite, markFavourite } from '../legacyFavourites';
import type { userRecipeDeleted } from '../userMeals';
import { type Cyor, initialCyor } from './Cyor';

// The member's own recipes as the REST API has them, for the preview.

export const storeUserGeneratedMeals = (data: LegacyMealPlanMeal[]) =>
  ({ type: GET_USER_GENERATED_MEALS, payload: { data } }) as const;
export const userRecipeCreated = (data: LegacyMealPlanMeal) =>
  ({ type: CREATE_USER_RECIPE, payload: { data } }) as const;
/** `reset`: the preview shows all of hers again. */
export const searchCyorPreviewMeal = (
  payload: { reset: true } | { reset?: false; data: LegacyMealPlanMeal[]; searchText: string },
) => ({ type: SEARCH_CYOR_PREVIEW_MEAL, payload }) as const;

/** Nobody answers it. */
export const cyorPreviewPropChanged = (prop: string, value: unknown) =>
  ({ type: CYOR_PREVIEW_PROP_CHANGED, payload: { prop, value } }) as const;

export const previewReducer = createReducer(initialCyor, (builder) => {
  builder
    .addCase(
      GET_USER_GENERATED_MEALS,
      (cyor, { payload }: ReturnType<typeof storeUserGeneratedMeals>) => {
        // Both fields get the same array here. Immer drafts each of them separately in later
        // actions, so a change to one does not show in the other.
        cyor.userGeneratedMeals = payload.data;
        cyor.cyorPreviewData = payload.data;
      },
    )
    .addCase(CREATE_USER_RECIPE, (cyor, { payload }: ReturnType<typeof userRecipeCreated>) => {
      // For that reason the new recipe is put into both, and stands once in each.
      cyor.userGeneratedMeals.unshift(payload.data);
      cyor.cyorPreviewData.unshift(payload.data);
    })
    .addCase(
      SEARCH_CYOR_PREVIEW_MEAL,
      (cyor, { payload }: ReturnType<typeof searchCyorPreviewMeal>) => {
        cyor.searchMealsInPreview = false;
        cyor.previewFailed = false;
        // Begins with all of hers again, so a search is not limited to what the one before it had
        // left.
        cyor.cyorPreviewData = legacyMealsOf(cyor);
        if (payload.reset) return;
        const own = mealsNamed(cyor.cyorPreviewData, payload.searchText);
        // The lists are sorted together only if some of hers match. Otherwise the server's list
        // keeps its order.
        cyor.cyorPreviewData = own.length ? sortedByMeal([...own, ...payload.data]) : payload.data;
      },
    )
    .addCase(DELETE_USER_RECIPE, (cyor, { payload }: ReturnType<typeof userRecipeDeleted>) => {
      // REST ids are numbers and the payload is a string: 12 has to become "12" before they can be
      // equal.
      const isLeft = ({ id }: { id: string | number }) => String(id) !== payload;
      cyor.userGeneratedMeals = cyor.userGeneratedMeals.filter(isLeft);
      cyor.cyorPreviewData = cyor.cyorPreviewData.filter(isLeft);
    })
    .addMatcher(isLegacyFavourite, (cyor, action) => {
      // The array is a new one, but its entries are still drafts of the slice, so marking them
      // changes the stored recipes.
      markFavourite(legacyMealsOf(cyor), action);
      markFavourite(cyor.cyorPreviewData, action);
    });
});

/**
 * Leaves out the recipes that the add list stores in the same field, as well as records whose meal
 * is missing. The order stays.
 */
export const legacyMealsOf = ({ userGeneratedMeals }: Pick<Cyor, 'userGeneratedMeals'>) =>
  userGeneratedMeals.flatMap((recipe) => ('meal' in recipe && recipe.meal ? recipe : []));

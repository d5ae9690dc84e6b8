import { Errors } from '@/constants/texts';
import type { Ingredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { alert } from '@/platform/alert';
import type { AppDispatch, RootState } from '@/store/store';
import { getIngredientsForMeal } from '../rules/ingredients';
import { storeMealIngredients, userIngredientDeleted } from '../state/cyor/recipe';
import { deleteUserCreatedIngredient } from './ingredients';

/** Puts a recipe's own ingredients in its place, in the member's units. */
export const extractIngredientsForMeal =
  (meal: NutritionMeal) => (dispatch: AppDispatch, getState: () => RootState) => {
    const system = getState().offlineData.profileData?.default_metric_unit;
    dispatch(storeMealIngredients(meal, getIngredientsForMeal(meal, system)));
  };

/** Deletes an ingredient of the member's own for good, and takes it out of the recipe that she is writing. */
export const deleteUserIngredient = (ingredient: Ingredient) => async (dispatch: AppDispatch) => {
  const answer = await deleteUserCreatedIngredient(ingredient.id);
  if (answer?.success) dispatch(userIngredientDeleted(ingredient));
  else alert(Errors.ERROR, Errors.GENERIC);
};

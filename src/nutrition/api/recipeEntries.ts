import { present } from '@/helpers/lists';
import type { Ingredient, NutritionMeal } from '@/helpers/nutritionRecords';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { getIngredientsForMeal } from '../rules/ingredients';
import { storeMealIngredients, userIngredientDeleted } from '../state/cyor/recipe';
import { deleteUserCreatedIngredient, getIngredients } from './ingredients';

/** Puts a recipe's own ingredients in its place, in the member's units. */
export const extractIngredientsForMeal =
  (meal: NutritionMeal) => (dispatch: AppDispatch, getState: () => RootState) => {
    const system = getState().offlineData.profileData?.default_metric_unit;
    dispatch(storeMealIngredients(meal, getIngredientsForMeal(meal, system)));
  };

/** Deletes an ingredient of the member's own for good, and takes it out of the recipe that she is writing. */
export const deleteUserIngredient = (ingredient: Ingredient) => async (dispatch: AppDispatch) => {
  const answer = await deleteUserCreatedIngredient(ingredient.id);
  if (answer?.success || (await isGone(ingredient))) dispatch(userIngredientDeleted(ingredient));
  else dispatch(tellFailure());
};

/** She may have deleted it elsewhere, or only the answer was lost. */
async function isGone({ id, name }: Ingredient) {
  const page = await getIngredients(1, name);
  return page !== undefined && !present(page.userIngredients).some((hers) => hers.id === id);
}

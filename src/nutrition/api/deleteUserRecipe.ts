import type { NutritionMeal } from '@/helpers/nutritionRecords';
import type { AppDispatch } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { userRecipeDeleted } from '../state/userMeals';
import { deleteUserMeal, getMealsCreatedByUser } from './userMeals';

/** Deletes a recipe of the member's own for good. Tells whether it has gone; a refusal is said. */
export const deleteUserRecipe =
  ({ id }: Pick<NutritionMeal, 'id'>) =>
  async (dispatch: AppDispatch) => {
    const isDeleted = (await deleteUserMeal(id))?.success || (await isGone(id));
    if (isDeleted) dispatch(userRecipeDeleted(id));
    else dispatch(tellFailure());
    return isDeleted;
  };

/** She may have deleted it elsewhere, or only the answer was lost. */
async function isGone(mealId: string) {
  const hers = await getMealsCreatedByUser();
  return hers !== undefined && !hers.some(({ id }) => id === mealId);
}

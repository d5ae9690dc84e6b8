import { Errors } from '@/constants/texts';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { alert } from '@/platform/alert';
import type { AppDispatch } from '@/store/store';
import { userRecipeDeleted } from '../state/userMeals';
import { deleteUserMeal } from './userMeals';

/** Deletes a recipe of the member's own for good. Tells whether the server did it; a refusal is said. */
export const deleteUserRecipe =
  ({ id }: Pick<NutritionMeal, 'id'>) =>
  async (dispatch: AppDispatch) => {
    const isDeleted = (await deleteUserMeal(id))?.success ?? false;
    if (isDeleted) dispatch(userRecipeDeleted(id));
    else alert(Errors.ERROR, Errors.GENERIC);
    return isDeleted;
  };

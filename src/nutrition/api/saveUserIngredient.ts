import { present } from '@/helpers/lists';
import type { Ingredient, NutritionInformation } from '@/helpers/nutritionRecords';
import type { AppDispatch, RootState } from '@/store/store';
import { userIngredientInput } from '../rules/userIngredientInput';
import { userIngredientCreated } from '../state/cyor/addList';
import { createUserIngredient, getIngredients, type UserIngredientInput } from './ingredients';

/** Saves the ingredient that she has described, and offers it for her recipe. Gives what was sent; undefined when it failed. */
export const saveUserIngredient =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    const input = userIngredientInput(getState().userIngredient.ingredient);
    // The server may have it since an earlier try, whose answer was lost.
    const hers = await getIngredients(1, input.name);
    if (!hers) return;
    const held = present(hers.userIngredients).find((ingredient) => isSame(ingredient, input));
    const answer = held ? { success: true, itemId: held.id } : await createUserIngredient(input);
    if (!answer?.success || !answer.itemId) return;
    dispatch(userIngredientCreated({ ...input, id: answer.itemId, unitType: input.unit }));
    return input;
  };

const isSame = (held: Ingredient, { name, unit, nutritionInformation }: UserIngredientInput) =>
  held.name === name &&
  held.unitType === unit &&
  Object.entries(nutritionInformation).every(
    ([value, ofOne]) => held.nutritionInformation[value as keyof NutritionInformation] === ofOne,
  );

import type { AppDispatch, RootState } from '@/store/store';
import { userIngredientInput } from '../rules/userIngredientInput';
import { userIngredientCreated } from '../state/cyor/addList';
import { createUserIngredient } from './ingredients';

/** Saves the ingredient that she has described, and offers it for her recipe. Gives what was sent; undefined when it failed. */
export const saveUserIngredient =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    const input = userIngredientInput(getState().userIngredient.ingredient);
    const answer = await createUserIngredient(input);
    if (!answer?.success || !answer.itemId) return;
    dispatch(userIngredientCreated({ ...input, id: answer.itemId, unitType: input.unit }));
    return input;
  };

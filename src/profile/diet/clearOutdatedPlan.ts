import { Errors } from '@/constants/texts';
import { clearMealPlan } from '@/nutrition/api/older/mealPlan';
import type { AppDispatch } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';

/** Clears the meal plan, which was made for another diet or target. Tells whether it worked, and her if not. */
export const clearOutdatedPlan = () => async (dispatch: AppDispatch) => {
  try {
    await dispatch(clearMealPlan());
    return true;
  } catch {
    dispatch(tellFailure(Errors.MEAL_PLAN_CLEAR_ERROR, ''));
    return false;
  }
};

import { Errors } from '@/constants/texts';
import { clearMealPlan } from '@/nutrition/api/older/mealPlan';
import { alert } from '@/platform/alert';
import type { AppDispatch } from '@/store/store';

/** Clears the meal plan, which was made for another diet or target. Tells whether it worked, and her if not. */
export const clearOutdatedPlan = () => async (dispatch: AppDispatch) => {
  try {
    await dispatch(clearMealPlan());
    return true;
  } catch {
    alert('', Errors.MEAL_PLAN_CLEAR_ERROR);
    return false;
  }
};

import { getCalorieRangeId } from '@/helpers/calorieRanges';
import { getNutritionSettingsAction } from '@/nutrition/api/nutritionSettings';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';

/**
 * The range for a daily target, and what it means for her. Undefined when her settings can't be had, which she is told:
 * without them nobody knows whether she has a plan for another one.
 */
export const findRange =
  (calories: number) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const settings = () => getState().offlineData.nutritionSettings;
    if (settings().availableCalorieRanges.length === 0) {
      await dispatch(getNutritionSettingsAction());
    }
    const { availableCalorieRanges, calorieRange, dietType } = settings();
    const range = getCalorieRangeId(availableCalorieRanges, calories);
    if (!range) {
      dispatch(tellFailure());
      return;
    }
    const hasDiet = Boolean(dietType);
    const isOther = Boolean(calorieRange) && calorieRange?.id !== range.id;
    return { range, hasDiet, outdatesPlan: hasDiet && isOther };
  };

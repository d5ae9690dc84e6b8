/*
 * Stores the outcome of the calorie form in a fixed order: the range on the server, the target in
 * the store, then the whole record on the phone. Analytics hear of it last, once all of that has
 * worked. The category from before the change is read at the start, for comparison at the end.
 */
import { getCaloriesCategory } from '@/helpers/calorieRanges';
import type { MacroTargets, NutritionCalorieRange } from '@/helpers/nutritionRecords';
import { setCalories } from '@/nutrition/state/nutritionSettings';
import { messagingService } from '@/platform/messagingService';
import { Analytics } from '@/services/analytics/Analytics';
import { getMacrosData, saveMacrosData } from '@/services/profile/macrosData';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { changeNutritionSettings } from '../diet/changeNutritionSettings';
import type { CalorieForm } from './calorieForm';

/** Without a target on this phone, that of her range counts. */
function currentCategory({ offlineData }: RootState) {
  const { calories, nutritionSettings } = offlineData;
  // The start of her range stands in for the target; without a range either, getCaloriesCategory
  // gets undefined.
  return getCaloriesCategory(calories ?? nutritionSettings.calorieRange?.from);
}

type NewTargets = { macros: MacroTargets; range: NutritionCalorieRange };

/** Keeps new targets: their range on the server, all else on the phone. Tells whether it worked, and her if not. */
export const saveCalories =
  (form: CalorieForm, age: string, { macros, range }: NewTargets) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { calories } = macros;
    const diet = getState().offlineData.nutritionSettings.dietType;
    // Must be read before the dispatches below, which change the state it is worked out from.
    const previousCategory = currentCategory(getState());
    // The server goes first: if it refuses, neither the target nor the record is touched.
    if (!(await dispatch(changeNutritionSettings({ calorieRange: range })))) return false;

    dispatch(setCalories(calories));
    try {
      const [goal = ''] = form.goal ?? [];
      // Read before saveMacrosData replaces it. If the read fails, the goal counts as changed and
      // the save goes on.
      const former = await getMacrosData().catch(() => null);
      if (goal !== former?.profile.goal?.[0]) messagingService.setAttribute('Goal', goal);
      await saveMacrosData({ profile: form, macros, diet, calories });
    } catch {
      dispatch(tellFailure());
      return false;
    }
    report(form, age, getCaloriesCategory(calories), previousCategory);
    return true;
  };

function report(form: CalorieForm, age: string, category: string, previousCategory: string) {
  const { feet = [], inches = [], weight, weightUnit = 'kg', goal = [], activityLevel = [] } = form;
  Analytics.set({
    'Calorie Range': category,
    Age: age,
    Height: `${feet[0]}'${inches[0]}"`,
    Weight: `${weight}${weightUnit}`,
    Goal: goal[0],
    'Activity Level': activityLevel[0],
  });
  // The properties above are set after each save, the event is sent only when the category
  // differs.
  if (category === previousCategory) return;
  Analytics.track('Profile Calorie Range Changed', {
    'Calorie Range': category,
    ...(previousCategory && { 'Previous Calorie Range': previousCategory }),
  });
}

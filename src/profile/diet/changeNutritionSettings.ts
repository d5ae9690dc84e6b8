import { Errors } from '@/constants/texts';
import { setNutritionSettings } from '@/nutrition/api/nutritionSettings';
import type { NutritionSettings } from '@/nutrition/state/nutritionSettings';
import { alert } from '@/platform/alert';
import type { AppDispatch, RootState } from '@/store/store';

type Change = Partial<Pick<NutritionSettings, 'dietType' | 'calorieRange'>>;

/** Changes the member's diet or calorie range, and leaves the other. Tells whether the server took it, and her if not. */
export const changeNutritionSettings =
  (change: Change) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { dietType, calorieRange } = { ...getState().offlineData.nutritionSettings, ...change };
    let isTaken = false;
    await dispatch(
      setNutritionSettings(dietType, calorieRange, () => {
        isTaken = true;
      }),
    );
    if (!isTaken) alert(Errors.ERROR, Errors.GENERIC);
    return isTaken;
  };

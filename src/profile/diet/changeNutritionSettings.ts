import { inOrder } from '@/helpers/inOrder';
import { setNutritionSettings } from '@/nutrition/api/nutritionSettings';
import type { NutritionSettings } from '@/nutrition/state/nutritionSettings';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';

type Change = Partial<Pick<NutritionSettings, 'dietType' | 'calorieRange'>>;

/** Changes the member's diet or calorie range, and leaves the other. Tells whether the server took it, and her if not. */
export const changeNutritionSettings =
  (change: Change) => async (dispatch: AppDispatch, getState: () => RootState) => {
    let isTaken = false;
    await inOrder('nutrition settings', () => {
      // Both are sent, so the other one has to be as the change before has left it.
      const { dietType, calorieRange } = { ...getState().offlineData.nutritionSettings, ...change };
      return dispatch(
        setNutritionSettings(dietType, calorieRange, () => {
          isTaken = true;
        }),
      );
    });
    if (!isTaken) dispatch(tellFailure());
    return isTaken;
  };

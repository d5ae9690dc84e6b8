import { Errors } from '@/constants/texts';
import { inOrder } from '@/helpers/inOrder';
import {
  getNutritionSettingsAction,
  setNutritionSettings,
} from '@/nutrition/api/nutritionSettings';
import type { NutritionSettings } from '@/nutrition/state/nutritionSettings';
import { alert } from '@/platform/alert';
import type { AppDispatch, RootState } from '@/store/store';

type Change = Partial<Pick<NutritionSettings, 'dietType' | 'calorieRange'>>;

/** Changes the member's diet or calorie range, and leaves the other. Tells whether the server took it, and her if not. */
export const changeNutritionSettings =
  (change: Change) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const isTaken = await inOrder('nutrition settings', async () => {
      const held = () => getState().offlineData.nutritionSettings;
      // Both are sent, so the other one has to be as the change before has left it.
      const { dietType, calorieRange } = { ...held(), ...change };
      const isHeld = () =>
        held().dietType?.id === dietType?.id && held().calorieRange?.id === calorieRange?.id;
      await dispatch(setNutritionSettings(dietType, calorieRange));
      // The server may have taken it although the answer was lost.
      if (!isHeld()) await dispatch(getNutritionSettingsAction());
      return isHeld();
    });
    if (!isTaken) alert(Errors.ERROR, Errors.GENERIC);
    return isTaken;
  };

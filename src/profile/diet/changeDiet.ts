import type { NutritionDietType } from '@/helpers/nutritionRecords';
import { setNutritionSettings } from '@/nutrition/api/nutritionSettings';
import { messagingService } from '@/platform/messagingService';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import type { AppDispatch, RootState } from '@/store/store';

/** Changes the member's diet, and leaves her calorie range. Tells whether the server took it. */
export const changeDiet =
  (diet: NutritionDietType) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { calorieRange } = getState().offlineData.nutritionSettings;
    let isTaken = false;
    await dispatch(
      setNutritionSettings(diet, calorieRange, () => {
        isTaken = true;
      }),
    );
    return isTaken;
  };

export function tellMessagingOfDiet({ type }: NutritionDietType) {
  const { DIET_TYPE } = analyticsProps;
  messagingService.logCustomEvent(analyticsEvent.PROFILE_DIET_TYPE_CHANGED, { [DIET_TYPE]: type });
  messagingService.setAttribute(DIET_TYPE, type);
}

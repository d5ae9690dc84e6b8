import type { NutritionCalorieRange, NutritionDietType } from '@/helpers/nutritionRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getNutritionSettings, setNutritionSettings } from './api/nutritionSettings';

type Report = () => void;

/** The member's diet and calorie range, and what she may choose from. */
export function useNutritionSettings() {
  const dispatch = useAppDispatch();
  const { dietType, calorieRange, availableDietTypes, availableCalorieRanges, isLoading } =
    useAppSelector(({ offlineData }) => offlineData.nutritionSettings);

  return {
    dietType,
    calorieRange,
    availableDietTypes,
    availableCalorieRanges,
    isLoading,
    /** Fetches them unless they were fetched before, and does not wait for it. */
    getNutritionSettings: async () => {
      dispatch(getNutritionSettings());
    },
    setDietType: (diet: NutritionDietType, onSuccess?: Report, onFailure?: Report) =>
      dispatch(setNutritionSettings(diet, calorieRange, onSuccess, onFailure)),
    setCalorieRange: (range: NutritionCalorieRange, onSuccess?: Report, onFailure?: Report) =>
      dispatch(setNutritionSettings(dietType, range, onSuccess, onFailure)),
  };
}

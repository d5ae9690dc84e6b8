import { getCaloriesCategory } from '@/helpers/calorieRanges';
import type { RootState } from '@/store/store';

/** The member's diet and calories by the names that the REST API has for them. */
export const searchFilters = ({ offlineData }: RootState) => ({
  diet: offlineData.diet ?? offlineData.nutritionSettings.dietType?.type.toLowerCase(),
  calorieRange: getCaloriesCategory(offlineData.calories),
});

import type { RootState } from '@/store/store';
import { fetchMeal } from './fetchMeal';

/**
 * For `useFetched`: a meal by its id. With `adaptCalorieRange` it comes in the version that suits the member's calorie
 * range, if there is one.
 */
export const fetchOpenedMeal =
  (mealId: string, adaptCalorieRange: boolean) =>
  async (_dispatch: unknown, getState: () => RootState) => {
    const meal = await fetchMeal(mealId);
    if (!meal) return [new Error('Fetch Meal Failed'), null] as const;

    const { calorieRange } = getState().offlineData.nutritionSettings;
    const suits = ({ calorieRange: range }: typeof meal) => range?.id === calorieRange?.id;
    const isOther = adaptCalorieRange && calorieRange && meal.calorieRange && !suits(meal);
    const version = isOther && meal.variations?.find(suits);
    return [null, { data: (version && (await fetchMeal(version.id))) || meal }] as const;
  };

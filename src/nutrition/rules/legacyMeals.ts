import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { isNameFound } from '@/helpers/texts';
import type { LegacyMealPlanMeal } from '../state/LegacyMealPlanMeal';

type Entry = Pick<LegacyMealPlanMeal, 'meal'>;

/** The entries whose meal has the text in its name; all of them without one. */
export const mealsNamed = <Item extends Entry>(entries: readonly Item[], text?: string | null) =>
  entries.filter(({ meal }) => isNameFound(meal.name, text));

/** An older meal as the meal screen takes it. It comes without its ingredients. */
export function nutritionMealOf({ meal, time_slot, favourite }: LegacyMealPlanMeal): NutritionMeal {
  return {
    id: String(meal.id),
    name: meal.name,
    imageUrl: meal.image ?? meal.thumbnail,
    cookingTime: meal.cook_time,
    timeSlot: time_slot,
    isNew: meal.is_new,
    isFavourite: favourite,
    totalCalories: meal.calories ?? 0,
    totalProtein: 0,
    totalCarbs: 0,
    totalFat: 0,
  };
}

/** The nutrition API, which has her plan and what she likes, knows nothing of it. */
export const isLegacyMeal = ({ id }: Pick<NutritionMeal, 'id'>) => /^\d+$/.test(id);

/** By name. Capitals come first, as on the server. */
export const sortedByMeal = <Item extends Entry>(entries: readonly Item[]) =>
  [...entries].sort(
    (a, b) => Number(a.meal.name > b.meal.name) - Number(a.meal.name < b.meal.name),
  );

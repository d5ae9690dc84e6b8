import { sum } from '@/helpers/lists';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { isSameEntry } from './mealSlots';
import type { MealCalorieOption } from './mealVariations';

/** The version that the member eats: the planned variation, or the recipe itself. */
export const eatenVersion = (meal: NutritionMeal): NutritionMeal =>
  meal.variations?.find(({ id }) => id === meal.variationId) ?? meal;

/** A version that she has chosen for a meal of the day, until the server has answered. */
export type PendingVersion = { meal: NutritionMeal; option: MealCalorieOption };

/** The calories of a day. */
export const dayTotal = (meals: readonly NutritionMeal[], pending?: PendingVersion) =>
  sum(
    meals.map((meal) =>
      pending && isSameEntry(meal, pending.meal)
        ? pending.option.calories
        : eatenVersion(meal).totalCalories,
    ),
  );

/** The sizes in which she can eat a planned meal, the lightest first. */
export const plannedOptions = (meal: NutritionMeal): MealCalorieOption[] =>
  [
    { mealId: meal.id, calories: meal.totalCalories },
    ...(meal.variations ?? []).map(({ id, totalCalories }) => ({
      mealId: meal.id,
      variationId: id,
      calories: totalCalories,
    })),
  ].sort((a, b) => a.calories - b.calories);

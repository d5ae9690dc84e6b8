import type { MeasurementSystem } from '@/constants/enums';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { getIngredientsForMeal } from './ingredients';
import { isMeal, isUserCreatedMeal } from './itemKinds';

/**
 * A meal as the editor takes it: in the member's units, and with the amounts of all servings, which is how she writes a
 * recipe. What is not her own becomes a copy.
 */
export function recipeForEditor(meal: NutritionMeal, system?: MeasurementSystem): NutritionMeal {
  const servingSize = meal.servingSize || 1;
  const ingredients = (meal.ingredients ?? []).map((entry) =>
    isMeal(entry) ? entry : { ...entry, amount: entry.amount * servingSize },
  );
  return {
    ...meal,
    servingSize,
    name: isUserCreatedMeal(meal) ? meal.name : `${meal.name} Copy`,
    ingredients: getIngredientsForMeal({ ingredients }, system),
  };
}

/*
 * Takes the totals of the whole recipe and divides them by its servings, counting a missing or
 * zero serving size as one.
 */
import { roundToUpperBound } from '@/helpers/numbers';
import type { CyorMealRecipe } from '../state/cyor/Cyor';
import { getNutritionTotalsByIngredients } from './nutritionTotals';

type Totals = ReturnType<typeof getNutritionTotalsByIngredients>;

/** What one serving of the recipe in the editor holds. */
export function servingTotals({
  ingredients,
  servingSize,
}: Pick<CyorMealRecipe, 'ingredients' | 'servingSize'>) {
  // Amounts in the editor are in the units she sees, so true keeps ounces from being read as
  // stored grams.
  const totals = getNutritionTotalsByIngredients(ingredients, true);
  const perServing = Object.entries(totals).map(([name, total]) => [
    name,
    roundToUpperBound(total / (servingSize || 1)),
  ]);
  return Object.fromEntries(perServing) as Totals;
}

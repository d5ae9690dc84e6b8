import type { MealIngredient, NutritionInformation } from '../../src/helpers/nutritionRecords';

// The app reckons in the same way, so that a recipe has the same calories before and after it is saved.

const GRAMS: Record<string, number> = { tbsp: 15, tsp: 5, cups: 240 };

/** How many times a line of a recipe holds the values of its ingredient. */
function portions({ ingredient, unit, amount }: MealIngredient) {
  if (ingredient.id.includes('user.')) return amount;
  const size = unit === 'number_of_items' ? ingredient.servingSize || 1 : (GRAMS[unit] ?? 1);
  return (amount * size) / 100;
}

function total(lines: readonly MealIngredient[], nutrient: keyof NutritionInformation) {
  const values = lines.map((line) =>
    Number((Number(line.ingredient.nutritionInformation[nutrient]) * portions(line)).toFixed(2)),
  );
  return Math.ceil(Number(values.reduce((sum, value) => sum + value, 0).toFixed(6)));
}

export const totalsOf = (lines: readonly MealIngredient[]) => ({
  totalCalories: total(lines, 'calories'),
  totalProtein: total(lines, 'protein'),
  totalCarbs: total(lines, 'carbs'),
  totalFat: total(lines, 'fat'),
});

import { present } from '@/helpers/lists';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { totalsOf } from './adjustedMeal';

const NO_VALUES = { calories: 0, protein: 0, carbs: 0, fat: 0 };

/** What stands for a field that nobody has filled in: screens reckon with it. */
const IF_MISSING: Record<string, unknown> = {
  ...NO_VALUES,
  amount: 0,
  unit: '',
  nutritionInformation: NO_VALUES,
};

const TOTALS = ['totalCalories', 'totalProtein', 'totalCarbs', 'totalFat'] as const;

/**
 * An answer of the nutrition API as its types have it: a line of a recipe goes with its ingredient, however deep it lies,
 * a value or an amount that is missing is none, and missing totals are those of the ingredients.
 */
export function withoutGaps(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) {
    return present(value)
      .filter(({ ingredient }) => ingredient !== null)
      .map((item) => withoutGaps(item));
  }
  if (typeof value === 'object' && value) {
    const record = Object.fromEntries(
      Object.entries(value).map(([field, held]) => [field, withoutGaps(held, field)]),
    );
    const missing = TOTALS.filter((total) => record[total] === null);
    if (missing.length === 0) return record;
    const totals = totalsOf((record.ingredients as NutritionMeal['ingredients']) ?? []);
    return { ...record, ...Object.fromEntries(missing.map((total) => [total, totals[total]])) };
  }
  return value ?? IF_MISSING[name] ?? value;
}

import { present } from '@/helpers/lists';

const NO_VALUES = { calories: 0, protein: 0, carbs: 0, fat: 0 };

/** What stands for a field that nobody has filled in: screens reckon with it. */
const IF_MISSING: Record<string, unknown> = {
  ...NO_VALUES,
  amount: 0,
  unit: '',
  nutritionInformation: NO_VALUES,
  totalCalories: 0,
  totalProtein: 0,
  totalCarbs: 0,
  totalFat: 0,
};

/**
 * An answer of the nutrition API as its types have it: a line of a recipe goes with its ingredient, however deep it lies,
 * and a value, a total or an amount that is missing is none.
 */
export function withoutGaps(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) {
    return present(value)
      .filter(({ ingredient }) => ingredient !== null)
      .map((item) => withoutGaps(item));
  }
  if (typeof value === 'object' && value) {
    return Object.fromEntries(
      Object.entries(value).map(([field, held]) => [field, withoutGaps(held, field)]),
    );
  }
  return value ?? IF_MISSING[name] ?? value;
}

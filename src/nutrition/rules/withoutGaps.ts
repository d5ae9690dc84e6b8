import { present } from '@/helpers/lists';

const NO_VALUES = { calories: 0, protein: 0, carbs: 0, fat: 0 };

/**
 * An answer of the nutrition API without what has gone from its lists, however deep they lie. A line of a recipe goes
 * with its ingredient, and an ingredient whose values are missing has none.
 */
export function withoutGaps(value: unknown, name?: string): unknown {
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
  return value ?? (name === 'nutritionInformation' ? NO_VALUES : value);
}

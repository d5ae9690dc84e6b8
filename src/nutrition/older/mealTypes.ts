import { timeSlotToBEFormat } from '../rules/eatingTimes';

/** The times of the day in the order and with the names of the older search. */
export const mealTypes = ['breakfast', 'lunch', 'snack', 'post-workout', 'dinner'] as const;

type MealType = (typeof mealTypes)[number];

const displayNames: Record<MealType, string> = {
  breakfast: 'Breakfast',
  lunch: 'Lunch',
  snack: 'Snack / Dessert',
  'post-workout': 'Post Workout',
  dinner: 'Dinner',
};

const searchHeaderNames: Record<MealType, string> = {
  breakfast: 'Breakfasts',
  lunch: 'Lunches',
  snack: 'Snacks & Desserts',
  'post-workout': 'Post Workout',
  dinner: 'Dinners',
};

/** The time of the day that a link or a record names; undefined for any other text. */
const typeOf = (slot?: string | null) =>
  mealTypes.find((type) => type === timeSlotToBEFormat(slot ?? ''));

export function mealTypeName(slot?: string | null) {
  const type = typeOf(slot);
  return type && displayNames[type];
}

export function searchHeaderName(slot?: string) {
  const type = typeOf(slot);
  return type ? searchHeaderNames[type] : 'Meals';
}

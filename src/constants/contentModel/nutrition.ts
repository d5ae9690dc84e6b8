import type { ValueOf } from '../valueOf';

export const NUTRITION_TAB_DOCUMENT_TYPE = {
  Allergen: 'nutrition-allergen',
  FoodType: 'nutrition-food-type',
  Ingredient: 'nutrition-ingredient',
  DetailedIngredient: 'nutrition-detailed-ingredient',
  IngredientGroup: 'nutrition-ingredient-group',
  Information: 'nutrition-information',
  CalorieRange: 'nutrition-calorie-range',
  Meal: 'nutrition-meal',
  DietType: 'nutrition-diet-type',
} as const;
export type NUTRITION_TAB_DOCUMENT_TYPE = ValueOf<typeof NUTRITION_TAB_DOCUMENT_TYPE>;

export const NUTRITION_MEASUREMENT_TYPE = {
  Grams: 'grams',
  Milliliters: 'ml',
} as const;
export type NUTRITION_MEASUREMENT_TYPE = ValueOf<typeof NUTRITION_MEASUREMENT_TYPE>;

export const NUTRITION_EXTENDED_MEASUREMENT_TYPE = {
  Grams: 'grams',
  Milliliters: 'ml',
  TableSpoon: 'tbsp',
  TeaSpoon: 'tsp',
  NumberOfItems: 'number_of_items',
  Cups: 'cups',
  Ounces: 'ounces',
  FlOunces: 'fl_ounces',
  Other: 'other',
} as const;
export type NUTRITION_EXTENDED_MEASUREMENT_TYPE = ValueOf<
  typeof NUTRITION_EXTENDED_MEASUREMENT_TYPE
>;

export const NUTRITION_EATING_TIME = {
  Breakfast: 'breakfast',
  Lunch: 'lunch',
  Dinner: 'dinner',
  SnacksAndDesserts: 'snack',
  PostWorkout: 'post-workout',
} as const;
export type NUTRITION_EATING_TIME = ValueOf<typeof NUTRITION_EATING_TIME>;

export const NUTRITION_SECTION_TYPE = {
  Recipes: 'nutrition-tab-recipes-section',
} as const;
export type NUTRITION_SECTION_TYPE = ValueOf<typeof NUTRITION_SECTION_TYPE>;

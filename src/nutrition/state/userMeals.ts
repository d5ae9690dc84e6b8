import type { NutritionMeal } from '@/helpers/nutritionRecords';
import {
  DELETE_USER_RECIPE,
  GET_USER_CREATED_MEALS,
  USER_MEAL_CREATED,
  USER_MEAL_UPDATED,
} from '@/store/actionTypes';

// What becomes of the recipes that the member writes herself. Several reducers answer.

export const storeUserCreatedMeals = (meals: NutritionMeal[]) =>
  ({ type: GET_USER_CREATED_MEALS, payload: meals }) as const;
export const userMealCreated = (meal: NutritionMeal) =>
  ({ type: USER_MEAL_CREATED, payload: { meal } }) as const;
/** It changes wherever the recipe is held: among her own, the favourites, and on planned days. */
export const userMealUpdated = (meal: NutritionMeal) =>
  ({ type: USER_MEAL_UPDATED, payload: { meal } }) as const;
/** The recipe editor forgets it too. */
export const userRecipeDeleted = (mealId: string) =>
  ({ type: DELETE_USER_RECIPE, payload: mealId }) as const;

/** Meals with a recipe as she has rewritten it. What the editor does not know, such as the heart, stays. */
export const withRewritten = (meals: readonly NutritionMeal[], meal: NutritionMeal) =>
  meals.map((held) => (held.id === meal.id ? { ...held, ...meal } : held));

export const withoutMeal = (meals: readonly NutritionMeal[], mealId: string) =>
  meals.filter(({ id }) => id !== mealId);

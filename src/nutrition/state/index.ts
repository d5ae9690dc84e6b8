/*
 * Gathers the reducers of the nutrition feature in one object, each under the key that names its
 * slice.
 */
import { cyorReducer } from './cyor/cyorReducer';
import { mealPlanReducer } from './mealPlan';
import { mealsReducer } from './meals';
import { nutritionReducer } from './nutrition';
import { userIngredientReducer } from './userIngredient';

export const nutritionSlices = {
  meals: mealsReducer,
  mealPlan: mealPlanReducer,
  nutrition: nutritionReducer,
  cyor: cyorReducer,
  userIngredient: userIngredientReducer,
};

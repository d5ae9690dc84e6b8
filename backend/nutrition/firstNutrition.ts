import { firstFavouriteMeals } from './favourites';
import { firstOwnIngredients, firstOwnMeals } from './ownRecipes';
import { firstMealPlans } from './plan';
import { firstChoices } from './settings';

/** What members have of their own in nutrition, by member. */
export const firstNutrition = () => ({
  nutritionChoices: firstChoices(),
  favouriteMeals: firstFavouriteMeals(),
  mealPlans: firstMealPlans(),
  ownMeals: firstOwnMeals(),
  ownIngredients: firstOwnIngredients(),
});

import { useAppSelector } from '@/store/hooks';

// What nutrition screens find of the data behind them.

export { useCreateYourMealRecipe } from './useCreateYourMealRecipe';
export { useFavouritesMeals } from './useFavouritesMeals';
export { mealTypes, newTimeSlots, useMealPlans } from './useMealPlans';
export { useNutritionMeal } from './useNutritionMeal';
export { useNutritionSettings } from './useNutritionSettings';
export { useOpenedMeal } from './useOpenedMeal';
export { useSearchMeals } from './useSearchMeals';
export { useUserCreatedMeals } from './useUserCreatedMeals';

/** Empty: what the recipe editor offers is in its own slice. */
export const useIngredients = () => ({
  ingredients: useAppSelector(({ nutrition }) => nutrition.ingredients),
  userCreatedIngredients: useAppSelector(({ nutrition }) => nutrition.userCreatedIngredients),
});

/** Empty: the list of a week is in the slice of the older meals. */
export const useShoppingList = () => ({
  shoppingList: useAppSelector(({ nutrition }) => nutrition.shoppingList),
});

import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadFavouriteMeals, toggleFavouriteMeal } from './api/favouriteMeals';

/** The member's favourite meals, which are missing until somebody loads them, and what she does with them. */
export function useFavouritesMeals() {
  const dispatch = useAppDispatch();
  const favouriteMeals = useAppSelector(({ nutrition }) => nutrition.favouriteMeals);
  const allFavouriteMealsFetched = useAppSelector(
    ({ nutrition }) => nutrition.allFavouriteMealsFetched,
  );
  const fetchingFavourites = useAppSelector(({ nutrition }) => nutrition.fetchingFavourites);

  return {
    favouriteMeals,
    allFavouriteMealsFetched,
    fetchingFavourites,
    getFavouriteMeals: () => dispatch(loadFavouriteMeals()),
    /** Tells whether the server took the change. A refusal is said, and undone. */
    toggleMealFavourite: async (meal: NutritionMeal | undefined, isFavouriteNow: boolean) =>
      meal && dispatch(toggleFavouriteMeal(meal, isFavouriteNow)),
    isFavourite: (mealId: string) => favouriteMeals?.some(({ id }) => id === mealId) ?? false,
  };
}

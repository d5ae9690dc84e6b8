/*
 * Gives a card the state of its heart and the function that flips it. Both branches read the state
 * from shared hooks and not from the item, so cards of the same meal or workout agree after a
 * change. Meals are toggled through their own hook, workouts by a dispatch.
 */
import { useFavouritesMeals } from '@/nutrition/useFavouritesMeals';
import { useAppDispatch } from '@/store/hooks';
import { changeFavourite } from '@/workout/api/changeFavourite';
import { useFavouriteWorkouts } from '@/workout/state/useFavouriteWorkouts';
import type { Workout } from '@/workout/types';
import type { BackendItem, MealItem } from '../types';
import type { DrawableItem } from './convertSanityItemToGenericSectionItem';

/**
 * A meal without a calorie range does not pass, and is handled as a workout.
 */
const isMeal = (item: DrawableItem | MealItem): item is DrawableItem & MealItem =>
  'calorieRange' in item && Boolean(item.calorieRange);

/** The heart of a meal or a workout, which shows the same wherever it stands. */
export function useFavouriteHeart(item: DrawableItem | null, original?: BackendItem | null) {
  const dispatch = useAppDispatch();
  const workouts = useFavouriteWorkouts();
  const meals = useFavouritesMeals();

  if (item && isMeal(item)) {
    // The store keeps the meal, and nothing of this card.
    const { title: _title, onPress: _open, ...meal } = item;
    const isFavourite = meals.isFavourite(meal.id);
    return { isFavourite, toggle: () => meals.toggleMealFavourite(meal, isFavourite) };
  }

  // Ids may come as text, while the favourites are compared as numbers. With no original item this
  // is NaN, which equals no workout's id.
  const isFavourite = workouts.includes(Number(original?.djangoItemId));
  const toggle = () => {
    const workout = original?.djangoItemData as Workout | undefined;
    // Without the workout's data a press does nothing.
    if (workout) dispatch(changeFavourite(workout, !isFavourite));
  };
  return { isFavourite, toggle };
}

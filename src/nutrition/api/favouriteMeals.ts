import { Errors } from '@/constants/texts';
import type { NutritionChangeResult, NutritionMeal } from '@/helpers/nutritionRecords';
import { alert } from '@/platform/alert';
import type { AppDispatch } from '@/store/store';
import {
  addMealToFavourite,
  fetchingFavourites,
  removeMealFromFavourite,
  storeFavouriteMeals,
} from '../state/nutrition';
import { mealFields } from './mealFields';
import { sendNutritionQuery } from './sendNutritionQuery';

export const getAllFavouriteMeals = () =>
  sendNutritionQuery<NutritionMeal[]>('getFavouriteMeals', GET_FAVOURITES, null, 'favouriteMeals');

/** Whether the server took it; undefined when the call failed. */
export const addFavouriteMeal = async (mealId: string) =>
  (
    await sendNutritionQuery<NutritionChangeResult>(
      'addFavouriteMeal',
      ADD_FAVOURITE,
      { mealId },
      'favouriteMeal',
    )
  )?.success;

/** As `addFavouriteMeal`. */
export const removeFavouriteMeal = async (mealId: string) =>
  (
    await sendNutritionQuery<NutritionChangeResult>(
      'removeFavouriteMeal',
      REMOVE_FAVOURITE,
      { mealId },
      'unfavouriteMeal',
    )
  )?.success;

/** Loads the member's favourite meals. Those that are there stay when it fails. */
export const loadFavouriteMeals = () => async (dispatch: AppDispatch) => {
  dispatch(fetchingFavourites());
  dispatch(storeFavouriteMeals(await getAllFavouriteMeals()));
};

/** The heart changes at once, and back again when the server does not take the change. */
export const toggleFavouriteMeal =
  (meal: NutritionMeal, isFavouriteNow: boolean) => async (dispatch: AppDispatch) => {
    const favourite = { ...meal, isFavourite: true };
    const add = () => dispatch(addMealToFavourite(favourite));
    const remove = () => dispatch(removeMealFromFavourite(meal));
    const [change, undo, send] = isFavouriteNow
      ? [remove, add, removeFavouriteMeal]
      : [add, remove, addFavouriteMeal];

    change();
    const isTaken = await send(meal.id);
    if (!isTaken) {
      undo();
      alert(Errors.ERROR, Errors.GENERIC);
    }
    return isTaken;
  };

const GET_FAVOURITES = `
  query getFavouriteMeals {
    Nutrition {
      favouriteMeals { ${mealFields} }
    }
  }
`;

const ADD_FAVOURITE = `
  query addFavouriteMeal($mealId: String!) {
    Nutrition {
      favouriteMeal(mealId: $mealId) { success itemId message }
    }
  }
`;

const REMOVE_FAVOURITE = `
  query removeFavouriteMeal($mealId: String!) {
    Nutrition {
      unfavouriteMeal(mealId: $mealId) { success itemId message }
    }
  }
`;

import { inOrder, isChanging } from '@/helpers/inOrder';
import type { NutritionChangeResult, NutritionMeal } from '@/helpers/nutritionRecords';
import { tokenStore } from '@/services/api/tokenStore';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import {
  addMealToFavourite,
  fetchingFavourites,
  removeMealFromFavourite,
  storeFavouriteMeals,
} from '../state/nutrition';
import { fetchNutritionList } from './fetchNutritionList';
import { mealFields } from './mealFields';
import { sendNutritionChange } from './sendNutritionQuery';

export const getAllFavouriteMeals = () =>
  fetchNutritionList<NutritionMeal>('getFavouriteMeals', GET_FAVOURITES, null, 'favouriteMeals');

/** Whether the server took it; undefined when the call failed. */
export const addFavouriteMeal = async (mealId: string) =>
  (
    await sendNutritionChange<NutritionChangeResult>(
      'addFavouriteMeal',
      ADD_FAVOURITE,
      { mealId },
      'favouriteMeal',
    )
  )?.success;

/** As `addFavouriteMeal`. */
export const removeFavouriteMeal = async (mealId: string) =>
  (
    await sendNutritionChange<NutritionChangeResult>(
      'removeFavouriteMeal',
      REMOVE_FAVOURITE,
      { mealId },
      'unfavouriteMeal',
    )
  )?.success;

const heartOf = ({ id }: Pick<NutritionMeal, 'id'>) => `heart ${tokenStore.session} ${id}`;

/** The hearts that the server has answered, one for each press. */
const answered: string[] = [];
/** What the server has, for hearts that she has pressed. */
const onServer = new Map<string, boolean>();

/** For `useFetched`: loads the member's favourite meals. Those that are there stay when it fails. */
export const loadFavouriteMeals =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(fetchingFavourites());
    const before = answered.length;
    const meals = await getAllFavouriteMeals();
    // The list may be older than a heart that she has pressed meanwhile.
    const isNewer = (meal: NutritionMeal) =>
      isChanging(heartOf(meal)) || answered.includes(heartOf(meal), before);
    const held = (getState().nutrition.favouriteMeals ?? []).filter(isNewer);
    dispatch(storeFavouriteMeals(meals && [...meals.filter((meal) => !isNewer(meal)), ...held]));
    return meals
      ? ([null, { data: meals }] as const)
      : ([new Error('Her favourites did not come'), null] as const);
  };

/**
 * The heart changes at once, and back again when the server does not take the change. Tells whether it did; undefined
 * when the call failed.
 */
export const toggleFavouriteMeal =
  (meal: NutritionMeal, isFavouriteNow: boolean) => async (dispatch: AppDispatch) => {
    const heart = heartOf(meal);
    const show = (isFavourite: boolean) =>
      dispatch(
        isFavourite ? addMealToFavourite({ ...meal, isFavourite }) : removeMealFromFavourite(meal),
      );

    if (!isChanging(heart)) onServer.set(heart, isFavouriteNow);
    show(!isFavouriteNow);
    const send = isFavouriteNow ? removeFavouriteMeal : addFavouriteMeal;
    // As an action it is not sent any more when she has left while it waited.
    const isTaken = await inOrder(heart, () => dispatch(() => send(meal.id)));
    answered.push(heart);
    if (isTaken) {
      onServer.set(heart, !isFavouriteNow);
    } else if (!isChanging(heart)) {
      // When an earlier press has failed too, the heart is right again.
      if (onServer.get(heart) === isFavouriteNow) {
        show(isFavouriteNow);
        dispatch(tellFailure());
      }
      // The meal may have gone, or only the answer.
      dispatch(loadFavouriteMeals());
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

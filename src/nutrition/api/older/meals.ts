import { AppDefaults } from '@/constants/appDefaults';
import { makeQueryParams } from '@/helpers/requestParams';
import { path } from '@/services/api/path';
import type { AppDispatch, RootState } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { timeSlotToBEFormat } from '../../rules/eatingTimes';
import { isCreatedByUser } from '../../rules/itemKinds';
import { mealsNamed, sortedByMeal } from '../../rules/legacyMeals';
import { legacyMealsOf } from '../../state/cyor/preview';
import type { LegacyMealPlanMeal } from '../../state/LegacyMealPlanMeal';
import { storeFeaturedMeals, storeFoundMeals, storeMeals } from '../../state/meals';
import { fetchEntries } from './fetchEntries';
import { sendHeart, toggleFavouriteUserMeal } from './hearts';
import { searchFilters } from './searchFilters';

type StoreAction = ReturnType<typeof storeMeals | typeof storeFeaturedMeals>;

const loadMeals =
  (address: string, store: (meals: LegacyMealPlanMeal[]) => StoreAction) =>
  async (dispatch: AppDispatch) => {
    const [, response] = await fetchEntries(address);
    if (response) dispatch(store(response.data));
    else dispatch(tellFailure(AppDefaults.defaultErrorMessage));
  };

export const getMeals = (calorieRange: string, dietType: string) =>
  loadMeals(
    path`/meals/meal-plan-meals/?calorie_range=${calorieRange}&diet_type=${dietType}`,
    storeMeals,
  );

export const getFeaturedMeals = (calorieRange: string, dietType: string) =>
  loadMeals(
    path`/meals/meal-plan-meals/featured/?calorie_range=${calorieRange}&diet_type=${dietType}`,
    storeFeaturedMeals,
  );

export const getAllMeals = () => loadMeals('/meals/meal-plan-meals/', storeMeals);

const changeHeart = (entry: LegacyMealPlanMeal, isFavourite: boolean) => {
  const { meal, date } = entry;
  if (isCreatedByUser(meal)) {
    return toggleFavouriteUserMeal({ item: meal, value: isFavourite, mealPlanMeal: entry.id });
  }
  // An entry of her plan has an id of its own, which the list of meals does not know.
  const id = (date ? meal.meal_plan_meals?.[0] : undefined) ?? entry.id;
  return sendHeart(path`/meals/meal-plan-meals/${id}/`, entry, isFavourite);
};

/** The heart changes once the server has taken it. */
export const addFavouriteMeal = (entry: LegacyMealPlanMeal) => changeHeart(entry, true);
/** As `addFavouriteMeal`. */
export const removeFavouriteMeal = (entry: LegacyMealPlanMeal) => changeHeart(entry, false);

/** Shows what the server found, and among it her own recipes that fit the search. */
export const storeMealSearchResults =
  (found: {
    data: LegacyMealPlanMeal[];
    searchText?: string;
    filterSlot?: string | null;
    filterFavourites?: boolean;
  }) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { data, searchText, filterSlot, filterFavourites } = found;
    const own = mealsNamed(legacyMealsOf(getState().cyor), searchText).filter(
      ({ time_slot, favourite }) =>
        (!filterSlot || timeSlotToBEFormat(time_slot ?? '') === timeSlotToBEFormat(filterSlot)) &&
        (!filterFavourites || favourite),
    );
    dispatch(storeFoundMeals(own.length ? sortedByMeal([...data, ...own]) : data));
  };

export type LegacyMealSearch = {
  searchText: string;
  filterSlot?: string;
  filterFavourites: boolean;
};

/**
 * Looks for meals of her diet and her calories. Tells whether they came; undefined when she has asked for something else
 * since, or has left.
 */
export const findMeals =
  (search: LegacyMealSearch) => async (dispatch: AppDispatch, getState: () => RootState) => {
    latestSearch = search;
    const { diet, calorieRange } = searchFilters(getState());
    const query = makeQueryParams({
      q: search.searchText,
      diet_type: diet,
      calorie_range: calorieRange,
      time_slot: search.filterSlot,
      // The key alone marks the filter.
      favourites: search.filterFavourites ? '' : undefined,
    });
    const [, response] = await fetchEntries(`/meals/meal-plan-meals/?${query}`);
    if (latestSearch !== search) return undefined;
    if (response) dispatch(storeMealSearchResults({ ...search, data: response.data }));
    return response !== null;
  };

let latestSearch: LegacyMealSearch | undefined;

/** The answer to a search that is still on its way changes nothing any more. */
export const forgetSearch = () => {
  latestSearch = undefined;
};

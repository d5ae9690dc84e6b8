import { present } from '@/helpers/lists';
import type { NutritionMeal, NutritionMealSearchPage } from '@/helpers/nutritionRecords';
import type { AppDispatch, RootState } from '@/store/store';
import { searchMeals } from '../rules/meals';
import {
  clearSearchMeals,
  searchMealsFailed,
  setSearchMealsLoading,
  storeSearchMeals,
} from '../state/mealSearch';
import type { Nutrition } from '../state/nutrition';
import { loadFavouriteMeals } from './favouriteMeals';
import { loadUserCreatedMeals } from './loadUserCreatedMeals';
import { mealFields } from './mealFields';
import { sendNutritionQuery } from './sendNutritionQuery';

/** A page of recipes, counted from 1; undefined when it did not come. */
export const getNutritionMeals = (
  pageSize: number,
  pageNumber: number,
  dietTypeId?: string | null,
  searchQuery?: string | null,
  timeSlot?: string | null,
  calorieRangeId?: string | null,
) =>
  sendNutritionQuery<NutritionMealSearchPage>(
    'searchNutritionMeals',
    SEARCH_MEALS,
    { pageSize, pageNumber, searchQuery, dietTypeId, timeSlot, calorieRangeId },
    'searchMeals',
  );

const SEARCH_MEALS = `
  query searchNutritionMeals(
    $pageSize: Int, $pageNumber: Int, $searchQuery: String,
    $dietTypeId: String, $timeSlot: String, $calorieRangeId: String
  ) {
    Nutrition {
      searchMeals(
        pageSize: $pageSize, pageNumber: $pageNumber, searchQuery: $searchQuery,
        dietTypeId: $dietTypeId, timeSlot: $timeSlot, calorieRangeId: $calorieRangeId
      ) {
        meals { ${mealFields} }
        userMeals { ${mealFields} }
        pagingInfo { pageSize pageNumber searchQuery totalPages }
      }
    }
  }
`;

/** Counts the searches: what she asked for last wins over an answer that is still on its way. */
let latest = 0;

/** `refetch`: a new search, whose results replace the former ones. */
export const searchMealsAction =
  (
    dietTypeId: string | null | undefined,
    pageSize: number,
    pageNumber: number,
    timeSlot: string | null | undefined,
    searchQuery: string | null | undefined,
    calorieRangeId: string | null | undefined,
    refetch = false,
  ) =>
  async (dispatch: AppDispatch) => {
    latest += 1;
    const search = latest;
    dispatch(setSearchMealsLoading(true));
    // Favourites are no time slot of the server's, and are searched on the device.
    if (timeSlot !== 'favourite') {
      const page = await getNutritionMeals(
        pageSize,
        pageNumber,
        dietTypeId,
        searchQuery,
        timeSlot,
        calorieRangeId,
      );
      if (search !== latest) return;
      const data = [...present(page?.userMeals), ...present(page?.meals)];
      dispatch(
        page
          ? storeSearchMeals({ data, refetch, pageNumber: refetch ? 2 : pageNumber + 1 })
          : searchMealsFailed(refetch),
      );
    }
    dispatch(setSearchMealsLoading(false));
  };

type Asked = {
  dietTypeId?: string | null;
  timeSlot?: string | null;
  searchQuery?: string | null;
  calorieRangeId?: string | null;
};

/** The next page, unless one is on its way; or a new search, which does not wait for anything. */
export const searchInCatalogue =
  ({ dietTypeId, timeSlot, searchQuery, calorieRangeId }: Asked, refetch = false) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { isLoading, pageSize, pageNumber } = getState().nutrition.searchMeals;
    if (isLoading && !refetch) return;
    const page = refetch ? 1 : pageNumber;
    await dispatch(
      searchMealsAction(dietTypeId, pageSize, page, timeSlot, searchQuery, calorieRangeId, refetch),
    );
  };

/** Takes back a search that still runs. */
const endSearch = () => (dispatch: AppDispatch) => {
  latest += 1;
  dispatch(setSearchMealsLoading(false));
};

/** Shows what is found among the meals that are held. Those that the search needs are loaded first. */
const searchHeld =
  (find: (held: Nutrition) => NutritionMeal[], { favourites = false, own = false }) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(endSearch());
    const search = latest;
    const { allFavouriteMealsFetched, userCreatedMealsFetched } = getState().nutrition;
    const loads = [
      favourites && !allFavouriteMealsFetched && loadFavouriteMeals(),
      own && !userCreatedMealsFetched && loadUserCreatedMeals(),
    ].filter((load) => load !== false);
    let hasFailed = false;
    if (loads.length > 0) {
      dispatch(setSearchMealsLoading(true));
      const answers = await Promise.all(loads.map((load) => dispatch(load)));
      if (search !== latest) return;
      hasFailed = answers.some(([failure]) => failure);
      dispatch(setSearchMealsLoading(false));
    }
    const data = find(getState().nutrition);
    dispatch(storeSearchMeals({ data, refetch: true, pageNumber: 1 }));
    if (hasFailed) dispatch(searchMealsFailed(false));
  };

export const searchInFavourites = (timeSlot?: string | null, text?: string | null) =>
  searchHeld(({ favouriteMeals = [] }) => searchMeals(favouriteMeals, timeSlot, text), {
    favourites: true,
  });

export const searchInUserCreated = (
  timeSlot?: string | null,
  text?: string | null,
  favouritesOnly = false,
) =>
  searchHeld(
    ({ userCreatedMeals, favouriteMeals, allFavouriteMealsFetched }) => {
      const hearts = new Set(favouriteMeals?.map(({ id }) => id));
      const meals = allFavouriteMealsFetched
        ? userCreatedMeals.map((meal) => ({ ...meal, isFavourite: hearts.has(meal.id) }))
        : userCreatedMeals;
      return searchMeals(meals, timeSlot, text, favouritesOnly);
    },
    { favourites: favouritesOnly, own: true },
  );

export const leaveSearch = () => (dispatch: AppDispatch) => {
  dispatch(endSearch());
  dispatch(clearSearchMeals());
};

import type { NutritionMeal, NutritionMealSearchPage } from '@/helpers/nutritionRecords';
import type { AppDispatch, RootState } from '@/store/store';
import { searchMeals } from '../rules/meals';
import {
  clearSearchMeals,
  searchMealsFailed,
  setSearchMealsLoading,
  storeSearchMeals,
} from '../state/mealSearch';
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
      const data = [...(page?.userMeals ?? []), ...(page?.meals ?? [])];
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

const showFound = (data: NutritionMeal[]) => (dispatch: AppDispatch) => {
  dispatch(endSearch());
  dispatch(storeSearchMeals({ data, refetch: true, pageNumber: 1 }));
};

export const searchInFavourites =
  (timeSlot?: string | null, text?: string | null) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { favouriteMeals = [] } = getState().nutrition;
    dispatch(showFound(searchMeals(favouriteMeals, timeSlot, text)));
  };

export const searchInUserCreated =
  (timeSlot?: string | null, text?: string | null, favouritesOnly = false) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { userCreatedMeals, favouriteMeals, allFavouriteMealsFetched } = getState().nutrition;
    const hearts = new Set(favouriteMeals?.map(({ id }) => id));
    const meals = allFavouriteMealsFetched
      ? userCreatedMeals.map((meal) => ({ ...meal, isFavourite: hearts.has(meal.id) }))
      : userCreatedMeals;
    dispatch(showFound(searchMeals(meals, timeSlot, text, favouritesOnly)));
  };

export const leaveSearch = () => (dispatch: AppDispatch) => {
  dispatch(endSearch());
  dispatch(clearSearchMeals());
};

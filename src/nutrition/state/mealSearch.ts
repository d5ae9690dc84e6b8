/*
 * Holds the results of the paged meal search and what is needed to ask for the next page. A call
 * is framed by `setSearchMealsLoading(true)` and `(false)`, with `storeSearchMeals` or
 * `searchMealsFailed` in between, as neither of these ends the loading. Pages add up until a
 * refetch or a clear empties them. Rewritten and deleted recipes are followed too, so held results
 * do not go stale.
 */
import { createReducer } from '@reduxjs/toolkit';
import { uniqBy } from '@/helpers/lists';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import {
  CHANGE_SEARCH_TIME_SLOT,
  CLEAR_SEARCH_MEALS,
  DELETE_USER_RECIPE,
  GET_SEARCH_MEALS,
  SEARCH_MEALS_FAILED,
  SET_SEARCH_FOR,
  SET_SEARCH_MEAL_LOADING,
  USER_MEAL_UPDATED,
} from '@/store/actionTypes';
import {
  type userMealUpdated,
  type userRecipeDeleted,
  withoutMeal,
  withRewritten,
} from './userMeals';

export type MealSearch = {
  data: NutritionMeal[];
  searchTimeSlot: string | null;
  /**
   * No action here changes it. A page with fewer meals than this counts as the last one.
   */
  pageSize: number;
  /** The page to ask for next. */
  pageNumber: number;
  hasMore: boolean;
  isLoading: boolean;
  /** The last call brought nothing. Results of earlier pages are still there. */
  hasFailed: boolean;
  /** A tab of the recipe book. As for the time slot, the search screen goes by its own parameters. */
  searchFor?: string | null;
};

export const setSearchMealsLoading = (isLoading: boolean) =>
  ({ type: SET_SEARCH_MEAL_LOADING, payload: isLoading }) as const;
export const changeSearchTimeSlotAction = (timeSlot?: string | null) =>
  ({ type: CHANGE_SEARCH_TIME_SLOT, payload: timeSlot ?? null }) as const;
/** `refetch`: a new search, whose results replace the former ones. */
export const storeSearchMeals = (payload: {
  data: NutritionMeal[];
  refetch: boolean;
  /**
   * The page to ask for next, not the one that `data` came from: the reducer stores it as it is.
   */
  pageNumber: number;
}) => ({ type: GET_SEARCH_MEALS, payload }) as const;
export const searchMealsFailed = (refetch: boolean) =>
  ({ type: SEARCH_MEALS_FAILED, payload: { refetch } }) as const;
export const setSearchFor = (tab?: string | null) =>
  ({ type: SET_SEARCH_FOR, payload: tab }) as const;
export const clearSearchMeals = () => ({ type: CLEAR_SEARCH_MEALS }) as const;

const initialState: MealSearch = {
  data: [],
  searchTimeSlot: null,
  pageSize: 10,
  pageNumber: 1,
  hasMore: true,
  isLoading: false,
  hasFailed: false,
};

/**
 * Resets only the results and the paging. The time slot, the tab and the loading and failure flags
 * stay as they are.
 */
const noResults = { data: [], pageNumber: 1, hasMore: true };

export const mealSearchReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      SET_SEARCH_MEAL_LOADING,
      (search, { payload }: ReturnType<typeof setSearchMealsLoading>) => {
        search.isLoading = payload;
        // A new call clears the old failure. The end of a call does not, so the failure can still
        // be shown after loading stops.
        if (payload) search.hasFailed = false;
      },
    )
    .addCase(
      CHANGE_SEARCH_TIME_SLOT,
      (search, { payload }: ReturnType<typeof changeSearchTimeSlotAction>) => {
        search.searchTimeSlot = payload;
      },
    )
    .addCase(GET_SEARCH_MEALS, (search, { payload }: ReturnType<typeof storeSearchMeals>) => {
      const held = payload.refetch ? [] : search.data;
      // Her own recipes come with every page.
      search.data = uniqBy([...held, ...payload.data], ({ id }) => id);
      search.pageNumber = payload.pageNumber;
      // There is more only if the page was full and brought something new. With 10 held and a page
      // of 10, 3 of them known, 17 > 10 holds; if all 10 are known, 10 > 10 fails and the paging
      // stops instead of going on for ever.
      search.hasMore = payload.data.length >= search.pageSize && search.data.length > held.length;
      search.hasFailed = false;
    })
    .addCase(SEARCH_MEALS_FAILED, (search, { payload }: ReturnType<typeof searchMealsFailed>) => {
      search.hasFailed = true;
      // A failed new search must not leave the results of the former one. A failed later page
      // keeps results and page number, so the same page can be asked for again.
      if (payload.refetch) Object.assign(search, noResults);
    })
    .addCase(SET_SEARCH_FOR, (search, { payload }: ReturnType<typeof setSearchFor>) => {
      search.searchFor = payload;
    })
    .addCase(CLEAR_SEARCH_MEALS, (search) => {
      Object.assign(search, noResults);
    })
    // The results wait under the recipe that she opens from them.
    .addCase(USER_MEAL_UPDATED, (search, { payload }: ReturnType<typeof userMealUpdated>) => {
      search.data = withRewritten(search.data, payload.meal);
    })
    .addCase(DELETE_USER_RECIPE, (search, { payload }: ReturnType<typeof userRecipeDeleted>) => {
      search.data = withoutMeal(search.data, payload);
    });
});

/*
 * Stores the meals that the REST API returns, along with the shopping list and the state of its
 * call. Each store action replaces the list it is for; only `mealsData` holds several lists, one
 * for each plan id. The shopping list's content and its flags are changed by separate actions, so
 * a caller has to send both. Hearts are followed in the search results.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { ShoppingListGroup } from '@/helpers/nutritionRecords';
import {
  GET_ALL_MEALS,
  SET_SHOPPING_LIST_LOADING,
  STORE_CUSTOM_MEAL_PLAN,
  STORE_FEATURED_MEALS,
  STORE_MEAL_SEARCH_RESULTS,
  STORE_MEALPLAN_CHOICES,
  STORE_MEALS,
  STORE_SHOPPING_LIST,
} from '@/store/actionTypes';
import type { LegacyMealPlanMeal } from './LegacyMealPlanMeal';
import { isLegacyFavourite, markFavourite } from './legacyFavourites';

/** The meals of the REST API, and the week's shopping list. */
export type Meals = {
  /**
   * At most one element for each id. Meals stored without a plan id share the element whose id is
   * undefined.
   */
  mealsData: { id?: number; data: LegacyMealPlanMeal[] }[];
  meals: LegacyMealPlanMeal[];
  mealSearchResults: LegacyMealPlanMeal[];
  shoppingList: {
    /** Missing until it has come once. */
    data?: ShoppingListGroup[];
    /** The first day that it is for. */
    startDate?: string;
    isLoading: boolean;
    /** The last call brought nothing. The list of an earlier one is still there. */
    hasFailed: boolean;
  };
};

export const storeMeals = (data: LegacyMealPlanMeal[]) => ({ type: STORE_MEALS, data }) as const;
export const storeFoundMeals = (data: LegacyMealPlanMeal[]) =>
  ({ type: STORE_MEAL_SEARCH_RESULTS, data }) as const;
export const storeShoppingList = (data: ShoppingListGroup[], startDate: string) =>
  ({ type: STORE_SHOPPING_LIST, data, startDate }) as const;
/**
 * `hasFailed` falls back to false, so starting a call or ending it well also clears an earlier
 * failure.
 */
export const setShoppingListLoading = (value: boolean, hasFailed = false) =>
  ({ type: SET_SHOPPING_LIST_LOADING, value, hasFailed }) as const;

// Nobody answers these.

export const storeFeaturedMeals = (data: LegacyMealPlanMeal[]) =>
  ({ type: STORE_FEATURED_MEALS, data }) as const;
export const storeCustomMealPlan = (data: {
  diet: string;
  calorieCategory: string;
  weekId: number;
  dayId: number;
  mealCategory: string;
  mealId: number;
}) => ({ type: STORE_CUSTOM_MEAL_PLAN, data }) as const;

type MealPlanChoice = { name: string; days: unknown };

/** By diet and calorie range, which the name of a plan holds: "Vegan 1801 - 2200". */
export function storeMealplanChoices(plans: readonly MealPlanChoice[]) {
  const data: Record<string, Record<string, Pick<MealPlanChoice, 'days'>>> = {
    standard: {},
    pescatarian: {},
    vegan: {},
    vegetarian: {},
  };
  for (const { name, days } of plans) {
    // "Vegan 1801 - 2200" splits into Vegan, 1801, a dash and 2200. The gap in the pattern skips
    // the dash, and the days end up in `data.vegan` under "1801-2200".
    const [diet = '', from, , to] = name.split(' ');
    const ofDiet = data[diet.toLowerCase()];
    // A plan whose first word is none of the four diets is left out. Of two plans with the same
    // diet and range, the later one wins.
    if (ofDiet) ofDiet[`${from}-${to}`] = { days };
  }
  return { type: STORE_MEALPLAN_CHOICES, data } as const;
}

const initialState: Meals = {
  mealsData: [],
  meals: [],
  mealSearchResults: [],
  shoppingList: { isLoading: false, hasFailed: false },
};

export const mealsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      GET_ALL_MEALS,
      (state, { data }: { type: typeof GET_ALL_MEALS; data: LegacyMealPlanMeal[] }) => {
        state.meals = data;
      },
    )
    .addCase(
      STORE_MEALS,
      ({ mealsData }, action: ReturnType<typeof storeMeals> & { meal_plan_id?: number }) => {
        // `storeMeals` does not set this field, so it is there only if the sender adds it to the
        // action.
        const id = action.meal_plan_id;
        const place = mealsData.findIndex((held) => held.id === id);
        // Replaces the element in place, or appends it: at an index equal to the length, `splice`
        // finds nothing to remove and only inserts.
        mealsData.splice(place < 0 ? mealsData.length : place, 1, { id, data: action.data });
      },
    )
    .addCase(STORE_MEAL_SEARCH_RESULTS, (state, { data }: ReturnType<typeof storeFoundMeals>) => {
      state.mealSearchResults = data;
    })
    .addCase(
      STORE_SHOPPING_LIST,
      ({ shoppingList }, { data, startDate }: ReturnType<typeof storeShoppingList>) => {
        // Leaves `isLoading` and `hasFailed` alone; `setShoppingListLoading` has to end the call.
        Object.assign(shoppingList, { data, startDate });
      },
    )
    .addCase(
      SET_SHOPPING_LIST_LOADING,
      ({ shoppingList }, { value, hasFailed }: ReturnType<typeof setShoppingListLoading>) => {
        shoppingList.isLoading = value;
        shoppingList.hasFailed = hasFailed;
      },
    )
    .addMatcher(isLegacyFavourite, ({ mealSearchResults }, action) => {
      // Of the lists in this slice, only the search results are marked.
      markFavourite(mealSearchResults, action);
    });
});

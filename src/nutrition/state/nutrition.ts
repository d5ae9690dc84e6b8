import { createReducer } from '@reduxjs/toolkit';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import {
  ADD_MEAL_TO_FAVOURITE,
  FETCHING_FAVOURITES,
  FORGET_MEAL_PLAN_DAYS,
  GET_ALL_FAVOURITE_MEALS,
  REMOVE_MEAL_FROM_FAVOURITE,
} from '@/store/actionTypes';

export type Nutrition = {
  activeTab: 'recipes' | 'mealPlan';
  mealPlan: {
    data: { date: string; meals: NutritionMeal[] }[];
    currentWeek: { startString?: string; endString?: string };
    isLoading: boolean;
  };
  searchMeals: {
    data: NutritionMeal[];
    searchTimeSlot: string | null;
    pageSize: number;
    /** The page to ask for next. */
    pageNumber: number;
    hasMore: boolean;
    isLoading: boolean;
    /** The tab of the recipe book that the search is limited to. */
    searchFor?: string | null;
  };
  shoppingList: object;
  fetchingFavourites: boolean;
  allFavouriteMealsFetched: boolean;
  /** Missing until they are loaded. */
  favouriteMeals?: NutritionMeal[];
  userCreatedMeals: NutritionMeal[];
  userCreatedMealsFetched: boolean;
  ingredients: object[];
  userCreatedIngredients: object[];
};

/** The plan was emptied elsewhere. Whoever shows a week asks for it again. */
export const forgetMealPlanDays = () => ({ type: FORGET_MEAL_PLAN_DAYS }) as const;
export const fetchingFavourites = () => ({ type: FETCHING_FAVOURITES }) as const;
/** Without meals the fetch has failed. */
export const storeFavouriteMeals = (meals?: NutritionMeal[]) =>
  ({ type: GET_ALL_FAVOURITE_MEALS, payload: meals }) as const;
export const addMealToFavourite = (meal: NutritionMeal) =>
  ({ type: ADD_MEAL_TO_FAVOURITE, payload: meal }) as const;
export const removeMealFromFavourite = (meal: Pick<NutritionMeal, 'id'>) =>
  ({ type: REMOVE_MEAL_FROM_FAVOURITE, payload: meal }) as const;

const initialState: Nutrition = {
  activeTab: 'recipes',
  mealPlan: { data: [], currentWeek: {}, isLoading: false },
  searchMeals: {
    data: [],
    searchTimeSlot: null,
    pageSize: 10,
    pageNumber: 1,
    hasMore: true,
    isLoading: false,
  },
  shoppingList: {},
  fetchingFavourites: false,
  allFavouriteMealsFetched: false,
  userCreatedMeals: [],
  userCreatedMealsFetched: false,
  ingredients: [],
  userCreatedIngredients: [],
};

export const nutritionReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(FORGET_MEAL_PLAN_DAYS, ({ mealPlan }) => {
      mealPlan.data = [];
    })
    .addCase(FETCHING_FAVOURITES, (state) => {
      state.fetchingFavourites = true;
    })
    .addCase(
      GET_ALL_FAVOURITE_MEALS,
      (state, { payload }: ReturnType<typeof storeFavouriteMeals>) => {
        state.fetchingFavourites = false;
        if (!payload) return;
        state.favouriteMeals = payload;
        state.allFavouriteMealsFetched = true;
      },
    )
    .addCase(ADD_MEAL_TO_FAVOURITE, (state, { payload }: ReturnType<typeof addMealToFavourite>) => {
      state.favouriteMeals = [...(state.favouriteMeals ?? []), payload];
    })
    .addCase(
      REMOVE_MEAL_FROM_FAVOURITE,
      (state, { payload }: ReturnType<typeof removeMealFromFavourite>) => {
        state.favouriteMeals = (state.favouriteMeals ?? []).filter(({ id }) => id !== payload.id);
      },
    );
});

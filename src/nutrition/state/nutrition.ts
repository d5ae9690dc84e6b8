import { createReducer } from '@reduxjs/toolkit';
import type { NutritionMeal } from '@/helpers/nutritionRecords';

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

export const nutritionReducer = createReducer(initialState, () => {});

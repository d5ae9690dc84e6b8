/*
 * Joins three reducers into the state of the nutrition tab. `recipesReducer` handles the tab, the
 * favourites and the member's own recipes, while the week and the search have reducers of their
 * own, whose states are nested in this one. `nutritionReducer` passes every action to all three,
 * so one rewritten or deleted recipe is updated in the recipe lists and in the search results
 * together. The object stays the same when nothing has changed.
 */
import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import {
  ADD_MEAL_TO_FAVOURITE,
  DELETE_USER_RECIPE,
  FETCHING_FAVOURITES,
  GET_ALL_FAVOURITE_MEALS,
  GET_USER_CREATED_MEALS,
  REMOVE_MEAL_FROM_FAVOURITE,
  SET_NUTRITION_ACTIVE_TAB,
  USER_MEAL_CREATED,
  USER_MEAL_UPDATED,
} from '@/store/actionTypes';
import { type MealSearch, mealSearchReducer } from './mealSearch';
import {
  type storeUserCreatedMeals,
  type userMealCreated,
  type userMealUpdated,
  type userRecipeDeleted,
  withoutMeal,
  withRewritten,
} from './userMeals';
import { type WeeklyPlan, weeklyPlanReducer } from './weeklyPlan';

type NutritionTab = 'recipes' | 'mealPlan';

/** What the nutrition tab shows: the week, the meal search, and the recipes that are hers. */
export type Nutrition = {
  activeTab: NutritionTab;
  mealPlan: WeeklyPlan;
  searchMeals: MealSearch;
  shoppingList: object;
  fetchingFavourites: boolean;
  /**
   * Turns true with the first fetch that succeeds. A heart given before that already creates
   * `favouriteMeals`, so the list being there does not mean that it is complete.
   */
  allFavouriteMealsFetched: boolean;
  /** Missing until they are loaded. */
  favouriteMeals?: NutritionMeal[];
  userCreatedMeals: NutritionMeal[];
  /**
   * Tells an empty list that was loaded from one that has not been loaded yet, as
   * `userCreatedMeals` starts empty.
   */
  userCreatedMealsFetched: boolean;
  ingredients: object[];
  userCreatedIngredients: object[];
};

export const setNutritionActiveTab = (tab: NutritionTab) =>
  ({ type: SET_NUTRITION_ACTIVE_TAB, payload: tab }) as const;
/**
 * Has to be followed by `storeFavouriteMeals`, with or without meals: nothing else sets the flag
 * back.
 */
export const fetchingFavourites = () => ({ type: FETCHING_FAVOURITES }) as const;
/** Without meals the fetch has failed. */
export const storeFavouriteMeals = (meals?: NutritionMeal[]) =>
  ({ type: GET_ALL_FAVOURITE_MEALS, payload: meals }) as const;
export const addMealToFavourite = (meal: NutritionMeal) =>
  ({ type: ADD_MEAL_TO_FAVOURITE, payload: meal }) as const;
export const removeMealFromFavourite = (meal: Pick<NutritionMeal, 'id'>) =>
  ({ type: REMOVE_MEAL_FROM_FAVOURITE, payload: meal }) as const;

/**
 * The nested states come from their own reducers, called with no state, so their defaults are
 * written down only once.
 */
const initialState: Nutrition = {
  activeTab: 'recipes',
  mealPlan: weeklyPlanReducer(undefined, { type: 'start' }),
  searchMeals: mealSearchReducer(undefined, { type: 'start' }),
  shoppingList: {},
  fetchingFavourites: false,
  allFavouriteMealsFetched: false,
  userCreatedMeals: [],
  userCreatedMealsFetched: false,
  ingredients: [],
  userCreatedIngredients: [],
};

const recipesReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      SET_NUTRITION_ACTIVE_TAB,
      (state, { payload }: ReturnType<typeof setNutritionActiveTab>) => {
        state.activeTab = payload;
      },
    )
    .addCase(FETCHING_FAVOURITES, (state) => {
      state.fetchingFavourites = true;
    })
    .addCase(
      GET_ALL_FAVOURITE_MEALS,
      (state, { payload }: ReturnType<typeof storeFavouriteMeals>) => {
        state.fetchingFavourites = false;
        // After a failed fetch the former favourites and the fetched flag stay; only the fetching
        // ends.
        if (!payload) return;
        state.favouriteMeals = payload;
        state.allFavouriteMealsFetched = true;
      },
    )
    .addCase(ADD_MEAL_TO_FAVOURITE, (state, { payload }: ReturnType<typeof addMealToFavourite>) => {
      // Works before the favourites are loaded, by starting a list. There is no check for
      // duplicates: a meal added twice stands in it twice, and removing it takes out both.
      state.favouriteMeals = [...(state.favouriteMeals ?? []), payload];
    })
    .addCase(
      REMOVE_MEAL_FROM_FAVOURITE,
      (state, { payload }: ReturnType<typeof removeMealFromFavourite>) => {
        state.favouriteMeals = (state.favouriteMeals ?? []).filter(({ id }) => id !== payload.id);
      },
    )
    .addCase(
      GET_USER_CREATED_MEALS,
      (state, { payload }: ReturnType<typeof storeUserCreatedMeals>) => {
        state.userCreatedMeals = payload;
        state.userCreatedMealsFetched = true;
      },
    )
    .addCase(USER_MEAL_CREATED, (state, { payload }: ReturnType<typeof userMealCreated>) => {
      state.userCreatedMeals.push(payload.meal);
    })
    .addCase(USER_MEAL_UPDATED, (state, { payload }: ReturnType<typeof userMealUpdated>) => {
      const { userCreatedMeals, favouriteMeals } = state;
      state.userCreatedMeals = withRewritten(userCreatedMeals, payload.meal);
      // A recipe of hers can be a favourite too, so both lists are rewritten. The `&&` keeps a
      // list that is not loaded missing, instead of passing undefined on.
      state.favouriteMeals = favouriteMeals && withRewritten(favouriteMeals, payload.meal);
    })
    .addCase(DELETE_USER_RECIPE, (state, { payload }: ReturnType<typeof userRecipeDeleted>) => {
      const { userCreatedMeals, favouriteMeals } = state;
      state.userCreatedMeals = withoutMeal(userCreatedMeals, payload);
      state.favouriteMeals = favouriteMeals && withoutMeal(favouriteMeals, payload);
    });
});

/**
 * `recipesReducer` has to run first: it supplies the initial state when there is none, and the
 * other two take their parts from its result.
 */
export function nutritionReducer(state: Nutrition | undefined, action: UnknownAction): Nutrition {
  const nutrition = recipesReducer(state, action);
  const mealPlan = weeklyPlanReducer(nutrition.mealPlan, action);
  const searchMeals = mealSearchReducer(nutrition.searchMeals, action);
  // Compares by reference, which works because a reducer returns the same object if it changed
  // nothing. Returning `nutrition` itself then spares whoever compares the slice by reference a
  // needless update.
  const isSame = mealPlan === nutrition.mealPlan && searchMeals === nutrition.searchMeals;
  return isSame ? nutrition : { ...nutrition, mealPlan, searchMeals };
}

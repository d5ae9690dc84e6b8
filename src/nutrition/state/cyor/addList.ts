/*
 * Keeps the list from which the member picks what goes into her recipe. Pages from the server are
 * stored per category, ingredients or recipes, and `offer` then builds the visible list from the
 * category, the search text and the own-items switch. The actions that change one of these store
 * their value first and call `offer` afterwards, since it reads the slice. Deletions skip that
 * step and take the item out of the visible list directly.
 */
import { createReducer } from '@reduxjs/toolkit';
import { Constants } from '@/constants/appConstants';
import { present } from '@/helpers/lists';
import type {
  Ingredient,
  NutritionIngredientPage,
  NutritionMealSearchPage,
} from '@/helpers/nutritionRecords';
import { isNameFound } from '@/helpers/texts';
import {
  CREATE_USER_INGREDIENT,
  DELETE_USER_INGREDIENT,
  DELETE_USER_RECIPE,
  GET_INGREDIENTS_TO_ADD,
  GET_MEALS_TO_ADD,
  RESET_ADD_INGREDIENT,
  SEARCH_CATEGORY_CHANGED,
  TOGGLE_VERIFIED_ONLY,
} from '@/store/actionTypes';
import type { userRecipeDeleted } from '../userMeals';
import { type Cyor, initialCyor, type SearchCategory } from './Cyor';
import type { userIngredientDeleted } from './recipe';

// What can go into the recipe: ingredients and whole recipes, hers before those of the server.

/** `data` holds the server's items of all pages so far. */
export const storeIngredientsToAdd = (data: NutritionIngredientPage, searchText: string) =>
  ({ type: GET_INGREDIENTS_TO_ADD, payload: { data, searchText } }) as const;
/** As `storeIngredientsToAdd`. */
export const storeMealsToAdd = (data: NutritionMealSearchPage, searchText: string) =>
  ({ type: GET_MEALS_TO_ADD, payload: { data, searchText } }) as const;
/**
 * Without a category the current one stays, and the list is only built again for the search text.
 */
export const searchCategoryChanged = (
  searchCategory: SearchCategory | undefined,
  searchText: string,
) => ({ type: SEARCH_CATEGORY_CHANGED, payload: { searchCategory, searchText } }) as const;
export const toggleVerifiedOnly = ({ value, searchText }: { value: boolean; searchText: string }) =>
  ({ type: TOGGLE_VERIFIED_ONLY, payload: { verifiedOnly: value, searchText } }) as const;
export const resetAddIngredient = () => ({ type: RESET_ADD_INGREDIENT }) as const;
export const userIngredientCreated = (ingredient: Ingredient) =>
  ({ type: CREATE_USER_INGREDIENT, payload: { ingredient } }) as const;

/**
 * It works on the whole slice, not on a part of it, because `cyorReducer` passes the same state
 * through several reducers.
 */
export const addListReducer = createReducer(initialCyor, (builder) => {
  builder
    .addCase(
      GET_INGREDIENTS_TO_ADD,
      (cyor, { payload: { data, searchText } }: ReturnType<typeof storeIngredientsToAdd>) => {
        cyor.ingredientsSearchText = searchText;
        cyor.ingredientsPageData = data.pagingInfo ?? null;
        // Replaced, not appended: the payload already holds the earlier pages, so appending would
        // show them twice.
        cyor.officialIngredients = present(data.ingredients);
        // Her own items are narrowed by name here, while those of the server are taken as they
        // came for this search.
        cyor.userIngredients = named(present(data.userIngredients), searchText);
        // An answer for the category that she has left meanwhile is stored, but does not change
        // what she sees. It shows when she switches back.
        if (cyor.searchCategory === Constants.ingredients) offer(cyor, searchText);
      },
    )
    .addCase(
      GET_MEALS_TO_ADD,
      (cyor, { payload: { data, searchText } }: ReturnType<typeof storeMealsToAdd>) => {
        cyor.mealsSearchText = searchText;
        cyor.mealsPagingData = data.pagingInfo ?? null;
        cyor.officialMeals = present(data.meals);
        // The preview keeps its REST records in this same field, so they are replaced here by
        // recipes of the other shape. That is why readers of the field check for `meal`.
        cyor.userGeneratedMeals = named(present(data.userMeals), searchText);
        if (cyor.searchCategory === Constants.recipes) offer(cyor, searchText);
      },
    )
    .addCase(
      SEARCH_CATEGORY_CHANGED,
      (cyor, { payload }: ReturnType<typeof searchCategoryChanged>) => {
        cyor.searchCategory = payload.searchCategory ?? cyor.searchCategory;
        // The new category has its own stored lists, so the switch shows what is there without
        // waiting for the server.
        offer(cyor, payload.searchText);
      },
    )
    .addCase(TOGGLE_VERIFIED_ONLY, (cyor, { payload }: ReturnType<typeof toggleVerifiedOnly>) => {
      cyor.verifiedOnly = payload.verifiedOnly;
      offer(cyor, payload.searchText);
    })
    .addCase(RESET_ADD_INGREDIENT, (cyor) => {
      cyor.searchCategory = Constants.ingredients;
      cyor.addIngredientData = [...cyor.userIngredients, ...cyor.officialIngredients];
    })
    .addCase(
      CREATE_USER_INGREDIENT,
      (cyor, { payload }: ReturnType<typeof userIngredientCreated>) => {
        cyor.searchCategory = Constants.ingredients;
        // An older copy with the same id goes first, so an ingredient that is stored again does
        // not stand in the list twice.
        const isOther = ({ id }: Ingredient) => id !== payload.ingredient.id;
        cyor.userIngredients = cyor.userIngredients.filter(isOther);
        // This has to run before the ingredient joins `userIngredients`. Otherwise a name that
        // fits the search would be offered once by `offer` and once more by the `unshift` below.
        // After a search for "oat", a new "Bread" thus stands once, ahead of the oats.
        offer(cyor, cyor.ingredientsSearchText);
        // It shows even when she had searched for something else.
        cyor.addIngredientData.unshift(payload.ingredient);
        cyor.userIngredients.unshift(payload.ingredient);
      },
    )
    .addCase(
      DELETE_USER_INGREDIENT,
      (cyor, { payload }: ReturnType<typeof userIngredientDeleted>) => {
        // The visible list may hold recipes at this moment. They have other ids and stay.
        const isLeft = ({ id }: { id: string }) => id !== payload.ingredient.id;
        cyor.userIngredients = cyor.userIngredients.filter(isLeft);
        cyor.addIngredientData = cyor.addIngredientData.filter(isLeft);
      },
    )
    .addCase(DELETE_USER_RECIPE, (cyor, { payload }: ReturnType<typeof userRecipeDeleted>) => {
      // The payload is the id itself. The stored recipes are filtered by `previewReducer`, which
      // answers the same action.
      cyor.addIngredientData = cyor.addIngredientData.filter(({ id }) => id !== payload);
    });
});

/**
 * Rebuilds the visible list from the stored ones, and expects the category, the lists and
 * `verifiedOnly` to be up to date.
 */
function offer(cyor: Cyor, searchText: string) {
  const ofRecipes = cyor.searchCategory === Constants.recipes;
  // Records of the REST API, which only the preview shows, hold the recipe under `meal`.
  const recipes = cyor.userGeneratedMeals.flatMap((recipe) => ('meal' in recipe ? [] : recipe));
  // The search text narrows her items only. The server's are offered as stored, so they still
  // reflect the search that fetched them.
  const [hers, official] = ofRecipes
    ? [named(recipes, searchText), cyor.officialMeals]
    : [named(cyor.userIngredients, searchText), cyor.officialIngredients];
  // With "Bread" of hers and "Almonds" of the server the list is Bread, Almonds, or just Bread
  // when `verifiedOnly` is set.
  cyor.addIngredientData = cyor.verifiedOnly ? hers : [...hers, ...official];
}

/**
 * Keeps the order of the items and returns a new array, so the stored list is not touched.
 */
const named = <Item extends { name: string }>(items: readonly Item[], text: string) =>
  items.filter(({ name }) => isNameFound(name, text));

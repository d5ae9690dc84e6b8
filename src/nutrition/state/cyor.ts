/*
 * Holds a starting state for the recipe editor and a reducer that hands it out. The reducer
 * registers no cases, so the state it returns is the one it was given, or the initial one when
 * there is none. The types here are loose, with many lists typed as plain objects.
 */
import { createReducer } from '@reduxjs/toolkit';
import { Constants } from '@/constants/appConstants';
import type { Ingredient, NutritionMeal } from '@/helpers/nutritionRecords';

/**
 * `order` is a number of its own beside the text, and the text may be absent.
 */
type MethodStep = { order: number; text?: string };

/** The recipe that the member is writing, and the lists from which she fills it. */
export type Cyor = {
  mealRecipe: { timeSlot: string; servingSize: number; ingredients: object[] };
  savedMethods: MethodStep[];
  hasUnsavedMethods: boolean;
  creatingRecipe: boolean;
  startedEditing: boolean;
  cyorInitiated: boolean;
  searchCategory: string;
  /** Only her own recipes and ingredients are offered. */
  verifiedOnly: boolean;
  mealsSearchText: string;
  ingredientsSearchText: string;
  mealsPagingData: object | null;
  ingredientsPageData: object | null;
  officialMeals: NutritionMeal[];
  officialIngredients: Ingredient[];
  userGeneratedMeals: object[];
  userIngredients: Ingredient[];
  addIngredientData: object[];
  fetching: boolean;
  fetchingMoreIngredientsToAdd: boolean;
  cyorPreviewData: object[];
  searchMealsInPreview: boolean;
};

/**
 * Lists begin empty, so they can be mapped at once. The paging data begins as null and has to be
 * checked before it is read.
 */
const initialState: Cyor = {
  mealRecipe: { timeSlot: 'Breakfast', servingSize: 1, ingredients: [] },
  savedMethods: [],
  hasUnsavedMethods: false,
  creatingRecipe: false,
  startedEditing: false,
  cyorInitiated: false,
  searchCategory: Constants.ingredients,
  verifiedOnly: false,
  mealsSearchText: '',
  ingredientsSearchText: '',
  mealsPagingData: null,
  ingredientsPageData: null,
  officialMeals: [],
  officialIngredients: [],
  userGeneratedMeals: [],
  userIngredients: [],
  addIngredientData: [],
  fetching: false,
  fetchingMoreIngredientsToAdd: false,
  cyorPreviewData: [],
  searchMealsInPreview: false,
};

/**
 * With an undefined state, as on the store's first action, `createReducer` falls back to
 * `initialState`.
 */
export const cyorReducer = createReducer(initialState, () => {});

/*
 * Keeps the recipe in the editor: its properties, its entries and its method steps. The steps
 * exist twice, as the working ones in `mealRecipe.methodSteps` and as `savedMethods`; saving
 * copies the first to the second, and clearing goes the other way. Opening a recipe with
 * `cyorInitiated` fills both. Entries are found by `placeOf` unless the action names a place,
 * because the same ingredient may stand in the recipe more than once.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { Ingredient, MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import {
  CLEAR_UNSAVED_METHODS,
  CYOR_ADD_METHOD_STEP,
  CYOR_INGREDIENT_ADD,
  CYOR_INGREDIENT_REMOVE,
  CYOR_INITIATED,
  CYOR_METHOD_CHANGED,
  CYOR_METHOD_DELETE,
  CYOR_RECIPE_PROP_CHANGED,
  DELETE_USER_INGREDIENT,
  DELETE_USER_RECIPE,
  EXTRACT_MEAL_INGREDIENTS,
  SAVE_INGREDIENT,
  SAVE_RECIPE_METHODS,
  UPDATE_INGREDIENT_PORTION,
} from '@/store/actionTypes';
import { isMeal } from '../../rules/itemKinds';
import type { userRecipeDeleted } from '../userMeals';
import { type CyorMealRecipe, initialCyor, type MethodStep, type RecipeEntry } from './Cyor';

// The recipe in the editor, and its method.

/** Without a recipe she begins an empty one. */
export const cyorInitiated = (recipe?: NutritionMeal) =>
  ({ type: CYOR_INITIATED, payload: recipe }) as const;
/**
 * For the recipe's own fields; those of the slice around it are set with `onCyorRootPropChanged`.
 */
export const onCyorPropChanged = <Prop extends keyof CyorMealRecipe>(
  prop: Prop,
  value: CyorMealRecipe[Prop],
) => ({ type: CYOR_RECIPE_PROP_CHANGED, payload: { prop, value } }) as const;
export const addMethodStep = () => ({ type: CYOR_ADD_METHOD_STEP }) as const;
/**
 * `order` is the step's current number, which changes when a step before it is deleted.
 */
export const onMethodChanged = (order: number, value: string) =>
  ({ type: CYOR_METHOD_CHANGED, payload: { order, value } }) as const;
export const deleteMethodItem = ({ order }: Pick<MethodStep, 'order'>) =>
  ({ type: CYOR_METHOD_DELETE, payload: { order } }) as const;
export const saveRecipeMethods = () => ({ type: SAVE_RECIPE_METHODS }) as const;
export const clearUnsavedMethods = () => ({ type: CLEAR_UNSAVED_METHODS }) as const;
export const addIngredient = (item: RecipeEntry) =>
  ({ type: CYOR_INGREDIENT_ADD, payload: { item } }) as const;
/** An ingredient may stand in the recipe twice: then `place` tells which is meant, here and in the next. */
export const removeIngredient = (item: RecipeEntry, place?: number) =>
  ({ type: CYOR_INGREDIENT_REMOVE, payload: { item, place } }) as const;
/** Changes how much the recipe holds of an ingredient. */
export const updateUserIngredient = (ingredient: MealIngredient, place?: number) =>
  ({ type: SAVE_INGREDIENT, payload: { ingredient, place } }) as const;
/** Nobody answers it. */
export const updateIngredientPortion = (ingredient: MealIngredient) =>
  ({ type: UPDATE_INGREDIENT_PORTION, payload: { ingredient } }) as const;
/** Puts the ingredients of a recipe in its place. */
export const storeMealIngredients = (meal: NutritionMeal, ingredients: RecipeEntry[]) =>
  ({ type: EXTRACT_MEAL_INGREDIENTS, payload: { meal, ingredients } }) as const;
/**
 * Answered in two places: here the ingredient leaves the recipe, and in `addListReducer` it leaves
 * the lists to choose from.
 */
export const userIngredientDeleted = (ingredient: Ingredient) =>
  ({ type: DELETE_USER_INGREDIENT, payload: { ingredient } }) as const;

export const recipeReducer = createReducer(initialCyor, (builder) => {
  builder
    .addCase(CYOR_INITIATED, (cyor, { payload }: ReturnType<typeof cyorInitiated>) => {
      if (payload) {
        // A stored recipe has its steps as plain texts. "Toast", "Butter" become order 0 with
        // "Toast" and order 1 with "Butter".
        cyor.savedMethods = (payload.methodSteps ?? []).map((text, order) => ({ order, text }));
        // The empty steps only fit the type of the editor's recipe. The saved ones are put in
        // their place just below.
        cyor.mealRecipe = { ...payload, ingredients: payload.ingredients ?? [], methodSteps: [] };
      }
      // Runs without a recipe too. Then the recipe in the slice stays as it is, and its steps go
      // back to the last saved ones, so an empty start needs `clearCyorData` before it.
      cyor.mealRecipe.methodSteps = cyor.savedMethods;
      cyor.cyorInitiated = true;
      // She may have left another one while it was sent.
      cyor.sentRecipe = undefined;
    })
    .addCase(
      CYOR_RECIPE_PROP_CHANGED,
      (cyor, { payload }: ReturnType<typeof onCyorPropChanged>) => {
        // Counts as an edit even if the value is the same as before.
        cyor.startedEditing = true;
        Object.assign(cyor.mealRecipe, { [payload.prop]: payload.value });
      },
    )
    .addCase(CYOR_ADD_METHOD_STEP, ({ mealRecipe }) => {
      mealRecipe.methodSteps ??= [];
      // The length is the next free number as long as the steps count from 0 without a gap: after
      // 0 and 1 comes 2. The deletion below keeps it so.
      mealRecipe.methodSteps.push({ order: mealRecipe.methodSteps.length });
    })
    .addCase(CYOR_METHOD_CHANGED, (cyor, { payload }: ReturnType<typeof onMethodChanged>) => {
      cyor.hasUnsavedMethods = true;
      cyor.startedEditing = true;
      // Looked up by its number. If no step has it, no text changes.
      const step = cyor.mealRecipe.methodSteps?.find(({ order }) => order === payload.order);
      if (step) step.text = payload.value;
    })
    .addCase(CYOR_METHOD_DELETE, (cyor, { payload }: ReturnType<typeof deleteMethodItem>) => {
      cyor.hasUnsavedMethods = true;
      // The remaining steps are numbered anew: of 0, 1, 2 without 1 the last becomes 1. With a gap
      // left, the next added step would get a number that is already taken.
      cyor.mealRecipe.methodSteps = cyor.mealRecipe.methodSteps
        ?.filter(({ order }) => order !== payload.order)
        .map((step, order) => ({ ...step, order }));
    })
    .addCase(SAVE_RECIPE_METHODS, (cyor) => {
      cyor.hasUnsavedMethods = false;
      // Both fields now hold the same array. Immer copies on the next change, so further typing
      // does not reach the saved steps.
      cyor.savedMethods = cyor.mealRecipe.methodSteps ?? [];
    })
    .addCase(CLEAR_UNSAVED_METHODS, (cyor) => {
      cyor.hasUnsavedMethods = false;
      // Unsaved additions, deletions and texts are all dropped at once.
      cyor.mealRecipe.methodSteps = cyor.savedMethods;
    })
    .addCase(CYOR_INGREDIENT_ADD, (cyor, { payload }: ReturnType<typeof addIngredient>) => {
      cyor.startedEditing = true;
      // No check for duplicates: the same ingredient may be added again and gets a line of its
      // own.
      cyor.mealRecipe.ingredients.push(payload.item);
    })
    .addCase(
      CYOR_INGREDIENT_REMOVE,
      ({ mealRecipe }, { payload }: ReturnType<typeof removeIngredient>) => {
        // The place is searched for only if the action has none. An entry that is not found gives
        // -1, which equals no index, so nothing is removed.
        const { item, place = placeOf(item, mealRecipe) } = payload;
        mealRecipe.ingredients = mealRecipe.ingredients.filter((_, index) => index !== place);
      },
    )
    .addCase(
      SAVE_INGREDIENT,
      ({ mealRecipe }, { payload }: ReturnType<typeof updateUserIngredient>) => {
        const { ingredient, place = placeOf(ingredient, mealRecipe) } = payload;
        // The entry is replaced as a whole, so the ingredient has to come complete and not just
        // with its new amount. The check keeps an ingredient that is not found, at -1, from being
        // written outside the list.
        if (place >= 0) mealRecipe.ingredients[place] = ingredient;
      },
    )
    .addCase(
      EXTRACT_MEAL_INGREDIENTS,
      ({ mealRecipe }, { payload }: ReturnType<typeof storeMealIngredients>) => {
        // Here no place is given, so a recipe that was added twice goes with both its entries, and
        // its ingredients come in once, after the others.
        const others = mealRecipe.ingredients.filter((entry) => !isSame(entry, payload.meal));
        mealRecipe.ingredients = [...others, ...payload.ingredients];
      },
    )
    .addCase(
      DELETE_USER_INGREDIENT,
      (cyor, { payload }: ReturnType<typeof userIngredientDeleted>) => {
        const { mealRecipe } = cyor;
        // Recipes are kept before the id is compared, because they have no `ingredient` to read.
        // All lines with the deleted ingredient go, not just the first.
        mealRecipe.ingredients = mealRecipe.ingredients.filter(
          (entry) => isMeal(entry) || entry.ingredient.id !== payload.ingredient.id,
        );
        if (mealRecipe.ingredients.length) cyor.startedEditing = true;
      },
    )
    .addCase(
      DELETE_USER_RECIPE,
      ({ mealRecipe }, { payload }: ReturnType<typeof userRecipeDeleted>) => {
        // What she is writing can no longer be changed there, so it is saved as a new one.
        if (mealRecipe.id === payload) mealRecipe.id = undefined;
        // The deleted recipe may also stand as an entry in the one she is writing. Lines with an
        // ingredient are not compared.
        mealRecipe.ingredients = mealRecipe.ingredients.filter(
          (entry) => !isMeal(entry) || entry.id !== payload,
        );
      },
    );
});

/** Whether two entries are the same recipe, or hold the same ingredient. */
const isSame = (a: RecipeEntry, b: RecipeEntry) =>
  isMeal(a) ? isMeal(b) && a.id === b.id : !isMeal(b) && a.ingredient.id === b.ingredient.id;

/**
 * The first entry that matches, or -1. With butter at 0 and 2 it gives 0, so whoever means the
 * second has to pass its place.
 */
const placeOf = (item: RecipeEntry, { ingredients }: CyorMealRecipe) =>
  ingredients.findIndex((entry) => isSame(entry, item));

/*
 * Holds the ingredient form while the member fills it in. Each field arrives as a change of one
 * property, under either of two action types that one matcher answers. The whole ingredient can
 * also be loaded at once or cleared back to the start. A custom unit, which also joins the list of
 * units, is taken over as the unit of this ingredient.
 */
import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import {
  CLEAR_USER_INGREDIENT,
  INGREDIENT_PROP_CHANGED,
  LOAD_USER_INGREDIENT,
  SET_CUSTOM_MEASUREMENT_UNIT,
  USER_INGREDIENT_PROP_CHANGED,
} from '@/store/actionTypes';
import type { setCustomMeasurementUnit } from './nutritionSettings';

export type NewIngredient = {
  name?: string;
  /** As members read it, or as she called it. */
  measureUnit?: string;
  /** The amount that the values below are for. */
  measureValue: number;
  /**
   * These values are text, so that a half-typed number can be held as it is; only `measureValue`
   * is a number.
   */
  calories?: string;
  fat?: string;
  ofWhichSaturatedFat?: string;
  carbs?: string;
  ofWhichSugars?: string;
  protein?: string;
};

/** The ingredient that the member is describing, field by field as she typed it. */
export type UserIngredient = { ingredient: NewIngredient; isSaving: boolean };

type Prop = keyof NewIngredient;

/**
 * `Name` ties the value to its field: `measureValue` accepts a number, the other fields text or
 * undefined.
 */
export const ingredientPropChanged = <Name extends Prop>(prop: Name, value: NewIngredient[Name]) =>
  ({ type: INGREDIENT_PROP_CHANGED, payload: { prop, value } }) as const;
/** Does the same. */
export const userIngredientPropChanged = <Name extends Prop>(
  prop: Name,
  value: NewIngredient[Name],
) => ({ type: USER_INGREDIENT_PROP_CHANGED, payload: { prop, value } }) as const;
export const loadUserIngredient = (payload: {
  ingredient?: NewIngredient;
  measureValue?: number;
}) => ({ type: LOAD_USER_INGREDIENT, payload }) as const;
export const clearUserIngredient = () => ({ type: CLEAR_USER_INGREDIENT }) as const;

/**
 * Narrows both action types to one payload shape, so that a single matcher can serve them.
 */
const isPropChange = (
  action: UnknownAction,
): action is ReturnType<typeof ingredientPropChanged | typeof userIngredientPropChanged> =>
  action.type === INGREDIENT_PROP_CHANGED || action.type === USER_INGREDIENT_PROP_CHANGED;

const initialState: UserIngredient = { ingredient: { measureValue: 0 }, isSaving: false };

export const userIngredientReducer = createReducer(initialState, (builder) => {
  // Redux Toolkit requires every `addCase` to come before the first `addMatcher`.
  builder
    .addCase(
      SET_CUSTOM_MEASUREMENT_UNIT,
      ({ ingredient }, { payload }: ReturnType<typeof setCustomMeasurementUnit>) => {
        // The action may carry a list where this field holds one text: ["cup"] becomes "cup".
        ingredient.measureUnit = String(payload.value);
      },
    )
    .addCase(LOAD_USER_INGREDIENT, (state, { payload }: ReturnType<typeof loadUserIngredient>) => {
      // Without an ingredient in the payload, the one being described stays.
      state.ingredient = payload.ingredient ?? state.ingredient;
    })
    .addCase(CLEAR_USER_INGREDIENT, () => initialState)
    .addMatcher(isPropChange, ({ ingredient }, { payload }) => {
      // Changes the one field that `prop` names and leaves the others as typed. An undefined value
      // empties it.
      Object.assign(ingredient, { [payload.prop]: payload.value });
    });
});

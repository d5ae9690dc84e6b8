/*
 * Three separate reducers for what the member has set: diet and calorie range, the calculated
 * calories, and the units for ingredients. The settings are merged from partial updates, the
 * calories are replaced, and the units only grow.
 */
import { createReducer } from '@reduxjs/toolkit';
import { Constants } from '@/constants/appConstants';
import type { NutritionCalorieRange, NutritionDietType } from '@/helpers/nutritionRecords';
import {
  REHYDRATE_COMPLETE,
  SET_CALORIES,
  SET_CUSTOM_MEASUREMENT_UNIT,
  SET_NUTRITION_SETTINGS,
  SET_NUTRITION_SETTINGS_LOADING,
} from '@/store/actionTypes';

export type NutritionSettings = {
  dietType: NutritionDietType | null;
  calorieRange: NutritionCalorieRange | null;
  availableDietTypes: NutritionDietType[];
  availableCalorieRanges: NutritionCalorieRange[];
  isLoading: boolean;
  /** Set as soon as the first settings have arrived. */
  initialFetched?: boolean;
};

/**
 * Fields that are left out keep their former value, but a field given as undefined overwrites it.
 */
export const storeNutritionSettings = (settings: Partial<NutritionSettings>) =>
  ({ type: SET_NUTRITION_SETTINGS, payload: settings }) as const;
export const setNutritionSettingsLoading = (isLoading: boolean) =>
  ({ type: SET_NUTRITION_SETTINGS_LOADING, payload: isLoading }) as const;
export const setCalories = (calories: number | null) => ({ type: SET_CALORIES, calories }) as const;
/**
 * Answered in two places: the units here grow by the value, and `userIngredientReducer` makes it
 * the unit of the ingredient being described.
 */
export const setCustomMeasurementUnit = (value: string | string[]) =>
  ({ type: SET_CUSTOM_MEASUREMENT_UNIT, payload: { value } }) as const;

const initialSettings: NutritionSettings = {
  dietType: null,
  calorieRange: null,
  isLoading: false,
  availableDietTypes: [],
  availableCalorieRanges: [],
};

export const nutritionSettingsReducer = createReducer(initialSettings, (builder) => {
  builder
    .addCase(
      SET_NUTRITION_SETTINGS,
      (settings, { payload }: ReturnType<typeof storeNutritionSettings>) => ({
        ...settings,
        ...payload,
        initialFetched: true,
      }),
    )
    .addCase(
      SET_NUTRITION_SETTINGS_LOADING,
      (settings, { payload }: ReturnType<typeof setNutritionSettingsLoading>) => {
        // Storing settings does not end the loading by itself, unless the payload holds
        // `isLoading`.
        settings.isLoading = payload;
      },
    )
    // The call that was running when the app was closed ended with it.
    .addCase(REHYDRATE_COMPLETE, (settings) => {
      settings.isLoading = false;
    });
});

/** From the calorie calculator. */
export const caloriesReducer = createReducer(null as number | null, (builder) => {
  // The returned number becomes the whole state; null clears it.
  builder.addCase(SET_CALORIES, (_, { calories }: ReturnType<typeof setCalories>) => calories);
});

/**
 * A copy keeps the array of `Constants` out of the state, which Immer freezes.
 */
const initialUnits: string[] = [...Constants.qmarkMeasureUnits];

/** The units offered for an ingredient, those of the member last. */
export const measurementUnitsReducer = createReducer(initialUnits, (builder) => {
  // `concat` takes one unit or a list: "cup" adds one element, ["cup", "jar"] adds two. It does
  // not drop duplicates.
  builder.addCase(
    SET_CUSTOM_MEASUREMENT_UNIT,
    (units, { payload }: ReturnType<typeof setCustomMeasurementUnit>) =>
      units.concat(payload.value),
  );
});

/*
 * Adds up the calories and nutrients of a list that may mix ingredients and meals. For each
 * nutrient the list is walked once: a meal gives its stored total, an ingredient its value times
 * portionsOf, which asks unitFactor for the size of one unit. Meals in the list aren't opened, so
 * their saturated fats and sugars count as 0.
 */
import { Constants } from '@/constants/appConstants';
import {
  NUTRITION_MEASUREMENT_TYPE as BaseUnit,
  NUTRITION_EXTENDED_MEASUREMENT_TYPE as Unit,
} from '@/constants/contentModel';
import { sum } from '@/helpers/lists';
import { roundToTwo, roundToUpperBound } from '@/helpers/numbers';
import type {
  MealIngredient,
  NutritionInformation,
  NutritionMeal,
} from '@/helpers/nutritionRecords';
import { convertIngredientAmountForImperialUnits, toLowerWithUnderscore } from '@/helpers/units';
import { isMeal, isUserCreatedIngredient } from './itemKinds';

const GRAMS_IN_CUP = 240;

/** Grams or millilitres in one unit of an entry. */
function unitFactor({ ingredient, unit }: MealIngredient) {
  const isBaseUnit =
    ingredient.unitType === BaseUnit.Milliliters || ingredient.unitType === BaseUnit.Grams;
  // Density matters just for ingredients measured in neither grams nor millilitres; a missing or
  // zero value counts as 1.
  const density = isBaseUnit ? 1 : ingredient.servingGramsPerMl || 1;
  switch (toLowerWithUnderscore(unit)) {
    case Unit.NumberOfItems:
      return ingredient.servingSize || 1;
    case Unit.TableSpoon:
      return Constants.tbspToMl * density;
    case Unit.TeaSpoon:
      return Constants.tspToMl * density;
    case Unit.Cups:
      return GRAMS_IN_CUP * density;
    case Unit.Ounces:
      return Constants.ounceToGram;
    case Unit.FlOunces:
      return Constants.flOzToMl;
    default:
      return 1;
  }
}

/** How many times an entry holds the values of its ingredient. */
function portionsOf(entry: MealIngredient, amountsInEntryUnits: boolean) {
  const { amount, unit } = entry;
  // The values of a member's own ingredient are for one unit, not for 100 grams, so conversion and
  // division are both skipped.
  if (isUserCreatedIngredient(entry)) return amount;
  // Stored ounces are turned from grams into ounces first, because unitFactor multiplies them
  // back. Without this step 100 stored grams would count as 100 ounces, about 2835 grams.
  const entered = amountsInEntryUnits
    ? amount
    : convertIngredientAmountForImperialUnits(unit, amount);
  return (entered * unitFactor(entry)) / 100;
}

/**
 * What a list of ingredients and meals holds together, in whole numbers. Amounts of verified
 * ingredients in ounces are stored in grams and millilitres, unless they stand in entry units.
 */
export function getNutritionTotalsByIngredients(
  items: readonly (MealIngredient | NutritionMeal)[],
  amountsInEntryUnits = false,
) {
  const total = (
    nutrient: Exclude<keyof NutritionInformation, 'id'>,
    ofMeal: (meal: NutritionMeal) => number = () => 0,
  ) => {
    const amounts = items.map((item) => {
      if (isMeal(item)) return ofMeal(item);
      const value = item.ingredient.nutritionInformation[nutrient] ?? 0;
      return roundToTwo(value * portionsOf(item, amountsInEntryUnits));
    });
    // Rounding up waits until everything is added. Done per entry, 0.1, 2.7 and 0.2 would become 1
    // + 3 + 1 = 5 instead of 3.
    return roundToUpperBound(sum(amounts));
  };

  return {
    totalCalories: total('calories', (meal) => meal.totalCalories),
    totalProtein: total('protein', (meal) => meal.totalProtein),
    totalCarbs: total('carbs', (meal) => meal.totalCarbs),
    totalFat: total('fat', (meal) => meal.totalFat),
    totalOfWhichSaturatedFats: total('ofWhichSaturatedFats'),
    totalOfWhichSugars: total('ofWhichSugars'),
  };
}

/**
 * Computes from the ingredients as stored and leaves the meal's own totals unread; a meal without
 * ingredients gives zeros.
 */
export const getNutritionTotalsByMeal = (meal: NutritionMeal) =>
  getNutritionTotalsByIngredients(meal.ingredients ?? []);

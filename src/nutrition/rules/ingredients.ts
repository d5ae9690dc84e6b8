import type { MeasurementSystem } from '@/constants/enums';
import { regex } from '@/constants/regex';
import { roundToUpperBound } from '@/helpers/numbers';
import type { Ingredient, MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import {
  convertIngredientAmountForImperialUnits,
  feUnitTypeFormat,
  getAliasedUnit,
  getUnitForUserMetric,
} from '@/helpers/units';
import { getMetricValueText } from './amountTexts';
import { isMeal, isUserCreatedIngredient } from './itemKinds';

/** A meal's ingredients in the member's units. Her own ingredients stay as she entered them. */
export const getIngredientsForMeal = (
  meal: Pick<NutritionMeal, 'ingredients'> | null | undefined,
  system?: MeasurementSystem,
) =>
  (meal?.ingredients ?? []).map((item): MealIngredient | NutritionMeal => {
    if (isMeal(item)) return { ...item };
    const ingredient = { ...item.ingredient };
    if (isUserCreatedIngredient(ingredient)) return { ...item, ingredient };
    const unit = getUnitForUserMetric(item.unit, system);
    return { ingredient, unit, amount: convertIngredientAmountForImperialUnits(unit, item.amount) };
  });

/** "120 Calories, per 2 Items" */
export function getMetaTextForUserIngredient(ingredient: Ingredient) {
  const { nutritionInformation, servingSize, unitType } = ingredient;
  const calories = `${roundToUpperBound(nutritionInformation.calories * (servingSize || 1))} Calories`;
  return servingSize && unitType
    ? `${calories}, per ${servingSize} ${feUnitTypeFormat(getAliasedUnit(unitType))}`
    : calories;
}

/** "52 Calories, per 100g" */
export function getMetaTextForVerifiedIngredient(
  { nutritionInformation, unitType }: Ingredient,
  system?: MeasurementSystem,
) {
  const unit = getUnitForUserMetric(unitType ?? '', system);
  const value = convertIngredientAmountForImperialUnits(unit, 100);
  return `${roundToUpperBound(nutritionInformation.calories)} Calories, per ${getMetricValueText({ unit, value })}`;
}

/** The words of the serving that a name may end with: "Rolled oats (40 g)". */
const servingWords = (name: string) =>
  name.match(regex.ingredientNameSuffix)?.[0].replace(regex.allParenthesis, '').split(' ');

export const getUnitFromName = (name: string) => servingWords(name)?.slice(1).join(' ') ?? 'None';

export const getServingFromName = (name: string) =>
  Number.parseFloat(servingWords(name)?.[0] ?? '') || 0;

/** What is missing before a member's new ingredient can be saved, a line for each. */
export function isValidDataForCreatingIngredient(ingredient: {
  name?: string | null;
  measureUnit?: string | null;
  /** As a number, or as she typed them: "0" are some. */
  calories?: number | string | null;
}) {
  const message = [
    !ingredient.name && '\nA name for the ingredient is required.',
    !ingredient.measureUnit && '\nPlease provide a measurement unit for the ingredient',
    !ingredient.calories && '\nPlease provide calories for the ingredient',
  ]
    .filter(Boolean)
    .join('');
  return { error: message !== '', message };
}

/** Members see what could stand in place of an ingredient, but cannot change it. */
export const canUpdateAltIngredients = (_routeOrigin?: string) => false;

import { verifyFloatingPointString } from '@/helpers/numbers';
import { beUnitTypeFormat, getAliasedUnit } from '@/helpers/units';
import type { UserIngredientInput } from '../api/ingredients';
import type { NewIngredient } from '../state/userIngredient';

/** The ingredient that she has described as the server takes it: with the values of one unit. */
export function userIngredientInput(ingredient: NewIngredient): UserIngredientInput {
  const { name = '', measureUnit = '', measureValue } = ingredient;
  // She may leave out the 0 of "0.5".
  const ofOne = (typed = '') =>
    (Number.parseFloat(verifyFloatingPointString(`0${typed}`)) || 0) / measureValue;
  return {
    name,
    unit: beUnitTypeFormat(getAliasedUnit(measureUnit)).toLowerCase(),
    value: measureValue,
    servingSize: measureValue,
    nutritionInformation: {
      calories: ofOne(ingredient.calories),
      carbs: ofOne(ingredient.carbs),
      fat: ofOne(ingredient.fat),
      protein: ofOne(ingredient.protein),
      ofWhichSugars: ofOne(ingredient.ofWhichSugars),
      ofWhichSaturatedFats: ofOne(ingredient.ofWhichSaturatedFat),
    },
  };
}

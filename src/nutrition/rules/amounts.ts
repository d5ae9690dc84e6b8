import type { PickerValue } from '@/components/pickers/activePicker';
import { range } from '@/helpers/lists';
import { roundToThree, roundToUpperBound } from '@/helpers/numbers';
import type { Ingredient } from '@/helpers/nutritionRecords';
import { feUnitTypeFormat, getAliasedUnit, getMeasureUnitsForType } from '@/helpers/units';
import { floatingToFrac, fracToFloating } from './fractions';
import { isUserCreatedIngredient } from './itemKinds';

// How a wheel shows an amount: whole numbers, fractions, and units by the names that members read.

/** A recipe for many may need some litres. */
export const AMOUNT_COLUMNS = [range(10_000), ['-', '1/8', '1/4', '1/3', '1/2']];

export const placesOfAmount = (amount: number): PickerValue[] => [
  Math.floor(amount),
  floatingToFrac(amount),
];

/** Grams are whole: nobody weighs a third of one. */
export function pickedAmount([whole, fraction, unit]: readonly PickerValue[]) {
  const amount = roundToThree(Number(whole) + fracToFloating(String(fraction)));
  return unit === 'Grams' ? roundToUpperBound(amount) : amount;
}

export const unitName = (unit?: string | null) => feUnitTypeFormat(getAliasedUnit(unit ?? ''));

/** In which units an ingredient can be measured. Her own has only the one that she gave it. */
export const unitsFor = (ingredient: Ingredient) =>
  isUserCreatedIngredient(ingredient)
    ? [unitName(ingredient.unitType)]
    : getMeasureUnitsForType(
        ingredient.unitType ?? '',
        ingredient.isItemsNumber ?? false,
        ingredient.isSpoonValues ?? false,
      );

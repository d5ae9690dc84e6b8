import { Constants } from '@/constants/appConstants';
import { NUTRITION_EXTENDED_MEASUREMENT_TYPE as Unit } from '@/constants/contentModel';
import { MeasurementSystem } from '@/constants/enums';
import { formatDecimalNumber, roundToTwo, roundToUpperBound } from '@/helpers/numbers';
import { feUnitTypeFormat, toLowerWithUnderscore } from '@/helpers/units';
import { mixedFraction } from './fractions';

const { flOzText, flOzToMl, ounceToGram, ozText } = Constants;

export const ounceTextForGrams = (grams: number) =>
  `${formatDecimalNumber(grams / ounceToGram)}${ozText}`;

export const flOzTextForMl = (millilitres: number) =>
  `${roundToTwo(millilitres / flOzToMl)}${flOzText}`;

/** An amount with its unit: "101g", "2 Cups". */
export function getMetricValueText({ unit, value }: { unit: string; value: number }) {
  const amount = roundToTwo(value);
  const plural = value > 1 ? 's' : '';
  switch (feUnitTypeFormat(unit)) {
    case 'Grams':
      return `${roundToUpperBound(value)}g`;
    case 'Ml':
      return `${roundToUpperBound(value)}ml`;
    case 'Items':
      return `${amount}x Item${plural}`;
    case 'Number of items':
      return `${amount} Item${plural}`;
    case 'Ounces':
      return `${amount}${ozText}`;
    case 'Fl ounces':
      return `${amount}${flOzText}`;
    case 'Cups':
      return `${amount} Cup${plural}`;
    default:
      return `${amount} ${unit}`;
  }
}

/** What a recipe needs of an ingredient. A member's own ingredient stays as she entered it. */
export function formatIngredientAmount(
  unit: string,
  amount: number,
  servings?: number | null,
  asEntered = false,
  system: MeasurementSystem = MeasurementSystem.METRIC,
) {
  const total = amount * (servings || 1);
  // Salt may be to her taste.
  if (!total) return '';
  const inOunces = system === MeasurementSystem.IMPERIAL && !asEntered;
  switch (toLowerWithUnderscore(unit)) {
    case Unit.NumberOfItems:
      return `x ${formatDecimalNumber(total)}`;
    case Unit.Grams:
      return inOunces ? ounceTextForGrams(total) : `${roundToUpperBound(total)}g`;
    case Unit.TableSpoon:
      return `${mixedFraction(total)} tbsp`;
    case Unit.Milliliters:
      return inOunces ? flOzTextForMl(total) : `${roundToUpperBound(total)}ml`;
    case Unit.FlOunces:
      return `${formatDecimalNumber(total)}${flOzText}`;
    case Unit.Ounces:
      return `${formatDecimalNumber(total)}${ozText}`;
    case Unit.Cups:
      return getMetricValueText({ unit: 'Cups', value: total });
    default:
      return `${formatDecimalNumber(total)}${asEntered ? 'x' : ''} ${feUnitTypeFormat(unit)}`;
  }
}

/** The label of a step of the water tracker. */
export function getTextForWaterCapacity(isImperial: boolean, millilitres: number) {
  if (isImperial) return `+${Math.round(millilitres / flOzToMl)}${flOzText}`;
  return millilitres < 1000 ? `+${millilitres}ml` : `+${millilitres / 1000}l`;
}

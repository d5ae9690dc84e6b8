import { Constants, NUMBER_OF_ITEMS } from '@/constants/appConstants';
import { NUTRITION_EXTENDED_MEASUREMENT_TYPE as Unit } from '@/constants/contentModel';
import { MeasurementSystem } from '@/constants/enums';
import { regex } from '@/constants/regex';
import { roundToTwo } from './numbers';
import { toLower } from './texts';

// A unit's name has three forms: FL_OUNCES on the server, fl_ounces in the nutrition model, and
// "Fl ounces" for members.

/** The form for members. It also turns other keys into words: BEGINNER into "Beginner". */
export function feUnitTypeFormat(name: unknown) {
  const words = toLower(name).replace(regex.allUnderscores, ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** The server's form. It also makes other keys comparable, whatever their case. */
export const beUnitTypeFormat = (name: unknown) =>
  typeof name === 'string' ? name.toUpperCase().replace(regex.allSpaces, '_') : '';

/** The nutrition model's form. */
export const toLowerWithUnderscore = (name: unknown) => toLower(name).replace(' ', '_');

/** Verified ingredients count pieces as NUMBER_OF_ITEMS, the pickers offer ITEMS. */
export function getAliasedUnit(unit: string) {
  const name = beUnitTypeFormat(unit);
  if (name === 'NUMBER_OF_ITEMS') return 'ITEMS';
  return name === 'ITEMS' ? 'NUMBER_OF_ITEMS' : unit;
}

/** The name for members; a member's own name where the unit is "Other". */
export function getUnitType(unitType?: string | null, customUnit?: string | null) {
  const name = feUnitTypeFormat(unitType);
  return name === 'Other' ? feUnitTypeFormat(customUnit) : name;
}

export function getUnitForUserMetric(
  unit: string,
  system: MeasurementSystem = MeasurementSystem.METRIC,
) {
  const isImperial = system === MeasurementSystem.IMPERIAL;
  switch (toLowerWithUnderscore(unit)) {
    case Unit.Grams:
      return isImperial ? Unit.Ounces : Unit.Grams;
    case Unit.Milliliters:
      return isImperial ? Unit.FlOunces : Unit.Milliliters;
    default:
      return unit;
  }
}

/** An amount stored in grams or millilitres, in the ounces that its unit names. */
export function convertIngredientAmountForImperialUnits(unit: string, amount: number) {
  switch (toLowerWithUnderscore(unit)) {
    case Unit.FlOunces:
      return roundToTwo(amount / Constants.flOzToMl);
    case Unit.Ounces:
      return roundToTwo(amount / Constants.ounceToGram);
    default:
      return amount;
  }
}

/** The units that a picker offers for an ingredient. */
export function getMeasureUnitsForType(baseUnit: string, withItems: boolean, withSpoons: boolean) {
  const spoons = ['Tsp', 'Tbsp', 'Cups'];
  const items = withItems ? [NUMBER_OF_ITEMS] : [];
  switch (beUnitTypeFormat(baseUnit)) {
    case 'GRAMS':
      return ['Grams', 'Ounces', ...(withSpoons ? spoons : []), ...items];
    case 'ML':
      return ['Ml', 'Fl ounces', ...spoons, ...items];
    default:
      return ['None'];
  }
}

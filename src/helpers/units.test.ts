/*
 * Checks how unit names change between their forms, which units a picker offers, and how typed
 * decimals are read.
 */
import { verifyFloatingPointString } from './numbers';
import {
  beUnitTypeFormat,
  feUnitTypeFormat,
  getAliasedUnit,
  getMeasureUnitsForType,
  getUnitType,
} from './units';

test('the names of a unit', () => {
  expect(feUnitTypeFormat('NUMBER_OF_ITEMS')).toBe('Number of items');
  expect(beUnitTypeFormat('Fl ounces')).toBe('FL_OUNCES');
  expect([feUnitTypeFormat(42), beUnitTypeFormat(null)]).toEqual(['', '']);
  // The alias swaps the two names in both directions; another unit comes back in the spelling it
  // had.
  expect(['Items', 'number_of_items', 'Grams'].map(getAliasedUnit)).toEqual([
    'NUMBER_OF_ITEMS',
    'ITEMS',
    'Grams',
  ]);
  expect(getUnitType('OTHER', 'SCOOPS')).toBe('Scoops');
});

test('spoons are always offered for fluids', () => {
  expect(getMeasureUnitsForType('grams', true, false)).toEqual(['Grams', 'Ounces', 'Items']);
  // Fluids get spoons even with the flag off, whereas grams need it.
  expect(getMeasureUnitsForType('ML', false, false)).toContain('Tbsp');
  expect(getMeasureUnitsForType('', true, true)).toEqual(['None']);
});

test('typed numbers', () => {
  // A comma becomes a decimal point and a trailing point survives, but text that does not fit
  // gives an empty string, not its valid part.
  expect(['12,5', '12.', '.5', '1,000.5', '12a'].map(verifyFloatingPointString)).toEqual([
    '12.5',
    '12.',
    '',
    '',
    '',
  ]);
});

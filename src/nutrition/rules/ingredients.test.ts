import { MeasurementSystem } from '@/constants/enums';
import type { Ingredient } from '@/helpers/nutritionRecords';
import {
  getIngredientsForMeal,
  getMetaTextForUserIngredient,
  getMetaTextForVerifiedIngredient,
  getServingFromName,
  getUnitFromName,
  isValidDataForCreatingIngredient,
} from './ingredients';

const oats: Ingredient = {
  id: 'nutrition-ingredient-oats',
  name: 'Oats',
  unitType: 'grams',
  nutritionInformation: { calories: 50, protein: 0, carbs: 0, fat: 0 },
};
const ownOats: Ingredient = { ...oats, id: 'user.7.oats' };

test("a meal's ingredients in ounces, but a member's own as she entered them", () => {
  const ingredients = [oats, ownOats].map((ingredient) => ({
    ingredient,
    unit: 'grams',
    amount: 200,
  }));
  expect(getIngredientsForMeal({ ingredients }, MeasurementSystem.IMPERIAL)).toEqual([
    { ingredient: oats, unit: 'ounces', amount: 7.05 },
    { ingredient: ownOats, unit: 'grams', amount: 200 },
  ]);
  expect(getIngredientsForMeal(undefined)).toEqual([]);
});

test('what an ingredient says about itself', () => {
  expect(getMetaTextForUserIngredient(ownOats)).toBe('50 Calories');
  expect(
    getMetaTextForUserIngredient({ ...ownOats, servingSize: 2, unitType: 'NUMBER_OF_ITEMS' }),
  ).toBe('100 Calories, per 2 Items');
  expect(getMetaTextForVerifiedIngredient(oats)).toBe('50 Calories, per 100g');
  expect(getMetaTextForVerifiedIngredient(oats, MeasurementSystem.IMPERIAL)).toBe(
    '50 Calories, per 3.53oz',
  );
});

test.each([
  ['Rolled oats (40 g)', 40, 'g'],
  ['Bread (2.5 thin slices)', 2.5, 'thin slices'],
  ['Rolled oats', 0, 'None'],
  ['Milk (½ cup)', 0, 'None'],
])('the serving in %s', (name, serving, unit) => {
  expect([getServingFromName(name), getUnitFromName(name)]).toEqual([serving, unit]);
});

test('a new ingredient names all that it lacks', () => {
  expect(isValidDataForCreatingIngredient({ name: 'Oats', calories: 0 })).toEqual({
    error: true,
    message:
      '\nPlease provide a measurement unit for the ingredient\nPlease provide calories for the ingredient',
  });
  expect(
    isValidDataForCreatingIngredient({ name: 'Oats', measureUnit: 'g', calories: 5 }).error,
  ).toBe(false);
});

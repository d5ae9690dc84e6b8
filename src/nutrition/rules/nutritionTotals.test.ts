/*
 * Checks how amounts become totals, from single units up to a meal inside a list. The values in
 * anIngredient are for 100 grams or millilitres, unless the id marks the ingredient as a member's
 * own, when they are for one unit.
 */
import type { Ingredient, MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { getNutritionTotalsByIngredients } from './nutritionTotals';

const anIngredient = (fields: Partial<Ingredient> = {}, calories = 200): Ingredient => ({
  id: 'nutrition-ingredient-oats',
  name: 'Oats',
  unitType: 'grams',
  nutritionInformation: { calories, protein: 0, carbs: 0, fat: 0 },
  ...fields,
});
const own = { id: 'user.7.oats' };

const caloriesOf = (items: (MealIngredient | NutritionMeal)[], inEntryUnits?: boolean) =>
  getNutritionTotalsByIngredients(items, inEntryUnits).totalCalories;

// Two spoons make 30 ml, so 30 / 100 * 200 = 60, and a density of 2 doubles that. A serving size
// of 0 counts as 1, so three items give 3 / 100 * 200 = 6. For a member's own oats the unit plays
// no part: 2 * 200 = 400.
test.each<[string, Partial<Ingredient>, number, string, number]>([
  ['grams', {}, 50, 'grams', 100],
  ['spoons', {}, 2, 'Tbsp', 60],
  ['spoons of something dense', { unitType: 'other', servingGramsPerMl: 2 }, 2, 'Tbsp', 120],
  ['items without a size', { servingSize: 0 }, 3, 'number_of_items', 6],
  ['items', { servingSize: 50 }, 3, 'Number of_items', 300],
  ["a member's own units", own, 2, 'cups', 400],
])('calories of %s', (_what, fields, amount, unit, calories) => {
  expect(caloriesOf([{ ingredient: anIngredient(fields), amount, unit }])).toBe(calories);
});

test('stored ounces are grams, entered ounces are ounces', () => {
  const entry = { ingredient: anIngredient({}, 100), amount: 100, unit: 'ounces' };
  // The stored 100 grams go to ounces and back, end slightly above 100 and are rounded up.
  expect(caloriesOf([entry])).toBe(101);
  expect(caloriesOf([entry], true)).toBe(2835);
});

test('sums are rounded up, without the noise of computing', () => {
  const entries = (...amounts: number[]) =>
    amounts.map((amount) => ({ ingredient: anIngredient({}, 100), amount, unit: 'grams' }));
  expect(caloriesOf(entries(10.01))).toBe(11);
  // Shows that plain adding gives a little more than 3, which rounding up alone would turn into 4.
  expect(0.1 + 2.7 + 0.2).toBeGreaterThan(3);
  expect(caloriesOf(entries(0.1, 2.7, 0.2))).toBe(3);
});

test('a meal within a meal adds its four totals', () => {
  const soup = {
    id: 'nutrition-meal-soup',
    name: 'Soup',
    dietType: null,
    totalCalories: 300,
    totalProtein: 20,
    totalCarbs: 30,
    totalFat: 10,
  };
  const honey = anIngredient({
    nutritionInformation: { calories: 300, protein: 0, carbs: 80, fat: 0, ofWhichSugars: 80 },
  });
  // Ten grams of honey add 30 calories, 8 carbs and 8 sugars. The soup gives nothing to the two
  // "of which" totals.
  expect(
    getNutritionTotalsByIngredients([soup, { ingredient: honey, amount: 10, unit: 'grams' }]),
  ).toEqual({
    totalCalories: 330,
    totalProtein: 20,
    totalCarbs: 38,
    totalFat: 10,
    totalOfWhichSaturatedFats: 0,
    totalOfWhichSugars: 8,
  });
});

/*
 * Pins the short texts for recipe lines and shopping items, with the cases in which the text is
 * empty. The same function is given the soup as a whole meal and the oats as a single line, so
 * both of its branches are covered.
 */
import {
  getSubtitleForAddRecipeItemAsIngredient,
  getTextMetaForCyorIngredientItem,
  getTotalUnitTextForIngredientItem,
} from './mealTexts';

const oats = {
  id: 'nutrition-ingredient-oats',
  name: 'Oats',
  nutritionInformation: { calories: 0, protein: 0, carbs: 0, fat: 0 },
};
const soup = {
  id: 'nutrition-meal-soup',
  name: 'Soup',
  dietType: { id: '1', type: 'VEGETARIAN' },
  totalCalories: 450,
  totalProtein: 0,
  totalCarbs: 0,
  totalFat: 0,
  ingredients: [{ ingredient: oats, unit: 'grams', amount: 1 }],
};

test('lines of the recipe editor', () => {
  expect(getSubtitleForAddRecipeItemAsIngredient(soup)).toBe('450 Calories, Vegetarian');
  expect(getTextMetaForCyorIngredientItem(soup)).toBe('1 Ingredient');
  const line = (amount: number) => ({ ingredient: oats, unit: 'number_of_items', amount });
  expect(getTextMetaForCyorIngredientItem(line(2))).toBe('2x Items');
  // An amount of 0 gives an empty text, not "0x Items".
  expect(getTextMetaForCyorIngredientItem(line(0))).toBe('');
});

// The second row has no unit, so its default unit type decides. In the last row a meal with an
// empty list gives an empty text rather than "0 Ingredient".
test.each([
  [{ unit: 'GRAMS', unit_amount: 100 }, '100g'],
  [{ default_unit_type: 'NUMBER_OF_ITEMS', unit_amount: 1 }, '1x Item'],
  [{ unit: 'OTHER', custom_unit: 'SCOOPS', unit_amount: 2 }, '2 Scoops'],
  [{ meal: { ingredients: [1, 2] } }, '2 Ingredients'],
  [{ meal: { ingredients: [] } }, ''],
])('%j on the shopping list', (item, text) => {
  expect(getTotalUnitTextForIngredientItem(item)).toBe(text);
});

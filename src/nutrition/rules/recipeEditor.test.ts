/*
 * Follows a recipe through the editor: opening a stored meal, picking amounts and units, finding
 * duplicates and missing parts, totalling a serving and building what is sent. Amounts change
 * meaning on the way: stored and sent they are for one serving, in the editor for all of them. So
 * recipeForEditor multiplies by the serving size, while mealInput and servingTotals divide by it,
 * and a round trip has to end where it began. The last test covers an ingredient that the member
 * describes herself.
 */
import { MeasurementSystem } from '@/constants/enums';
import type { Ingredient, MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import type { CyorMealRecipe } from '../state/cyor/Cyor';
import { pickedAmount, placesOfAmount, unitsFor } from './amounts';
import { isInRecipe } from './isInRecipe';
import { mealInput } from './mealInput';
import { recipeForEditor } from './recipeForEditor';
import { servingTotals } from './servingTotals';
import { userIngredientInput } from './userIngredientInput';
import { validateRecipe } from './validateRecipe';

const ingredient = (name: string, more: Partial<Ingredient> = {}) => ({
  id: `nutrition-ingredient.${name}`,
  name,
  unitType: 'grams',
  nutritionInformation: { calories: 100, protein: 10, carbs: 5, fat: 1 },
  ...more,
});
const line = (name: string, amount: number, unit: string, more?: Partial<Ingredient>) => ({
  ingredient: ingredient(name, more),
  amount,
  unit,
});
/**
 * The id starting with "user" marks the ingredient as her own, with ounces as its unit.
 */
const hers = { id: 'user.nutrition-ingredient.slice', unitType: 'ounces' };
const aMeal = (meal: Partial<NutritionMeal>) =>
  ({ id: 'nutrition-meal.1', name: 'Granola', ...meal }) as NutritionMeal;

/**
 * Reduces what mealInput sends to pairs of unit and amount. The cast relies on a recipe in the
 * list being replaced by its ingredient lines.
 */
const sent = (recipe: Partial<CyorMealRecipe>) =>
  mealInput({ ingredients: [], ...recipe }, 'http://photo').ingredients?.map((entry) => {
    const { unit, amount } = entry as MealIngredient;
    return [unit, amount];
  });

// Ounces become grams and fluid ounces millilitres before they are halved. Her own ingredient
// stays in ounces, because its values are for one of that unit.
test.each([
  ['ounces', line('oats', 3.5, 'Ounces'), ['grams', (3.5 * 28.3495) / 2]],
  ['fluid ounces', line('milk', 8, 'Fl ounces'), ['ml', (8 * 29.574) / 2]],
  ['her own unit', line('bread', 4, 'Ounces', hers), ['ounces', 2]],
  ['pieces', line('egg', 3, 'NUMBER_OF_ITEMS'), ['number_of_items', 1.5]],
])('a recipe for two is sent with the amounts of one: %s', (_, entry, expected) => {
  expect(sent({ servingSize: 2, ingredients: [entry] })).toEqual([expected]);
});

// Over four servings, the 80 and 20 grams of granola become 20 and 5. In the totals the granola
// counts with its stored 300 and not with its ingredients as well: (200 + 300) / 4 = 125.
test('a recipe in place of an ingredient is sent as its own, and counts once', () => {
  const granola = aMeal({
    totalCalories: 300,
    ingredients: [line('oats', 80, 'grams'), line('nuts', 20, 'grams')],
  });
  const recipe = { servingSize: 4, ingredients: [line('milk', 200, 'Ml'), granola] };
  expect(sent(recipe)).toEqual([
    ['ml', 50],
    ['grams', 20],
    ['grams', 5],
  ]);
  // 200 of the milk, and the granola.
  expect(servingTotals(recipe).totalCalories).toBe(125);
});

// 100 grams for one make 400 for four, or 400 / 28.3495 = 14.11 ounces. Back in grams that is
// 400.01, so the total rounds up to 401 and one serving, 100.25, to 101.
test.each([
  [undefined, 'grams', 400],
  [MeasurementSystem.IMPERIAL, 'ounces', 14.11],
])('the editor shows all four servings, and saves what it opened: %s', (system, unit, amount) => {
  const stored = aMeal({ servingSize: 4, ingredients: [line('oats', 100, 'grams')] });
  const recipe = recipeForEditor(stored, system) as unknown as CyorMealRecipe;
  expect(recipe).toMatchObject({ name: 'Granola Copy', ingredients: [{ unit, amount }] });
  // Two decimals of an ounce may make one calorie more.
  expect(servingTotals(recipe).totalCalories - 100).toBeLessThanOrEqual(1);
  const [[savedUnit, savedAmount] = []] = sent(recipe) ?? [];
  // Even a recipe edited in ounces is saved in grams. Zero digits in toBeCloseTo allow a
  // difference of less than 0.5.
  expect(savedUnit).toBe('grams');
  expect(savedAmount).toBeCloseTo(100, 0);
});

test('her own recipe keeps its name; one that names no servings is for one', () => {
  const recipe = recipeForEditor(aMeal({ id: 'user.nutrition-meal.1', servingSize: null }));
  expect(recipe).toMatchObject({ name: 'Granola', servingSize: 1 });
});

test('an empty recipe lacks seven things, and one step that is skipped is one', () => {
  // The serving size is given, so its message stays away and seven of the eight remain.
  const empty = { timeSlot: 'Breakfast', servingSize: 1, ingredients: [] };
  // Each message starts with a line break, so splitting leaves an empty text in front.
  expect(validateRecipe(empty).split('\n')).toEqual([
    '',
    'A name for the recipe is required',
    'Please provide an image for the recipe',
    'Please provide a dietType for the recipe',
    'Please provide ingredient for the recipe',
    'Please provide method steps for the recipe',
    'Please provide prep time for the recipe',
    'Please provide cook time for the recipe',
  ]);
  // A cooking time of 0 is a full answer; a missing or negative one would be reported.
  const whole = {
    ...empty,
    name: 'Toast',
    imageUrl: 'file:///photo.jpg',
    dietType: { id: '1', type: 'Vegan' },
    ingredients: [line('bread', 1, 'Items')],
    preparationTime: 5,
    cookingTime: 0,
    methodSteps: [{ order: 0, text: 'Toast' }],
  };
  expect(validateRecipe(whole)).toBe('');
  // The first step alone is looked at, so the text in the second doesn't help.
  const steps = [{ order: 0 }, { order: 1, text: 'Toast' }];
  expect(validateRecipe({ ...whole, methodSteps: steps })).toBe(
    '\nPlease provide method steps for the recipe',
  );
});

// One shared ingredient is enough for a recipe to count as there, and ingredients inside recipes
// are compared too. A recipe without ingredients shares none.
test.each([
  ['an ingredient', ingredient('oats'), true],
  ['an ingredient of a recipe in it', ingredient('nuts'), true],
  ['another ingredient', ingredient('milk'), false],
  ['a recipe that shares one', aMeal({ ingredients: [line('nuts', 1, 'grams')] }), true],
  ['a recipe without ingredients', aMeal({ ingredients: [] }), false],
])('what is there cannot be added once more: %s', (_, item, isThere) => {
  const entries = [line('oats', 1, 'grams'), aMeal({ ingredients: [line('nuts', 1, 'grams')] })];
  expect(isInRecipe(item, entries)).toBe(isThere);
});

// Grams go up to a whole number, so 12 1/3 becomes 13, while spoons keep three decimals. The whole
// part may be a number or a text, and "-" adds nothing.
test.each([
  [[12, '1/3', 'Grams'], 13],
  [[2, '1/3', 'Tbsp'], 2.333],
  [['1', '1/2', 'Items'], 1.5],
  [[0, '-', 'Cups'], 0],
])('%j on the wheel are %s', (values, amount) => {
  expect(pickedAmount(values)).toBe(amount);
});

test('the wheel stands on the amount that is there', () => {
  expect([2.3, 2.7].map(placesOfAmount)).toEqual([
    [2, '1/3'],
    [2, '-'],
  ]);
});

// The two flags add spoons, cups and items to the weights. Her own ingredient offers just the unit
// it was described in, and an unknown unit type leaves "None".
test.each([
  [
    { isSpoonValues: true, isItemsNumber: true },
    ['Grams', 'Ounces', 'Tsp', 'Tbsp', 'Cups', 'Items'],
  ],
  [{ id: 'user.1', unitType: 'number_of_items' }, ['Items']],
  [{ unitType: 'pinch' }, ['None']],
])('units of %j', (more, units) => {
  expect(unitsFor(ingredient('oats', more))).toEqual(units);
});

test('an ingredient of her own is sent with the values of one unit', () => {
  // The values are typed for 100 grams and divided by that: 389 / 100 = 3.89. The comma in "7,5"
  // is read as a decimal point, and nutrients left out become 0.
  const oats = {
    name: 'Oats',
    measureUnit: 'Grams',
    measureValue: 100,
    calories: '389',
    fat: '7,5',
  };
  expect(userIngredientInput(oats)).toEqual({
    name: 'Oats',
    unit: 'grams',
    value: 100,
    servingSize: 100,
    nutritionInformation: {
      calories: 3.89,
      fat: 0.075,
      carbs: 0,
      protein: 0,
      ofWhichSugars: 0,
      ofWhichSaturatedFats: 0,
    },
  });
  // A unit that is not a known one keeps its words, in lower case and joined by underscores.
  const units = ['Fl ounces', 'Items', 'cup of rice'].map(
    (measureUnit) => userIngredientInput({ ...oats, measureUnit }).unit,
  );
  expect(units).toEqual(['fl_ounces', 'number_of_items', 'cup_of_rice']);
});

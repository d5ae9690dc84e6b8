import type { Ingredient, MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import {
  type AlternativeSelection,
  adjustedMeal,
  shownIngredient,
  stepAlternative,
  totalsPerPerson,
} from './adjustedMeal';
import { formatNutritionMealInput } from './meals';

const food = (name: string, calories: number, ...alternatives: Ingredient[]): Ingredient => ({
  id: `nutrition-ingredient.${name}`,
  name,
  unitType: 'grams',
  nutritionInformation: { calories, protein: 10, carbs: 20, fat: 5 },
  alternativeIngredients: alternatives,
});
const tofu = food('Tofu', 100);
const tempeh = food('Tempeh', 200);
const chicken = food('Chicken', 150, tofu, tempeh);
const rice = food('Rice', 130);

const grams = (ingredient: Ingredient, amount: number): MealIngredient => ({
  ingredient,
  unit: 'grams',
  amount,
});
const recipe = (id: string, ingredients: MealIngredient[], calories: number): NutritionMeal => ({
  id,
  name: 'Curry',
  ingredients,
  totalCalories: calories,
  totalProtein: 0,
  totalCarbs: 0,
  totalFat: 0,
});
const light = recipe('light', [grams(chicken, 100), grams(rice, 100)], 280);
const heavy = recipe('heavy', [grams(chicken, 300), grams(rice, 300)], 840);
const curry: NutritionMeal = {
  ...recipe('curry', [grams(chicken, 200), grams(rice, 200)], 560),
  variations: [light, heavy],
};
const withTofu: AlternativeSelection[] = [
  { mealIngredient: chicken.id, alternativeIngredient: tofu.id },
];

const linesOf = (meal?: NutritionMeal) =>
  ((meal?.ingredients ?? []) as MealIngredient[]).map(({ ingredient, amount }) => [
    ingredient.name,
    amount,
  ]);

test('an ingredient swapped in a lighter version goes to the server with it; the recipe stays as it was', () => {
  const { isChanged, meal } = adjustedMeal(curry, withTofu, { variationId: 'light' });
  const sent = formatNutritionMealInput(meal);
  expect([isChanged, meal.variationId]).toEqual([true, 'light']);
  expect(linesOf(meal.variations?.[0])).toEqual([
    ['Tofu', 100],
    ['Rice', 100],
  ]);
  expect(meal.variations?.[0]?.totalCalories).toBe(230);
  expect(sent.variations[0]?.ingredients).toEqual(meal.variations?.[0]?.ingredients);
  expect([sent.ingredients, meal.totalCalories]).toEqual([curry.ingredients, 560]);
  expect(meal.variations?.[1]).toEqual(heavy);
});

test('an ingredient swapped in the recipe itself leaves its versions', () => {
  const { meal } = adjustedMeal(curry, withTofu, {});
  expect(linesOf(meal)).toEqual([
    ['Tofu', 200],
    ['Rice', 200],
  ]);
  expect([meal.totalCalories, meal.variations]).toEqual([460, curry.variations]);
});

test('a recipe without amounts keeps its own totals when an ingredient is swapped', () => {
  const soup = recipe('soup', [grams(chicken, 0)], 300);
  expect(adjustedMeal(soup, withTofu).meal.totalCalories).toBe(300);
});

test('what was swapped can be swapped back when the planned meal opens again', () => {
  const planned = adjustedMeal(curry, withTofu, { variationId: 'light' }).meal;
  const swapped = planned.variations?.[0]?.ingredients?.[0] as MealIngredient;
  expect(swapped.ingredient.alternativeIngredients?.map(({ name }) => name)).toEqual([
    'Tempeh',
    'Chicken',
  ]);
  const back = stepAlternative([], swapped.ingredient, -1);
  expect(linesOf(adjustedMeal(planned, back).meal.variations?.[0])).toEqual(linesOf(light));
});

test.each<[string, NutritionMeal, AlternativeSelection[], { variationId?: string }, boolean]>([
  ['as it is', curry, [], {}, false],
  ['another version', curry, [], { variationId: 'heavy' }, true],
  [
    'the version that is planned',
    { ...curry, variationId: 'light' },
    [],
    { variationId: 'light' },
    false,
  ],
  ['the recipe in place of the planned version', { ...curry, variationId: 'light' }, [], {}, true],
  ['a planned version that is no more', { ...curry, variationId: 'gone' }, [], {}, false],
  [
    'something in place of an ingredient that it lacks',
    { ...curry, ingredients: [] },
    withTofu,
    {},
    false,
  ],
])('%s: changed or not', (_what, meal, selections, option, isChanged) => {
  expect(adjustedMeal(meal, selections, option).isChanged).toBe(isChanged);
});

test('alternatives follow each other in both directions, and come round to the ingredient itself', () => {
  const walk = (step: 1 | -1) => {
    let selections: AlternativeSelection[] = [];
    return [1, 2, 3].map(() => {
      selections = stepAlternative(selections, chicken, step);
      return shownIngredient(chicken, selections).name;
    });
  };
  expect(walk(1)).toEqual(['Tofu', 'Tempeh', 'Chicken']);
  expect(walk(-1)).toEqual(['Tempeh', 'Tofu', 'Chicken']);
});

test('a meal of the older kind, without ingredients, shows its own totals', () => {
  const older = recipe('older', [], 412);
  expect(totalsPerPerson(adjustedMeal(older, []))).toMatchObject({ totalCalories: 412 });
  expect(totalsPerPerson(adjustedMeal(curry, withTofu))).toMatchObject({ totalCalories: 460 });
});

/*
 * Tests the recipe editor's slice by running lists of actions through the full `cyorReducer` and
 * looking at the state that comes out. This way an action that several of the inner reducers
 * answer is tested with its whole effect. The records are small stubs, cast to their types, with
 * little more than ids and names. The cases cover the method steps, the entries of the recipe, the
 * add list and the preview.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { Constants } from '@/constants/appConstants';
import type { Ingredient, MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import type { LegacyMealPlanMeal } from '../LegacyMealPlanMeal';
import { storeLegacyFavourite } from '../legacyFavourites';
import { userRecipeDeleted } from '../userMeals';
import { searchCategoryChanged, storeIngredientsToAdd, userIngredientCreated } from './addList';
import { clearCyorData, clearCyorPreview, cyorReducer } from './cyorReducer';
import { searchCyorPreviewMeal, storeUserGeneratedMeals } from './preview';
import {
  addIngredient,
  addMethodStep,
  clearUnsavedMethods,
  cyorInitiated,
  deleteMethodItem,
  onMethodChanged,
  removeIngredient,
  saveRecipeMethods,
  storeMealIngredients,
  updateUserIngredient,
  userIngredientDeleted,
} from './recipe';

/**
 * No reducer knows this action, so the result is the initial state.
 */
const start = cyorReducer(undefined, { type: 'start' });
/**
 * The given state is not changed by the run, so one state such as `opened` can start several runs.
 */
const after = (actions: UnknownAction[], cyor = start) => actions.reduce(cyorReducer, cyor);

/**
 * The name serves as the id too, which makes two lines of the same name the same ingredient.
 */
const line = (name: string) => ({ ingredient: { id: name, name } }) as MealIngredient;
const recipe = (name: string, others?: object) =>
  ({ id: `nutrition-meal.${name}`, name, ...others }) as NutritionMeal;
/**
 * A recipe has its name at the top, a line of the recipe has it in its ingredient.
 */
const namesOf = (entries: { id?: unknown; ingredient?: unknown }[]) =>
  entries.map(
    (entry) => (entry as NutritionMeal).name ?? (entry as MealIngredient).ingredient.name,
  );

test('typed steps are a change that she is asked about; going back brings the saved ones', () => {
  const opened = after([
    cyorInitiated(recipe('Toast', { methodSteps: ['Toast', 'Butter', 'Eat'] })),
  ]);
  // Opening a stored recipe is not yet an edit.
  expect(opened.startedEditing).toBe(false);
  expect(after([deleteMethodItem({ order: 1 })], opened).hasUnsavedMethods).toBe(true);

  // Deleting step 1, "Butter", moves "Eat" from 2 to 1. The text typed for 1 therefore replaces
  // "Eat" and not "Butter".
  const typed = after([deleteMethodItem({ order: 1 }), onMethodChanged(1, 'Enjoy')], opened);
  expect(typed).toMatchObject({ startedEditing: true, hasUnsavedMethods: true });
  expect(typed.mealRecipe.methodSteps).toEqual([
    { order: 0, text: 'Toast' },
    { order: 1, text: 'Enjoy' },
  ]);

  // The steps saved at the opening come back, all three.
  expect(after([clearUnsavedMethods()], typed).mealRecipe.methodSteps).toHaveLength(3);
  // Saving keeps the two steps, and the empty third one that is added afterwards goes with the
  // clearing.
  const kept = after([saveRecipeMethods(), addMethodStep(), clearUnsavedMethods()], typed);
  expect(kept.mealRecipe.methodSteps).toHaveLength(2);
  // The clearing has to empty the saved steps as well, or the new recipe would begin with those of
  // the last one.
  expect(after([clearCyorData(), cyorInitiated()], kept).mealRecipe).toEqual({
    ...start.mealRecipe,
    methodSteps: [],
  });
});

// Each case starts from Granola, Oats, Milk, where Granola is a recipe. The ingredients that
// replace it go to the end, so Nuts stands after Milk.
test.each([
  ['removes a recipe', removeIngredient(recipe('Granola')), ['Oats', 'Milk']],
  ['removes an ingredient', removeIngredient(line('Oats')), ['Granola', 'Milk']],
  [
    'puts its ingredients in place of a recipe',
    storeMealIngredients(recipe('Granola'), [line('Nuts')]),
    ['Oats', 'Milk', 'Nuts'],
  ],
  [
    'forgets an ingredient of hers',
    userIngredientDeleted(line('Milk').ingredient),
    ['Granola', 'Oats'],
  ],
  ['forgets a recipe of hers', userRecipeDeleted('nutrition-meal.Granola'), ['Oats', 'Milk']],
])('the recipe %s', (_, action, left) => {
  const filled = after([recipe('Granola'), line('Oats'), line('Milk')].map(addIngredient));
  expect(namesOf(after([action], filled).mealRecipe.ingredients)).toEqual(left);
});

test('of an ingredient that stands there twice only the line that she means changes or goes', () => {
  // Both lines share the id "Butter", so the amount tells them apart in the result.
  const butter = (amount: number) => ({ ...line('Butter'), amount });
  const filled = after([butter(20), line('Flour'), butter(5)].map(addIngredient));
  // Flour has no amount and yields false, which marks its place in the lists below.
  const amounts = (action: UnknownAction) =>
    after([action], filled).mealRecipe.ingredients.map(
      (entry) => 'amount' in entry && entry.amount,
    );
  // Place 2 is the second butter. Without a place the first match, at 0, would change and give 7,
  // false, 5.
  expect(amounts(updateUserIngredient(butter(7), 2))).toEqual([20, false, 7]);
  expect(amounts(removeIngredient(butter(5), 2))).toEqual([20, false]);
});

test('a recipe that she deletes while she writes it is saved as a new one', () => {
  const soup = recipe('user.Soup');
  const { mealRecipe } = after([cyorInitiated(soup), userRecipeDeleted(soup.id)]);
  // The name shows that what she wrote is kept, and only the tie to the deleted recipe is cut.
  expect(mealRecipe).toMatchObject({ id: undefined, name: soup.name });
});

test('a new ingredient stands first among the ingredients, wherever she was', () => {
  const ingredients = [{ id: 'a', name: 'Almonds' }] as Ingredient[];
  const cyor = after([
    storeIngredientsToAdd({ ingredients }, ''),
    searchCategoryChanged(Constants.recipes, ''),
    userIngredientCreated({ id: 'user.b', name: 'Bread' } as Ingredient),
  ]);
  // She was among the recipes, and the new ingredient brings her back to the ingredients.
  expect(cyor.searchCategory).toBe(Constants.ingredients);
  expect(namesOf(cyor.addIngredientData)).toEqual(['Bread', 'Almonds']);
});

test('the preview finds her recipes among those of the server, and they follow their hearts', () => {
  // The REST shape, with a numeric id and the recipe under `meal`.
  const entry = (id: number, name: string) => ({ id, meal: { id, name } }) as LegacyMealPlanMeal;
  const hers = after([storeUserGeneratedMeals([entry(1, 'Toast'), entry(2, 'Acai bowl')])]);
  const names = (actions: UnknownAction[]) =>
    after(actions, hers).cyorPreviewData.map(({ meal }) => meal.name);

  // The search "BOWL" finds "Acai bowl" in spite of the case and leaves out "Toast". In the
  // expected order capitals come before small letters, so "apple bowl" is last.
  const data = [entry(8, 'Zesty bowl'), entry(9, 'apple bowl')];
  expect(names([searchCyorPreviewMeal({ data, searchText: 'BOWL' })])).toEqual([
    'Acai bowl',
    'Zesty bowl',
    'apple bowl',
  ]);
  // None of hers is a pie, so the server's list stands alone and in its own order.
  expect(names([searchCyorPreviewMeal({ data, searchText: 'pie' })])).toEqual([
    'Zesty bowl',
    'apple bowl',
  ]);
  // Entry 7 is not among hers and changes nothing. Entry 2 gets its heart, which has to outlive
  // the clearing of the preview, since the reset fills the preview from her recipes again.
  const hearted = after(
    [
      storeLegacyFavourite(entry(7, ''), true),
      storeLegacyFavourite(entry(2, ''), true),
      clearCyorPreview(),
      searchCyorPreviewMeal({ reset: true }),
    ],
    hers,
  );
  expect(hearted.cyorPreviewData.map(({ favourite }) => favourite)).toEqual([undefined, true]);
});

/*
 * Runs the loading of ingredients and recipes for the recipe editor against a local backend and a
 * real store. The tests set the server's answers, dispatch searches or category changes, and read
 * the cyor state afterwards. They cover answers that overlap, arrive late or fail, and the removal
 * of a member's own ingredient.
 */
import { Constants } from '@/constants/appConstants';
import type { Ingredient } from '@/helpers/nutritionRecords';
import { createStore } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { onCyorRootPropChanged } from '../state/cyor/cyorReducer';
import { addIngredient } from '../state/cyor/recipe';
import { getIngredientsToAdd, onSearchCategoryChanged } from './addList';
import { deleteUserIngredient } from './recipeEntries';

// Replaced by a mock so that the last test can count how often the member is told something.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
const { alert } = jest.requireMock('@/platform/alert');

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
});
afterAll(() => backend.close());

const ingredients = { operation: 'getIngredients' };
/**
 * Ids are made from names, so a name repeated on a later page is the same item and must be merged.
 */
const page = (names: string[], pageNumber = 1, own: string[] = []) => {
  const named = (name: string) => ({ id: `nutrition-ingredient.${name}`, name });
  const answer = {
    ingredients: names.map(named),
    userIngredients: own.map(named),
    pagingInfo: { pageSize: 25, pageNumber, totalPages: 3 },
  };
  return { data: { Nutrition: { getIngredients: answer } } };
};

/**
 * Each call makes a new store, but the map of awaited pages in addList belongs to the module and
 * is shared. A test should therefore let its loads finish, or they count towards the next test's
 * progress.
 */
function aWriter() {
  const { store } = createStore();
  const cyor = () => store.getState().cyor;
  return {
    ...store,
    cyor,
    offered: () => cyor().addIngredientData.map(({ name }) => name),
    type: (text: string) => store.dispatch(onCyorRootPropChanged('ingredientsSearchText', text)),
    search: (searchText: string) =>
      store.dispatch(getIngredientsToAdd({ searchText, initialise: true })),
  };
}

test('her latest search wins, and no answer writes over what she has typed since', async () => {
  const { type, search, offered, cyor } = aWriter();
  await backend.answer(ingredients, { body: page(['Oat']), delayMs: 100 });
  await backend.answer(ingredients, { body: page(['Oats']) });
  type('oat');
  const first = search('oat');
  type('oats');
  // The second load replaces the first under the same category, so the answer for "oat" is dropped
  // even if it arrives last.
  await Promise.all([first, search('oats')]);
  expect(offered()).toEqual(['Oats']);

  await backend.answer(ingredients, { body: page(['Rice']) });
  type('rice');
  const late = search('rice');
  // The text in the store no longer equals the one asked for, so the answer is not stored and the
  // list keeps "Oats". Progress is still updated, which is why fetching ends as false.
  type('rice p');
  await late;
  expect(offered()).toEqual(['Oats']);
  expect(cyor()).toMatchObject({ ingredientsSearchText: 'rice p', fetching: false });
});

test('pages follow each other; one that fails is said and asked for again', async () => {
  const { dispatch, search, offered, cyor } = aWriter();
  await backend.answer(ingredients, {
    body: page(['Oat', 'Oat bran'], 1, ['Oat milk', 'Jam']),
    times: 1,
  });
  await search('oat');
  // Her own ingredients lead the list, but only those that match the search: "Jam" is left out.
  expect(offered()).toEqual(['Oat milk', 'Oat', 'Oat bran']);

  await backend.answer(ingredients, { status: 500 });
  // Without arguments the search goes on: page 1 is held, so page 2 is asked for with the stored
  // text "oat". A later page that fails stores nothing, and the three items stay.
  await dispatch(getIngredientsToAdd());
  expect(cyor().failedCategories).toEqual([Constants.ingredients]);
  expect(offered()).toHaveLength(3);

  await backend.answer(ingredients, {
    body: page(['Oat', 'Oat flour'], 2, ['Oat milk']),
    times: 1,
  });
  await dispatch(getIngredientsToAdd());
  expect(cyor().failedCategories).toEqual([]);
  expect(offered()).toEqual(['Oat milk', 'Oat', 'Oat bran', 'Oat flour']);
  const [failed, repeated] = (await backend.requests()).slice(-2);
  expect(failed?.body).toMatchObject({ variables: { pageNumber: 2, searchQuery: 'oat' } });
  // The failure did not advance the held page number, so the retry sends the same request again.
  expect(repeated?.body).toEqual(failed?.body);
});

test('recipes that did not come are no empty list, and her ingredients are still there', async () => {
  const { dispatch, search, offered, cyor } = aWriter();
  await backend.answer(ingredients, { body: page(['Oat']) });
  await search('');
  await backend.answer({ operation: 'searchNutritionMeals' }, { status: 500 });
  dispatch(onSearchCategoryChanged({ searchCategory: Constants.recipes }));
  expect(cyor().fetching).toBe(true);
  // The category change does not hand back the promise of its load, so the test yields to the
  // event loop until fetching is false.
  while (cyor().fetching) await new Promise(setImmediate);
  // A failed first page empties the list; only failedCategories tells this from a search without
  // results.
  expect(offered()).toEqual([]);
  expect(cyor().failedCategories).toEqual([Constants.recipes]);

  // Ingredients are already held, so switching back shows them without a new load.
  dispatch(onSearchCategoryChanged({ searchCategory: Constants.ingredients }));
  expect(offered()).toEqual(['Oat']);
});

test('a search for ingredients leaves the recipes that are on their way', async () => {
  const { dispatch, search, offered, cyor } = aWriter();
  const meals = [{ id: 'nutrition-meal.Soup', name: 'Soup' }];
  await backend.answer(
    { operation: 'searchNutritionMeals' },
    { body: { data: { Nutrition: { searchMeals: { meals } } } }, delayMs: 100 },
  );
  await backend.answer(ingredients, { body: page(['Oat']) });
  dispatch(onSearchCategoryChanged({ searchCategory: Constants.recipes }));
  await search('oat');
  // Awaited pages are kept per category. The finished ingredient search removes only its own
  // entry, and fetching stays true for the first page of recipes.
  expect(cyor().fetching).toBe(true);
  while (cyor().fetching) await new Promise(setImmediate);
  expect(offered()).toEqual(['Soup']);
});

test('an ingredient that the server keeps stays in her recipe, and she is told', async () => {
  const { dispatch, cyor } = aWriter();
  const ingredient = { id: 'user.1', name: 'Jam' } as Ingredient;
  dispatch(addIngredient({ ingredient, amount: 1, unit: 'tbsp' }));
  const entries = () => cyor().mealRecipe.ingredients.length;
  // A refusal arrives as a regular answer with success false, not as a failed request.
  const answer = (success: boolean) =>
    backend.answer(
      { operation: 'deleteUserIngredient' },
      { body: { data: { Nutrition: { deleteIngredient: { success } } } } },
    );

  await answer(false);
  await dispatch(deleteUserIngredient(ingredient));
  expect([entries(), alert.mock.calls.length]).toEqual([1, 1]);
  await answer(true);
  await dispatch(deleteUserIngredient(ingredient));
  // The alert count stays at 1 because the successful deletion adds none.
  expect([entries(), alert.mock.calls.length]).toEqual([0, 1]);
});

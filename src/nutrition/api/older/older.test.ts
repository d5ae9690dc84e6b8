/*
 * Runs the older REST thunks for the plan, hearts, searches and own recipes, and the loading of
 * the shopping list, against a local backend, and checks what the slices hold before and after the
 * answers. One member, one store and one backend serve all the tests, so what a test stores is
 * still there for the next. An answer set with `backend.answer` is used up by a matching request;
 * after that the backend replies by itself again, which is why several tests make the same call
 * twice.
 */
import { store } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { storeNutritionSettings } from '../../state/nutritionSettings';
import { getShoppingList } from '../shoppingList';
import { clearMealPlan, getMealPlan, mealPlanCreate, mealPlanDelete } from './mealPlan';
import { addFavouriteMeal, findMeals, storeMealSearchResults } from './meals';
import { getUserGeneratedMeals, searchMealsInCyorPreview } from './ownMeals';
import { createUserRecipe } from './ownRecipes';

// Jest lifts this above the imports, so the store is loaded with the mocked alert.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
const { alert } = jest.requireMock('@/platform/alert');

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember();
});
afterAll(() => backend.close());

const { dispatch, getState } = store;
const week = { weekStart: '2024-05-06', weekEnd: '2024-05-12' };
/**
 * Undefined while the week is not held at all, which is not the same as an empty week.
 */
const planned = () =>
  getState().mealPlan.weeks['2024-05-06#2024-05-12']?.map(({ meal, time_slot }) => [
    time_slot,
    meal.name,
  ]);
/**
 * `clearMealPlan` does not wait for the weeks that it loads again, so this gives way to the event
 * loop until none is loading.
 */
const settled = async () => {
  while (Object.values(getState().mealPlan.weeksLoading).some(Boolean))
    await new Promise(setImmediate);
};

test('the older plan follows its changes, and says when it could not be cleared', async () => {
  await dispatch(getUserGeneratedMeals());
  const [soup] = getState().cyor.cyorPreviewData;
  if (!soup) throw new Error('She has recipes of her own');
  await dispatch(getMealPlan(week.weekStart, week.weekEnd));
  // Not awaited yet: the first check sees the entry that was stored ahead of the request, the
  // second sees the week as the server gave it back.
  const created = dispatch(
    mealPlanCreate({ ...week, date: '2024-05-07', time_slot: 'lunch', userMeal: soup }),
  );
  expect(planned()).toEqual([['lunch', soup.meal.name]]);
  await created;
  expect(planned()).toEqual([['lunch', soup.meal.name]]);

  // Read after the reload, so that the id is the one the server knows.
  const [entry] = getState().mealPlan.weeks['2024-05-06#2024-05-12'] ?? [];
  await backend.answer({ method: 'DELETE' }, { status: 500 });
  const deleted = dispatch(
    mealPlanDelete({ ...week, id: entry?.id ?? 0, date: '2024-05-07', time_slot: 'lunch' }),
  );
  // The entry goes at once, and comes back with the reload because the server refused to delete
  // it.
  expect(planned()).toEqual([]);
  await deleted;
  expect(planned()).toHaveLength(1);

  await backend.answer({ path: '/meals/user-meal-plan/clear/' }, { status: 400 });
  await expect(dispatch(clearMealPlan())).rejects.toMatchObject({ status: 400 });
  // The 400 has been used up, so this call clears the plan.
  await dispatch(clearMealPlan());
  await settled();
  expect(planned()).toEqual([]);
});

test('a heart of an earlier search shows once the server has taken it', async () => {
  // Asks the server each time. The last call below thus shows that the server has kept the heart,
  // and not just the slice.
  const found = async () => {
    await dispatch(searchMealsInCyorPreview({ searchText: 'curry', diet: 'vegetarian' }));
    return getState().cyor.cyorPreviewData;
  };
  const data = (await found()).filter(({ favourite }) => !favourite);
  // Puts the same entries among the results of the older search without a request; their hearts
  // are watched there.
  dispatch(storeMealSearchResults({ data, searchText: 'curry' }));
  const [curry] = data;
  if (!curry) throw new Error('There is a curry');
  const heart = () => getState().meals.mealSearchResults[0]?.favourite;

  // Alerts from the tests before must not count.
  alert.mockClear();
  await backend.answer({ method: 'POST' }, { status: 500 });
  await dispatch(addFavouriteMeal(curry));
  expect(heart()).toBe(false);
  expect(alert).toHaveBeenCalledTimes(1);
  await dispatch(addFavouriteMeal(curry));
  expect(heart()).toBe(true);
  expect((await found()).find(({ id }) => id === curry.id)?.favourite).toBe(true);
});

test('the older search finds her favourites for a time of the day; an answer to an earlier one is dropped', async () => {
  // Both are under way before either is answered. `findMeals` notes its search at once, so the
  // first finds itself replaced and gives undefined, whichever answer comes first.
  const searches = [
    dispatch(findMeals({ searchText: '', filterFavourites: false })),
    dispatch(findMeals({ searchText: 'BANANA', filterSlot: 'snack', filterFavourites: true })),
  ];
  expect(await Promise.all(searches)).toEqual([undefined, true]);
  const names = () => getState().meals.mealSearchResults.map(({ meal }) => meal.name);
  expect(names()).toEqual(['Banana Ice Cream']);

  // The search names no diet; `findMeals` takes it from the state.
  dispatch(storeNutritionSettings({ dietType: { id: '2', type: 'Vegetarian' } }));
  await dispatch(findMeals({ searchText: 'burrito', filterFavourites: false }));
  expect(names()).toEqual([]);
});

test('a search that failed is forgotten with its text, and what has gone costs her nothing else', async () => {
  await dispatch(getUserGeneratedMeals());
  const hers = getState().cyor.cyorPreviewData;
  await backend.answer({ path: '/meals/meal-plan-meals/' }, { status: 500 });
  await dispatch(searchMealsInCyorPreview({ searchText: 'curry' }));
  expect(getState().cyor.previewFailed).toBe(true);
  // Her own recipes are still held, so nothing is fetched here, and going back to them has to
  // clear the failure by itself.
  await dispatch(searchMealsInCyorPreview({ searchText: '' }));
  expect(getState().cyor).toMatchObject({ previewFailed: false, cyorPreviewData: hers });

  // `fetchEntries` leaves out the entry whose meal is null, so one of the two remains.
  const body = [{ id: 1, meal: null, time_slot: 'lunch' }, hers[0]];
  await backend.answer({ path: '/meals/my-meal-plan-meals/' }, { body });
  await dispatch(getUserGeneratedMeals());
  expect(getState().cyor.cyorPreviewData).toHaveLength(1);
});

test('a shopping list that is there stays when the next load fails', async () => {
  const today = new Date();
  const load = () => dispatch(getShoppingList({ startDate: today, endDate: today }));
  const list = () => getState().meals.shoppingList;
  await backend.answer({ operation: 'getShoppingList' }, { status: 500 });
  await load();
  // `toEqual` passes over keys that are undefined, so this also says that there is no data yet.
  expect(list()).toEqual({ isLoading: false, hasFailed: true });

  const data = [{ name: 'Fruit', items: [{ name: 'Apple', unit: 'grams', value: 80 }] }];
  await backend.answer(
    { operation: 'getShoppingList' },
    { body: { data: { Nutrition: { shoppingList: data } } } },
  );
  await load();
  await backend.answer({ operation: 'getShoppingList' }, { status: 500 });
  await load();
  // The data is from the load that succeeded, `hasFailed` from the one after it.
  expect(list()).toMatchObject({ data, isLoading: false, hasFailed: true });
});

test('of two loads of the shopping list the later one counts, whichever answer comes first', async () => {
  const load = () => dispatch(getShoppingList({ startDate: new Date(), endDate: new Date() }));
  const answer = (name: string, delayMs: number) =>
    backend.answer(
      { operation: 'getShoppingList' },
      { body: { data: { Nutrition: { shoppingList: [{ name, items: [] }] } } }, delayMs },
    );
  const { length } = await backend.requests();
  await answer('Old', 300);
  const earlier = load();
  // Waits until the earlier load has reached the backend. Otherwise the later one could get the
  // slow answer that is meant for it.
  while ((await backend.requests()).length === length);
  await answer('New', 0);
  await load();
  // The old answer lands here, after the new one has been stored, and must change nothing.
  await earlier;
  expect(getState().meals.shoppingList.data).toMatchObject([{ name: 'New' }]);
});

test('a recipe whose photo is refused is not said to be kept', async () => {
  const recipe = {
    userRecipe: { name: 'Toast', time_slot: 'breakfast' },
    calorie_range: '1400-1800',
  };
  // The address is a file on the device, so no copy is fetched first. The failed photo ends the
  // call before an entry for the recipe is sent.
  await expect(
    dispatch(createUserRecipe({ ...recipe, image: 'file:///gone.jpg' })),
  ).rejects.toMatchObject({ status: 400 });
});

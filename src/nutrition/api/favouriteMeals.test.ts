import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { saveCognitoToken } from '@/services/api/tokens';
import { loginAuth } from '@/services/session/signIn';
import { store } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { loadFavouriteMeals, toggleFavouriteMeal } from './favouriteMeals';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  const signedIn = await loginAuth('member@example.com', 'training1');
  if ('key' in signedIn) await saveCognitoToken(signedIn.key);
});
afterAll(() => backend.close());

const hers = () => store.getState().nutrition.favouriteMeals?.map(({ id }) => id);
const oats = { id: 'berry-oats' } as NutritionMeal;

test('a heart counts at once, and no longer when the server refuses it', async () => {
  await backend.answer({ operation: 'getFavouriteMeals' }, { status: 500 });
  await store.dispatch(loadFavouriteMeals());
  expect(hers()).toBeUndefined();
  expect(store.getState().nutrition).toMatchObject({
    fetchingFavourites: false,
    allFavouriteMealsFetched: false,
  });

  const taken = store.dispatch(toggleFavouriteMeal(oats, false));
  expect(hers()).toEqual(['berry-oats']);
  expect(await taken).toBe(true);
  await store.dispatch(loadFavouriteMeals());
  expect(hers()).toEqual(['berry-oats', 'chickpea-curry']);

  await backend.answer({ operation: 'removeFavouriteMeal' }, { status: 500 });
  const refused = store.dispatch(toggleFavouriteMeal(oats, true));
  expect(hers()).toEqual(['chickpea-curry']);
  expect(await refused).toBeUndefined();
  expect(hers()).toEqual(['chickpea-curry', 'berry-oats']);
});

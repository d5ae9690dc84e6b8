import { createStore } from '@/store/store';
import { signInMember } from '@/testing/signInMember';
import { startLocalBackend } from '@/testing/startLocalBackend';
import {
  leaveSearch,
  searchInCatalogue,
  searchInFavourites,
  searchInUserCreated,
} from './mealSearch';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
let app: ReturnType<typeof createStore>['store'];
beforeAll(async () => {
  backend = await startLocalBackend();
  await signInMember();
});
beforeEach(() => {
  app = createStore().store;
});
afterAll(() => backend.close());

const search = () => app.getState().nutrition.searchMeals;
const names = () => search().data.map(({ name }) => name);
const slowly = () => backend.answer({ operation: 'searchNutritionMeals' }, { delayMs: 300 });
const lookFor = (searchQuery: string, refetch = true) =>
  app.dispatch(searchInCatalogue({ searchQuery }, refetch));

test('the latest search wins over one that is still running', async () => {
  await slowly();
  const first = lookFor('oat');
  await lookFor('oats');
  expect(search().isLoading).toBe(false);
  await first;
  expect(names().length).toBeGreaterThan(1);
  expect(names().every((name) => /oats/i.test(name))).toBe(true);

  await slowly();
  const late = lookFor('oat');
  app.dispatch(searchInFavourites());
  app.dispatch(leaveSearch());
  await late;
  expect(search()).toMatchObject({ data: [], isLoading: false, pageNumber: 1 });
});

test('a page that failed is asked for again, and her own recipes stand there once', async () => {
  await lookFor('');
  const firstPage = names();
  await backend.answer({ operation: 'searchNutritionMeals' }, { status: 500 });
  await lookFor('', false);
  expect(search()).toMatchObject({ hasFailed: true, hasMore: true, pageNumber: 2 });
  expect(names()).toEqual(firstPage);

  while (search().hasMore) await lookFor('', false);
  expect(names()).toHaveLength(62);
  expect(new Set(names()).size).toBe(62);
});

test('a search that failed is no empty list', async () => {
  await lookFor('oats');
  await backend.answer({ operation: 'searchNutritionMeals' }, { status: 500 });
  await lookFor('nothing is called so');
  expect(search()).toMatchObject({ data: [], hasFailed: true });
  await lookFor('nothing is called so');
  expect(search()).toMatchObject({ data: [], hasFailed: false, hasMore: false });
});

test.each([
  ['favourites', 'getFavouriteMeals', searchInFavourites, 'Banana Ice Cream'],
  ['own recipes', 'getUserCreatedMeals', searchInUserCreated, 'Sunday Leek Soup'],
])(
  'her %s are loaded for the search; without them it has failed',
  async (_what, operation, lookThrough, name) => {
    await backend.answer({ operation }, { status: 500 });
    await app.dispatch(lookThrough(null, name));
    expect(search()).toMatchObject({ data: [], hasFailed: true, isLoading: false });
    await app.dispatch(lookThrough(null, name));
    expect(names()).toEqual([name]);
    expect(search().hasFailed).toBe(false);
  },
);

test('recipes come in the version for the range that is asked for, whatever has gone from the page', async () => {
  await app.dispatch(searchInCatalogue({ searchQuery: 'green curry', calorieRangeId: '1' }, true));
  expect(search().data.map(({ calorieRange }) => calorieRange?.id)).toEqual(['1']);

  const body = { data: { Nutrition: { searchMeals: { meals: [null, search().data[0]] } } } };
  await backend.answer({ operation: 'searchNutritionMeals' }, { body });
  await lookFor('curry');
  expect(search()).toMatchObject({ data: [{}], isLoading: false });
});

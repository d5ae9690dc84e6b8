import { saveCognitoToken } from '@/services/api/tokens';
import { loginAuth } from '@/services/session/signIn';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { fetchWorkoutContentPage, fetchWorkoutTag, fetchWorkoutTags } from './workoutContent';
import { getFilteredWorkoutCount, getWorkoutsForSelectedFilter } from './workoutFilters';
import {
  fetchWorkoutTabV2Categories,
  fetchWorkoutTabV2Category,
  fetchWorkoutTabV2SearchScreen,
  fetchWorkoutTabV2Tag,
} from './workoutsTab';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
});
beforeEach(async () => {
  await backend.reset();
  const signedIn = await loginAuth('member@example.com', 'training1');
  if ('key' in signedIn) await saveCognitoToken(signedIn.key);
});
afterAll(() => backend.close());

test.each<
  [string, () => Promise<unknown>, object | null, found: unknown, none: unknown, failed: unknown]
>([
  ['getCategories', fetchWorkoutTabV2Categories, null, { length: 3 }, [], []],
  [
    'getCategory',
    () => fetchWorkoutTabV2Category('classes'),
    { categoryId: 'classes' },
    { tags: [{ name: 'On demand' }, {}] },
    null,
    null,
  ],
  ['getTag', () => fetchWorkoutTabV2Tag('calm'), { tagId: 'calm' }, { name: 'Calm' }, null, null],
  [
    'getSearchScreen',
    fetchWorkoutTabV2SearchScreen,
    {},
    { sections: [{ title: 'By mood' }, {}, {}] },
    null,
    null,
  ],
  ['getWorkoutTags', fetchWorkoutTags, null, { length: 6 }, [], null],
  [
    'getWorkoutTag',
    () => fetchWorkoutTag('calm'),
    { id: 'calm' },
    { name: 'Calm' },
    undefined,
    null,
  ],
  [
    'getWorkoutListPage',
    () => fetchWorkoutContentPage('core'),
    { id: 'core' },
    { name: 'Core' },
    [],
    null,
  ],
])(
  '%s tells what it finds, and whether it does',
  async (operation, fetchPages, variables, found, none, failed) => {
    expect(await fetchPages()).toMatchObject(found as object);
    expect((await backend.requests()).at(-1)?.body).toMatchObject({
      operationName: operation,
      variables,
    });

    await backend.answer(
      { operation },
      { body: { data: { Workouts: null, WorkoutsV2: null } }, times: 1 },
    );
    expect(await fetchPages()).toEqual(none);
    await backend.answer({ operation }, { body: { errors: [{ message: 'Gone' }] }, times: 1 });
    expect(await fetchPages()).toEqual(none);
    await backend.answer({ operation }, { status: 500, times: 1 });
    expect(await fetchPages()).toEqual(failed);
  },
);

test('a gap among the categories leaves the others', async () => {
  const body = { data: { WorkoutsV2: { categories: [null, { id: 'calm', name: 'Calm' }] } } };
  await backend.answer({ operation: 'getCategories' }, { body, times: 1 });
  expect(await fetchWorkoutTabV2Categories()).toEqual([{ id: 'calm', name: 'Calm' }]);
});

test('a filter is sent with each page, as it is', async () => {
  const selection = { duration: ['Up to 7 mins'], trainer: [] };
  const [, count] = await getFilteredWorkoutCount(selection);
  const first = await getWorkoutsForSelectedFilter(selection);
  const second = await getWorkoutsForSelectedFilter(
    selection,
    // The app knows its own server by this address.
    first?.next?.replace(backend.url, 'http://localhost:4000'),
  );
  expect([count?.data?.count, first?.count, second?.results.length]).toEqual([45, 45, 20]);
  const sent = (await backend.requests()).filter(({ path }) => path.includes('/filter/'));
  expect(sent.map(({ body }) => body)).toEqual(Array(3).fill(selection));
});

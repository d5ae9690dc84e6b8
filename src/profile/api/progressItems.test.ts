/*
 * Tests the logging, changing and deletion of progress photos through the real store against a
 * local back end. An entry is made by several requests, so most cases break the chain at one of
 * them and then compare the requests that were sent with the list that is shown. The back end is
 * reset before each test, but the store is not, so state left there carries over to the next one.
 */
import { saveAuthToken } from '@/services/api/tokens';
import { rehydrateComplete } from '@/store/persistence/createPersistor';
import { store } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import {
  createProgressItem,
  deleteProgressItem,
  getProgressItems,
  leaveProgressItem,
  updateProgressItem,
} from './progressItems';

// Makes a file with fixed content, so the path in `photo` is never read. `File` is looked up at
// the call, by which time `beforeAll` has replaced it.
jest.mock('@/platform/formFile', () => ({
  formFile: async (_path: string, name: string, type: string) =>
    new File(['photo'], name, { type }),
}));

const { dispatch, getState } = store;

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
  // The forms that its `fetch` takes.
  const { runInThisContext } = jest.requireActual('node:vm');
  // Jest runs tests in a context with globals of its own. `runInThisContext` evaluates in Node's
  // main context, and so yields the classes from there.
  Object.assign(globalThis, runInThisContext('({ FormData, File })'));
});
beforeEach(async () => {
  await backend.reset();
  await saveAuthToken('web-member');
});
afterAll(() => backend.close());

const ITEMS = '/users/progress-items/';
/**
 * The requests that change something, in order and without the common path. The POST goes to that
 * path itself, which leaves "POST " with its trailing space. Reads are dropped, so they can happen
 * in between without failing a test.
 */
const changes = async () =>
  (await backend.requests())
    .filter(({ method }) => method !== 'GET')
    .map(({ method, path }) => `${method} ${path.replace(ITEMS, '')}`);

/**
 * Loads the list again and returns what the store then holds, not the raw answer.
 */
const shown = async () => {
  await dispatch(getProgressItems());
  return getState().progress.progressItems ?? [];
};

const photo = (date: number, notes = '') => ({
  url: 'file:///me.jpg',
  filename: 'me.jpg',
  type: 'image/jpeg',
  metadata: { date, weight_value: '72.5', weight_unit: 'lb' as const, notes },
});
/**
 * Attempts with the same date count as one entry, and `leaveProgressItem` finds the entry by it
 * too.
 */
const TODAY = 2_000_000_000;

/**
 * The POST succeeds and the PATCH with the photo is refused once, so the server is left with an
 * entry that has no photo.
 */
async function logWithoutPhoto() {
  await backend.answer({ method: 'PATCH' }, { status: 500, times: 1 });
  const [error] = await dispatch(createProgressItem(photo(TODAY)));
  expect(error).toMatchObject({ status: 500 });
}

test('after a refused photo the next attempt goes on with the entry', async () => {
  await logWithoutPhoto();
  expect(await dispatch(createProgressItem(photo(TODAY, 'At last')))).toMatchObject([null, {}]);
  // The second attempt updates entry 881 with a PUT where a new one would take a second POST.
  expect(await changes()).toEqual(['POST ', 'PATCH 881/', 'PUT 881/', 'PATCH 881/']);
  expect((await shown())[0]).toMatchObject({
    url: expect.stringContaining('/media/uploads/'),
    metadata: { weight_value: 72.5, weight_unit: 'lb', notes: 'At last' },
  });
});

test.each([
  ['leaves', () => dispatch(leaveProgressItem(TODAY))],
  ['restarts the app', async () => dispatch(rehydrateComplete())],
])('whoever %s instead leaves no entry without a photo', async (_how, leave) => {
  await logWithoutPhoto();
  // The app was in the background, and the list below the form loads again.
  expect(await shown()).toHaveLength(12);
  // Loading the list hides the unfinished entry but must not delete it, since she may still try
  // again.
  expect(await changes()).toEqual(['POST ', 'PATCH 881/']);
  await leave();
  expect(await shown()).toHaveLength(12);
  expect(await changes()).toEqual(['POST ', 'PATCH 881/', 'DELETE 881/']);
});

test('an answer from before a deletion does not bring the photo back', async () => {
  const [newest] = await shown();
  if (!newest) throw new Error('No photos');
  const body = [newest.metadata];
  await backend.answer({ method: 'GET', path: ITEMS }, { body, delayMs: 100, times: 1 });
  // Not awaited on purpose: the delayed answer, which still has the photo, has to arrive after the
  // deletion has begun.
  const late = shown();
  // Another phone may have been quicker.
  await backend.answer({ method: 'DELETE' }, { status: 404, times: 1 });
  expect(await dispatch(deleteProgressItem(newest))).toMatchObject([null, {}]);
  await backend.answer({ method: 'GET', path: ITEMS }, { body: [], times: 1 });
  // The first answer alone would have put the photo back into the list.
  expect(await late).toEqual([]);
});

test('a photo is logged once although the answers were lost', async () => {
  await backend.answer({ method: 'POST' }, { lose: true });
  await backend.answer({ method: 'PATCH' }, { lose: true });
  expect(await dispatch(createProgressItem(photo(TODAY)))).toMatchObject([null, {}]);
  // After the lost POST comes a PUT to the entry that the server had made already, not another
  // POST. The lost PATCH is simply sent again.
  expect(await changes()).toEqual(['POST ', 'PUT 881/', 'PATCH 881/', 'PATCH 881/']);
});

test('an empty answer is no entry', async () => {
  // Two empty answers are set up, so that a repeated POST gets one as well.
  await backend.answer({ method: 'POST' }, { status: 200, times: 2 });
  expect(await dispatch(createProgressItem(photo(TODAY)))).toEqual([expect.any(Error), null]);
});

test('an update sends back what came, but for the photo', async () => {
  const [newest] = await shown();
  if (!newest) throw new Error('No photos');
  // An emptied weight has to go out as null, and "lb" as "LBS".
  const metadata = { ...newest.metadata, weight_value: '', weight_unit: 'lb' as const };
  await dispatch(updateProgressItem({ ...newest, metadata }));
  const { photo: _photo, ...others } = newest.metadata;
  expect((await backend.requests()).at(-1)).toMatchObject({
    method: 'PUT',
    body: { ...others, weight_value: null, weight_unit: 'LBS' },
  });
  // Needs its own check, because `toMatchObject` lets additional keys pass.
  expect((await backend.requests()).at(-1)?.body).not.toHaveProperty('photo');
  // The server's spelling of the unit must not find its way into the store.
  expect(getState().progress.progressItems?.[0]?.metadata.weight_unit).toBe('lb');
});

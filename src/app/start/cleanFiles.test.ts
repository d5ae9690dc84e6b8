import { ONE_MINUTE } from '@/constants/time';
import { deleteFile, saveFile } from '@/platform/savedFiles';
import { Analytics } from '@/services/analytics/Analytics';
import { tokenStore } from '@/services/api/tokenStore';
import { LOGOUT } from '@/store/actionTypes';
import { updateShareScreenImage } from '@/store/offlineData/training';
import { createStore, persistConfig, persistor } from '@/store/store';
import { getStandardSingleWorkout } from '@/workout/api/singleWorkout';
import { savedFilesOf } from '@/workout-overview/download/savedFilesOf';
import { saveWorkout } from '@/workout-overview/download/saveWorkout';
import { cleanFiles } from './cleanFiles';

jest.mock('@/platform/keepAwake', () => ({ keepAwake: () => () => {} }));
jest.mock('@/platform/savedFiles');
jest.mock('@/workout/api/singleWorkout');

const id = 2001;
const slot = (number: number) => ({
  id: number,
  exercise: { id: number, video: `https://example.com/${number}.mp4` },
});
const planned = { id, exercises: [1, 2, 3, 4, 5, 6, 7, 8].map(slot) };

const files = new Set<string>();
const rows = new Map<string, string>();
let isFull = false;
/** How often the fifth video does not come. */
let failures = 0;

const storage = {
  getItem: async (key: string) => rows.get(key) ?? null,
  async setItem(key: string, text: string) {
    if (isFull) throw new Error('The device is full');
    rows.set(key, text);
  },
  async multiRemove(keys: string[]) {
    for (const key of keys) rows.delete(key);
  },
};

async function start() {
  const app = createStore({ ...persistConfig, storage });
  cleanFiles(app);
  await app.persistor.restored;
  const saved = () => app.store.getState().offlineData.savedSessions[id];
  // What waits for the device has come to an end then.
  const settle = app.persistor.flush;
  return { ...app.store, saved, settle };
}

const aMoment = () => new Promise<void>((resolve) => setTimeout(resolve, 1));

beforeEach(() => {
  files.clear();
  rows.clear();
  globalThis.fetch = async () => Response.json([]);
  jest.mocked(getStandardSingleWorkout).mockResolvedValue([null, { data: planned }] as never);
  jest.mocked(deleteFile).mockImplementation(async (path) => void files.delete(path));
  jest.mocked(saveFile).mockImplementation(async (address, path) => {
    const hasFailed = address.endsWith('/5.mp4') && failures-- > 0;
    if (!hasFailed) files.add(path);
    return !hasFailed;
  });
});

test('each file has two tries; if one does not come, nothing stays but what an earlier copy needs', async () => {
  const { dispatch, saved, settle } = await start();
  failures = 2;
  expect(await dispatch(saveWorkout({ id }))).toBe(false);
  await settle();
  expect(saved()).toBeUndefined();
  expect([...files]).toEqual([]);

  failures = 1;
  expect(await dispatch(saveWorkout({ id }))).toBe(true);
  expect(savedFilesOf(saved() ?? { id })).toHaveLength(planned.exercises.length);

  failures = 2;
  expect(await dispatch(saveWorkout({ id }))).toBe(false);
  await settle();
  expect(savedFilesOf(saved() ?? { id }).filter((path) => !files.has(path))).toEqual([]);
});

test('a workout that the device has no room for leaves nothing behind', async () => {
  const { dispatch, saved, settle } = await start();
  jest.spyOn(persistor, 'hasRoom').mockResolvedValueOnce(false);
  expect(await dispatch(saveWorkout({ id }))).toBe(false);
  await settle();
  expect(saved()).toBeUndefined();
  expect([...files]).toEqual([]);
});

test('after a download that the end of the app cuts off, the next start leaves nothing of it', async () => {
  const { dispatch, settle } = await start();
  jest.mocked(saveFile).mockImplementation((_address, path) => {
    files.add(path);
    return new Promise(() => {});
  });
  dispatch(saveWorkout({ id }));
  while (files.size === 0) await aMoment();
  await settle();
  expect(files.size).toBeGreaterThan(0);

  await (await start()).settle();
  expect([...files]).toEqual([]);
});

test('what comes after she has signed out goes again, and the rest is not asked for', async () => {
  const { dispatch, settle } = await start();
  const arrivals: (() => void)[] = [];
  jest.mocked(saveFile).mockImplementation(async (_address, path) => {
    await new Promise<void>((arrive) => arrivals.push(arrive));
    files.add(path);
    return true;
  });
  const download = dispatch(saveWorkout({ id }));
  while (arrivals.length === 0) await aMoment();
  await settle();
  const asked = arrivals.length;
  tokenStore.endSession([]);
  dispatch({ type: LOGOUT });
  for (const arrive of arrivals) arrive();
  expect(await download).toBe(false);
  expect([...files]).toEqual([]);
  expect(arrivals).toHaveLength(asked);
});

test('a file is deleted only when the next start no longer looks for it', async () => {
  jest.useFakeTimers();
  const report = jest.spyOn(Analytics, 'trackError').mockReturnValue();
  const { dispatch, settle } = await start();
  for (const cover of ['/old.jpg', '/new.jpg']) {
    files.add(cover);
    isFull = cover === '/new.jpg';
    dispatch(updateShareScreenImage(cover));
    await settle();
  }
  expect([...files]).toEqual(['/old.jpg', '/new.jpg']);
  expect((await start()).getState().offlineData.shareScreenImage).toBe('/old.jpg');

  isFull = false;
  await jest.advanceTimersByTimeAsync(ONE_MINUTE);
  expect([...files]).toEqual(['/new.jpg']);
  report.mockRestore();
  jest.useRealTimers();
});

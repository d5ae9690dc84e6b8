import { configureStore } from '@reduxjs/toolkit';
import { deleteFile, saveFile } from '@/platform/savedFiles';
import { rootReducer } from '@/store/rootReducer';
import { getStandardSingleWorkout } from '@/workout/api/singleWorkout';
import { savedFilesOf } from './savedFilesOf';
import { saveWorkout } from './saveWorkout';

jest.mock('@/platform/keepAwake', () => ({ keepAwake: () => () => {} }));
jest.mock('@/platform/savedFiles');
jest.mock('@/workout/api/singleWorkout');

const id = 2001;
const slot = (number: number) => ({
  id: number,
  exercise: { id: number, video: `https://example.com/${number}.mp4` },
});
const planned = { id, exercises: [1, 2, 3, 4, 5, 6, 7, 8].map(slot) };

test('each file has two tries; if one does not come, nothing stays but what an earlier copy needs', async () => {
  const { dispatch, getState } = configureStore({ reducer: rootReducer });
  const saved = () => getState().offlineData.savedSessions[id];
  const files = new Set<string>();
  let failures = 0;
  globalThis.fetch = async () => Response.json([]);
  jest.mocked(getStandardSingleWorkout).mockResolvedValue([null, { data: planned }] as never);
  jest.mocked(deleteFile).mockImplementation(async (path) => void files.delete(path));
  jest.mocked(saveFile).mockImplementation(async (address, path) => {
    const hasFailed = address.endsWith('/5.mp4') && failures-- > 0;
    if (!hasFailed) files.add(path);
    return !hasFailed;
  });

  failures = 2;
  expect(await dispatch(saveWorkout({ id }))).toBe(false);
  expect(saved()).toBeUndefined();
  expect([...files]).toEqual([]);

  failures = 1;
  expect(await dispatch(saveWorkout({ id }))).toBe(true);
  expect(savedFilesOf(saved() ?? { id })).toHaveLength(planned.exercises.length);

  failures = 2;
  expect(await dispatch(saveWorkout({ id }))).toBe(false);
  expect(savedFilesOf(saved() ?? { id }).filter((path) => !files.has(path))).toEqual([]);
});

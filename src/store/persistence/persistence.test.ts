import { completeOfflineSession, storeSession } from '../offlineData/savedSessions';
import { addWorkoutSearchHistory } from '../offlineData/searchHistory';
import { purgeOfflineData } from '../rootReducer';
import { createStore, persistConfig } from '../store';

/** A device whose power can fail while it writes: the text is cut in half, and nothing follows. */
function aDevice(rows = new Map<string, string>()) {
  let writesLeft = Number.POSITIVE_INFINITY;
  return {
    rows,
    failAfter(writes: number) {
      writesLeft = writes;
    },
    getItem: async (key: string) => rows.get(key) ?? null,
    async setItem(key: string, text: string) {
      writesLeft -= 1;
      // A phone keeps UTF-8, which has no half characters.
      if (writesLeft >= 0) rows.set(key, text.toWellFormed());
      else if (writesLeft === -1) rows.set(key, text.slice(0, text.length / 2));
    },
    async multiRemove(keys: string[]) {
      for (const key of keys) if (writesLeft >= 0) rows.delete(key);
    },
  };
}
type Device = ReturnType<typeof aDevice>;

async function start(storage: Device) {
  const { store, persistor } = createStore({ ...persistConfig, storage });
  await persistor.restored;
  return { ...store, flush: persistor.flush };
}

const savedWorkout = (id: number, description = '') =>
  storeSession({ day_id: id, data: { id, name: `Workout ${id}`, description } });

test('what was trained offline is there after a restart, with all else that is kept', async () => {
  const device = aDevice();
  const app = await start(device);
  app.dispatch(savedWorkout(1));
  app.dispatch(completeOfflineSession({ workoutId: 1 }));
  app.dispatch(completeOfflineSession({ workoutId: 2, userWorkoutId: 20 }));
  app.dispatch(addWorkoutSearchHistory('legs 🔥'));
  await app.flush();

  const restarted = await start(device);
  expect(restarted.getState().offlineData).toEqual(app.getState().offlineData);
  expect(restarted.getState().offlineData.savedSessions[2]).toMatchObject({ completed: true });
});

test('a write that is cut off anywhere loses nothing that was saved before it', async () => {
  // Long enough for several rows, with characters that must not be torn apart.
  const long = '🏋️'.repeat(450_000);
  const device = aDevice();
  const app = await start(device);
  app.dispatch(savedWorkout(1, long));
  await app.flush();
  app.dispatch(savedWorkout(2));
  await app.flush();
  const before = app.getState().offlineData;

  for (const [change, allWrites] of [
    [savedWorkout(3), 1],
    [savedWorkout(3, long), 6],
  ] as const) {
    for (let writes = 0; writes <= allWrites; writes++) {
      const cutDevice = aDevice(new Map(device.rows));
      const cutApp = await start(cutDevice);
      cutDevice.failAfter(writes);
      cutApp.dispatch(change);
      await cutApp.flush();

      const { offlineData } = (await start(aDevice(cutDevice.rows))).getState();
      expect(offlineData).toEqual(writes < allWrites ? before : cutApp.getState().offlineData);
    }
  }
  for (const row of device.rows.values()) expect(new Blob([row]).size).toBeLessThan(2_000_000);
});

test('the app opens with defaults when nothing saved can be read, and saves again', async () => {
  const device = aDevice();
  const app = await start(device);
  app.dispatch(savedWorkout(1));
  await app.flush();
  app.dispatch(savedWorkout(2));
  await app.flush();
  for (const [key, text] of device.rows) device.rows.set(key, text.slice(0, text.length / 2));

  const opened = await start(device);
  expect(opened.getState().offlineData.savedSessions).toEqual({});
  opened.dispatch(savedWorkout(3));
  await opened.flush();
  expect(Object.keys((await start(device)).getState().offlineData.savedSessions)).toEqual(['3']);
});

test('a copy of an earlier version gets the fields that it lacks, and keeps its own', async () => {
  const offlineData = {
    calories: null,
    exploreSearchData: ['abs'],
    nutritionSettings: { isLoading: true },
  };
  const changes = [{ path: ['offlineData'], value: offlineData }];
  const save = { number: 1, base: { copy: 0, length: 0 }, changes };
  const app = await start(aDevice(new Map([['root.1', JSON.stringify(save)]])));
  expect(app.getState().offlineData).toMatchObject({
    calories: null,
    exploreSearchData: ['abs'],
    nutritionSettings: { isLoading: false },
    savedSessions: {},
  });
});

test('when another member signs in, the device keeps nothing of the one before', async () => {
  const device = aDevice();
  const app = await start(device);
  app.dispatch({ type: 'SAVE_PROFILE_DATA', data: { id: 1, email: 'first@example.com' } });
  app.dispatch(savedWorkout(1, 'long'.repeat(100_000)));
  await app.flush();
  app.dispatch(purgeOfflineData());
  app.dispatch({ type: 'SAVE_PROFILE_DATA', data: { id: 2, email: 'second@example.com' } });
  await app.flush();

  const everything = [...device.rows.values()].join();
  expect(everything).toContain('second@example.com');
  expect(everything).not.toMatch(/first@example.com|Workout 1/);
});

import { addWorkoutSearchHistory } from '@/catalogue/state/searchHistory';
import { Analytics } from '@/services/analytics/Analytics';
import { defaultSettings } from '@/services/profile/notificationSettings';
import type { UserProfile } from '@/services/profile/UserProfile';
import { fetchHistorySuccess, fetchWorkoutHistorySuccess } from '@/workout/state/exerciseHistory';
import { LOGOUT } from '../actionTypes';
import { storeProfileData } from '../offlineData/profileData';
import {
  completeOfflineSession,
  removeSession,
  storeSession,
  unsentCompletions,
} from '../offlineData/savedSessions';
import { purgeOfflineData } from '../purgeOfflineData';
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
      if (writesLeft >= 0) rows.set(key, text.replace(/\p{Surrogate}/gu, '\uFFFD'));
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
  return { ...store, ...persistor };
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

test('a full device keeps what it has, and what she does beside it', async () => {
  const device = aDevice();
  const full = {
    ...device,
    async setItem(key: string, text: string) {
      const others = [...device.rows].filter(([name]) => name !== key).map(([, row]) => row);
      if (others.join('').length + text.length > 1_000_000) throw new Error('Full');
      return device.setItem(key, text);
    },
  };
  const report = jest.spyOn(Analytics, 'trackError').mockImplementation();
  const app = await start(full);
  const restarted = async () => (await start(device)).getState().offlineData;

  for (const change of [
    savedWorkout(1, 'long'.repeat(100_000)),
    // Now there is room for one base only.
    savedWorkout(2, 'long'.repeat(60_000)),
    completeOfflineSession({ workoutId: 1 }),
    addWorkoutSearchHistory('legs'),
  ]) {
    app.dispatch(change);
    expect(await app.flush()).toBe(true);
    expect(await restarted()).toEqual(app.getState().offlineData);
  }
  expect(await app.hasRoom()).toBe(false);

  const before = app.getState().offlineData;
  app.dispatch(savedWorkout(3, 'long'.repeat(200_000)));
  expect(await app.flush()).toBe(false);
  expect(await restarted()).toEqual(before);

  for (const id of [2, 3]) app.dispatch(removeSession(id));
  app.dispatch(addWorkoutSearchHistory('abs'));
  expect(await app.flush()).toBe(true);
  expect(await restarted()).toEqual(app.getState().offlineData);
  report.mockRestore();
});

test('what leaves a record as it was is not written again', async () => {
  const device = aDevice();
  const app = await start(device);
  const entries = Array.from({ length: 3000 }, (_, id) => ({
    id,
    exercise: id % 9,
    notes: 'Slow'.repeat(20),
  }));
  app.dispatch(fetchWorkoutHistorySuccess(entries));
  await app.flush();
  const setItem = jest.spyOn(device, 'setItem');
  const again = await start(device);
  again.dispatch(fetchHistorySuccess({ exerciseId: 1, history: [] }));
  await again.flush();
  expect(setItem.mock.calls.map(([, text]) => text.length < 1000)).toEqual([true]);
});

test('the app opens with defaults when nothing saved can be read, and saves again', async () => {
  const device = aDevice();
  const app = await start(device);
  app.dispatch(savedWorkout(1));
  await app.flush();
  app.dispatch(savedWorkout(2));
  await app.flush();
  for (const [key, text] of device.rows) device.rows.set(key, text.slice(0, text.length / 2));

  const report = jest.spyOn(Analytics, 'trackError');
  const opened = await start(device);
  expect(report.mock.calls).toEqual([['ERROR_RESTORING_STATE', expect.anything()]]);
  report.mockRestore();
  expect(opened.getState().offlineData.savedSessions).toEqual({});
  opened.dispatch(savedWorkout(3));
  await opened.flush();
  expect(Object.keys((await start(device)).getState().offlineData.savedSessions)).toEqual(['3']);
});

test.each([
  ['for a moment', 3, ['1'], false],
  ['for the whole run of the app', Number.POSITIVE_INFINITY, [], false],
  ['for a moment, and then says that it holds nothing,', 1, [], true],
])('a device that cannot be read %s loses nothing', async (_how, failures, found, isIphone) => {
  const device = aDevice();
  const app = await start(device);
  for (const change of [addWorkoutSearchHistory('abs'), savedWorkout(1)]) {
    app.dispatch(change);
    await app.flush();
  }

  const report = jest.spyOn(Analytics, 'trackError');
  let failuresLeft = failures;
  const locked = {
    ...device,
    getItem: async (key: string) => {
      failuresLeft -= 1;
      if (failuresLeft >= 0) throw new Error('The device is locked');
      return isIphone ? null : device.getItem(key);
    },
  };
  const opened = await start(locked);
  expect(Object.keys(opened.getState().offlineData.savedSessions)).toEqual(found);
  expect(report).toHaveBeenCalledTimes(found.length ? 0 : 1);
  // As when a member signs in whom the empty store does not know.
  if (!found.length) opened.dispatch(purgeOfflineData());
  opened.dispatch(addWorkoutSearchHistory('legs'));
  await opened.flush();
  expect((await start(device)).getState().offlineData.savedSessions).toHaveProperty('1');
  report.mockRestore();
});

/** A device with this in the place of what was saved of `offlineData`. */
const deviceWith = (offlineData: unknown) => {
  const changes = [{ path: ['offlineData'], value: offlineData }];
  const save = { number: 1, base: { copy: 0, length: 0 }, changes };
  return aDevice(new Map([['root.1', JSON.stringify(save)]]));
};

test('a copy of an earlier version gets the fields that it lacks, at every depth, and keeps its own', async () => {
  const app = await start(
    deviceWith({
      calories: null,
      exploreSearchData: ['abs'],
      nutritionSettings: { isLoading: true, dietType: { id: '1' } },
      notificationSettings: { LIKED_POST: false },
    }),
  );
  const { offlineData } = app.getState();
  expect(offlineData).toMatchObject({
    calories: null,
    exploreSearchData: ['abs'],
    nutritionSettings: { isLoading: false, dietType: { id: '1' }, availableDietTypes: [] },
    savedSessions: {},
  });
  expect(offlineData.notificationSettings).toEqual({ ...defaultSettings, LIKED_POST: false });
});

test.each([
  ['nothing in place of a slice', null],
  ['nothing in place of a record', { profileData: null }],
  ['a record in place of a list', { savedNotesAndSetsOffline: {} }],
])('with %s the app opens, saves again, and reports it', async (_what, offlineData) => {
  const report = jest.spyOn(Analytics, 'trackError');
  const device = deviceWith(offlineData && { ...offlineData, exploreSearchData: ['abs'] });
  const app = await start(device);
  expect(report.mock.calls).toEqual([['ERROR_RESTORING_STATE', expect.anything()]]);
  expect(app.getState().offlineData).toMatchObject({
    profileData: {},
    savedNotesAndSetsOffline: [],
    exploreSearchData: offlineData ? ['abs'] : [],
  });
  app.dispatch(savedWorkout(3));
  await app.flush();
  expect((await start(device)).getState().offlineData.savedSessions).toHaveProperty('3');
  report.mockRestore();
});

test('after a log-out only what waits stays on the device, also when its power fails', async () => {
  const device = aDevice();
  const app = await start(device);
  app.dispatch(storeProfileData({ id: 1, email: 'first@example.com' } as UserProfile));
  app.dispatch(savedWorkout(1, 'long'.repeat(100_000)));
  await app.flush();
  app.dispatch(completeOfflineSession({ workoutId: 2, userWorkoutId: 20 }));
  await app.flush();

  for (const writes of [0, 1]) {
    const phone = aDevice(new Map(device.rows));
    const running = await start(phone);
    phone.failAfter(writes);
    running.dispatch({ type: LOGOUT });
    await running.flush();

    const restarted = await start(aDevice(phone.rows));
    const { savedSessions } = restarted.getState().offlineData;
    expect(unsentCompletions(savedSessions)).toMatchObject([{ id: 2, userWorkout: { id: 20 } }]);
    if (writes) expect([...phone.rows.values()].join()).not.toMatch(/first@example.com|Workout 1/);
  }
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

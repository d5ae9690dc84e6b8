/*
 * Runs the notification actions against the real store with a mocked fetch and a recorded app
 * badge. The tests compare the unread count in the store, the number on the icon and the requests
 * sent. The store is shared, so the count goes back to 2 before each test.
 */
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { onAppConnectivityChange } from '@/store/general';
import { storeProfileData } from '@/store/offlineData/profileData';
import { store } from '@/store/store';
import { getNotifications, markAllNotifAsRead, markNotifAsRead } from './notificationCentre';

const badges = hearOutsideCalls('app badge');
const fetch = jest.fn();
globalThis.fetch = fetch;

const unread = () => store.getState().offlineData.profileData.num_notifications;
/**
 * Offers text() but no json(), so the body has to be parsed from its text.
 */
const answer = (status: number, body: unknown) => ({
  status,
  text: async () => JSON.stringify(body),
  headers: new Headers(),
});
/**
 * Gives one line for each request, without host or query; a missing method or body leaves no gap.
 */
const requests = () =>
  fetch.mock.calls.map(([address, { method, body }]) =>
    [method, new URL(address).pathname, body].filter(Boolean).join(' '),
  );

beforeEach(() => {
  fetch.mockReset();
  // Emptied in place, as this is the very array that hearOutsideCalls handed out.
  badges.length = 0;
  store.dispatch(storeProfileData({ email: 'ada@example.com', num_notifications: 2 } as never));
});

test('one that is read counts at once, and on the icon when the server agrees', async () => {
  fetch.mockResolvedValueOnce(answer(200, {}));
  // Answers the profile update that follows the PATCH of the notification. It carries no id, so
  // updateUserProfile throws, and markNotifAsRead swallows that.
  fetch.mockResolvedValueOnce(answer(200, { num_notifications: 1 }));
  const done = store.dispatch(markNotifAsRead(5));
  // Checked before the await: the store has gone from 2 to 1 while the server has yet to answer.
  expect(unread()).toBe(1);
  await done;
  expect(badges.map(({ args }) => args[0])).toEqual([1]);
  expect(requests()).toEqual([
    'PATCH /api/notifications/5/ {"read":true}',
    'PATCH /api/rest-auth/user/ {"num_notification":1}',
  ]);
});

test('with a count of 0 the icon and the profile stay', async () => {
  // With a count of 0, markNotifAsRead stops after its own PATCH, so the badge never gets -1 and
  // no second request follows.
  store.dispatch(storeProfileData({ num_notifications: 0 } as never));
  fetch.mockResolvedValue(answer(200, {}));
  await store.dispatch(markNotifAsRead(5));
  expect(badges).toEqual([]);
  expect(requests()).toHaveLength(1);
});

test('all are read at once; a refusal keeps the icon and reaches the caller', async () => {
  fetch.mockResolvedValue(answer(500, {}));
  const onDone = jest.fn();
  const done = store.dispatch(markAllNotifAsRead(onDone));
  expect(unread()).toBe(0);
  await expect(done).rejects.toMatchObject({ status: 500 });
  expect(onDone).toHaveBeenCalled();
  expect(badges).toEqual([]);
});

test('a page is fetched from its own address; without a connection nothing is asked', async () => {
  fetch.mockResolvedValue(answer(200, { results: [], next: null }));
  const onSuccess = jest.fn();
  const next = 'http://localhost:4000/api/notifications/?page=2';
  await store.dispatch(getNotifications(next, onSuccess));
  expect(fetch.mock.calls[0][0]).toBe(next);
  expect(onSuccess).toHaveBeenCalledTimes(1);

  // Nothing restores the connection in the shared store, so a test added below this one would
  // start offline.
  store.dispatch(onAppConnectivityChange(false));
  const onFinally = jest.fn();
  await expect(
    store.dispatch(getNotifications(null, undefined, undefined, onFinally)),
  ).rejects.toThrow('Not connected to internet');
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(onFinally).not.toHaveBeenCalled();
});

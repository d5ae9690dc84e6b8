/*
 * Dispatches the notification thunks on the real store, with `fetch` replaced by a mock, and
 * checks the stored state, the badge calls and the requests sent. Answers are queued in the order
 * in which the thunks send their requests, so a change of that order breaks the tests. The store
 * lives on from test to test. Before each one the mock, the recorded badges and the profile with
 * its count of 2 are set afresh, while the list of notifications is not.
 */
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { storeProfileData } from '@/store/offlineData/profileData';
import { store } from '@/store/store';
import {
  getNotifications,
  markAllNotifAsRead,
  markNotifAsRead,
  sendReadNotifications,
} from './notifications';

const badges = hearOutsideCalls('app badge');
const fetch = jest.fn();
globalThis.fetch = fetch;

const unread = () => store.getState().offlineData.profileData.num_notifications;
const answer = (status: number, body: unknown) => ({
  status,
  text: async () => JSON.stringify(body),
  headers: new Headers(),
});
/**
 * Puts each call into one line, such as `PATCH /api/notifications/5/ {"read":true}`. The filter
 * drops a missing body, so a GET ends with its path and no trailing space.
 */
const requests = () =>
  fetch.mock.calls.map(([address, { method, body }]) =>
    [method, new URL(address).pathname, body].filter(Boolean).join(' '),
  );

beforeEach(() => {
  fetch.mockReset();
  badges.length = 0;
  store.dispatch(storeProfileData({ email: 'ada@example.com', num_notifications: 2 } as never));
});

test('one that is read counts at once, and on the icon when the server agrees', async () => {
  fetch.mockResolvedValueOnce(answer(200, {}));
  fetch.mockResolvedValueOnce(answer(200, { num_notifications: 1 }));
  const done = store.dispatch(markNotifAsRead(5));
  // Checked before `done` is awaited: the thunk runs up to its first await inside `dispatch`, so 2
  // has become 1 before any answer is in.
  expect(unread()).toBe(1);
  await done;
  expect(badges.map(({ args }) => args[0])).toEqual([1]);
  expect(requests()).toEqual([
    'PATCH /api/notifications/5/ {"read":true}',
    'PATCH /api/rest-auth/user/ {"num_notification":1}',
  ]);
});

test('one that is read without a connection reaches the server later, and counts once', async () => {
  // Rejects every request, not just the first, so `sendReadNotifications` stops at the profile and
  // keeps id 5 waiting.
  fetch.mockRejectedValue(new Error('offline'));
  await store.dispatch(markNotifAsRead(5));
  await store.dispatch(sendReadNotifications());
  expect(unread()).toBe(1);

  fetch.mockReset();
  // The server has not heard of the reading and still says 2. That puts the count back, and
  // marking 5 again brings it from 2 to 1. Without this fetch it would fall from 1 to 0.
  fetch.mockResolvedValueOnce(answer(200, { id: 1, num_notifications: 2 }));
  fetch.mockResolvedValueOnce(answer(200, {}));
  fetch.mockResolvedValueOnce(answer(200, { id: 1, num_notifications: 1 }));
  await store.dispatch(sendReadNotifications());
  // The set was emptied by the call before, so this one sends nothing and the list below stays at
  // three requests.
  await store.dispatch(sendReadNotifications());
  expect(unread()).toBe(1);
  expect(requests()).toEqual([
    'GET /api/rest-auth/user/',
    'PATCH /api/notifications/5/ {"read":true}',
    'PATCH /api/rest-auth/user/ {"num_notification":1}',
  ]);
});

test('with a count of 0 the icon and the profile stay', async () => {
  store.dispatch(storeProfileData({ num_notifications: 0 } as never));
  fetch.mockResolvedValue(answer(200, {}));
  await store.dispatch(markNotifAsRead(5));
  expect(badges).toEqual([]);
  expect(requests()).toHaveLength(1);
});

test('all are read at once; a refusal brings back how they were, and reaches the caller', async () => {
  const areRead = () => store.getState().notifications.results.map(({ read }) => read);
  const results = [
    { id: 7, read: false },
    { id: 6, read: true },
  ];
  fetch.mockResolvedValueOnce(answer(200, { results }));
  await store.dispatch(getNotifications());

  fetch.mockResolvedValue(answer(500, {}));
  const done = store.dispatch(markAllNotifAsRead());
  expect([unread(), ...areRead()]).toEqual([0, true, true]);
  expect(await done).toMatchObject([{ status: 500 }, null]);
  // Only 7 turns unread again. 6 was read before the call, so it is not among the ids that the
  // refusal gives back.
  expect([unread(), ...areRead()]).toEqual([2, false, true]);
  expect(badges).toEqual([]);
});

test('a page is fetched from its own address; what is no page leaves the list as it was', async () => {
  const shown = () => store.getState().notifications.results.map(({ id }) => id);
  const next = 'http://localhost:4000/api/notifications/?page=2';
  // The `null` among the results is left out: the list further down holds only 2 and 1.
  fetch.mockResolvedValueOnce(answer(200, { results: [{ id: 2 }, null], next }));
  await store.dispatch(getNotifications());
  fetch.mockResolvedValueOnce(answer(200, { results: [{ id: 1 }], next: null }));
  await store.dispatch(getNotifications(next));
  expect(fetch.mock.calls[1][0]).toBe(next);
  expect(shown()).toEqual([2, 1]);

  // A body of `null` comes with status 200 and still counts as an error, so nothing is dispatched
  // and the list keeps both pages.
  fetch.mockResolvedValueOnce(answer(200, null));
  expect(await store.dispatch(getNotifications())).toMatchObject([expect.any(Error), null]);
  expect(shown()).toEqual([2, 1]);
});

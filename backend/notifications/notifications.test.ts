/*
 * Drives the whole app through HTTP requests and checks paging, the unread count, the separation
 * of members and the notification switches. The helper ask sends a request as a chosen member, and
 * unread reads the count from her profile.
 */
import { createApp } from '../app';

let app: ReturnType<typeof createApp>;
// Each test starts with a newly created app, since the tests mark notifications and change
// settings.
beforeEach(() => {
  app = createApp();
});

/**
 * The member's name serves as her token. The answer is always parsed as JSON, so a route without a
 * body cannot be asked this way.
 */
const ask = async (path: string, method = 'GET', body?: object, member = 'web-member') => {
  const headers = { 'Content-Type': 'application/json', Authorization: `Token ${member}` };
  const answer = await app.request(path, { method, headers, body: body && JSON.stringify(body) });
  return { status: answer.status, body: await answer.json() };
};
const unread = async () => (await ask('/api/rest-auth/user/')).body.num_notifications;

test('pages lead to each other, newest first, and hold every notification once', async () => {
  const first = (await ask('/api/notifications/')).body;
  const second = (await ask(first.next)).body;
  // A null next on page two means that the member starts with 11 to 20 notifications.
  expect(second).toMatchObject({ next: null, previous: expect.stringContaining('page=1') });

  const all = [...first.results, ...second.results];
  // A notification that came twice would make the set smaller than the count.
  expect(new Set(all.map(({ id }) => id)).size).toBe(first.count);
  const times = all.map(({ created_at }) => created_at);
  // Sorting works in place, hence the copy; the times are compared as text.
  expect(times).toEqual([...times].sort().reverse());
  expect((await ask('/api/notifications/', 'GET', undefined, 'web-second')).body.count).toBe(0);
});

test('the profile counts what is unread', async () => {
  const { results } = (await ask('/api/notifications/')).body;
  const before = await unread();
  // Only the first page is counted here, so the unread ones must all be on it.
  expect(before).toBe(results.filter(({ read }: { read: boolean }) => !read).length);

  await ask(`/api/notifications/${results[0].id}/`, 'PATCH', { read: true });
  // Falls by one only if the newest notification starts out unread.
  expect(await unread()).toBe(before - 1);
  await ask('/api/notifications/mark-all-read/', 'POST', {});
  expect(await unread()).toBe(0);
});

test("another member's notification and device are out of reach", async () => {
  const { results } = (await ask('/api/notifications/')).body;
  const device = { registration_id: 'a:b', type: 'ios', active: true };
  await ask('/api/users/devices/', 'POST', device);
  expect((await ask('/api/users/devices/')).body).toEqual([device]);

  // Keeps warnings logged during the refused requests out of the test output.
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  for (const path of [`/api/notifications/${results[0].id}/`, '/api/users/devices/a:b/']) {
    expect((await ask(path, 'PATCH', { read: true }, 'web-second')).status).toBe(404);
  }
  warn.mockRestore();
});

test('each member has her own switches', async () => {
  await ask('/api/notifications/settings', 'PATCH', { settings: { LIKED_POST: false } });
  const settings = async (member: string) =>
    (await ask('/api/notifications/settings', 'GET', undefined, member)).body.settings;
  expect(await settings('web-member')).toMatchObject({ LIKED_POST: false, TAGGED_IN_POST: true });
  expect(await settings('web-second')).toMatchObject({ LIKED_POST: true });
});

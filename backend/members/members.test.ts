/*
 * Drives the members' routes through the whole app without opening a port. Each test starts with a
 * new app, usually signs in through the helpers, and carries the tokens it got into further
 * requests. The checks look at status codes and bodies, so they pin down what a client sees of
 * tokens, profile edits and pictures.
 */
import { createApp } from '../app';

let app: ReturnType<typeof createApp>;
beforeEach(() => {
  app = createApp();
});
// Runs after a failed test too, so a faked clock does not reach the next one.
afterEach(() => jest.useRealTimers());

/**
 * Without a body this passes undefined on, which a GET needs: a request of that method may not
 * have one.
 */
const send = (method: string, path: string, body?: object, authorization = '') =>
  app.request(path, {
    method,
    headers: { 'Content-Type': 'application/json', Authorization: authorization },
    body: body && JSON.stringify(body),
  });

const signIn = async (username = 'member@example.com', password = 'training1') => {
  const answer = await send('POST', '/fitness/api/v1/auth', { username, password });
  return (await answer.json()).authenticationResult;
};
/**
 * The route does not read the username; the token alone decides who is meant.
 */
const refresh = (refreshToken: string) =>
  send('POST', '/fitness/api/v1/refresh-token', { refreshToken, username: 'member@example.com' });
const profile = (idToken: string) =>
  send('GET', '/api/rest-auth/user/', undefined, `Bearer ${idToken}`);

// First a known address with a wrong password, then an unknown address with a password that is
// right for others. Both must get the same answer.
test.each([
  ['member@example.com', 'training2'],
  ['nobody@example.com', 'training1'],
])('%s cannot sign in with %s', async (username, password) => {
  const answer = await send('POST', '/fitness/api/v1/auth', { username, password });
  expect(answer.status).toBe(400);
  expect(await answer.json()).toEqual({ non_field_errors: [expect.any(String)] });
});

test('an identity token lasts an hour, and the refresh token brings the next one', async () => {
  // Set before signing in, because the lifetime counts from the moment of issue: 10:00:00 and 3600
  // seconds make 11:00:00.
  jest.useFakeTimers({ now: new Date('2025-03-01T10:00:00Z') });
  const { idToken, refreshToken } = await signIn();

  jest.setSystemTime(new Date('2025-03-01T10:59:59Z'));
  expect((await profile(idToken)).status).toBe(200);
  // The end itself is already too late, since a token is refused once its expiry is equal to the
  // current time.
  jest.setSystemTime(new Date('2025-03-01T11:00:00Z'));
  expect((await profile(idToken)).status).toBe(401);

  const { authenticationResult } = await (await refresh(refreshToken)).json();
  expect(await (await profile(authenticationResult.idToken)).json()).toMatchObject({
    email: 'member@example.com',
  });
  // Still within its 30 days, but its kind is refresh, and a Bearer header accepts identity tokens
  // only.
  expect((await profile(refreshToken)).status).toBe(401);
});

test('tokens can be refused, and live on in a back end that was started again', async () => {
  const { idToken, refreshToken } = await signIn();
  await send('POST', '/control/expire', { what: 'identity' });
  expect((await profile(idToken)).status).toBe(401);
  expect((await refresh(refreshToken)).status).toBe(200);

  await send('POST', '/control/expire', { what: 'all' });
  expect((await refresh(refreshToken)).status).toBe(401);
  // Issued after the rounds went up, these tokens carry the new round and are accepted.
  const newTokens = await signIn();
  expect((await profile(newTokens.idToken)).status).toBe(200);

  // The key is fixed, and a token is refused only when its round is lower than the current one, so
  // a restart does not sign her out.
  app = createApp();
  expect((await profile(newTokens.idToken)).status).toBe(200);
});

test('a legacy token is swapped for a pair of its own member, whoever the body names', async () => {
  // Names the second member, while the header carries the token of the first. The header must win.
  const userInfo = { email: 'second@example.com', uid: '5731' };
  const swapped = await send('POST', '/fitness/token-swap', { userInfo }, 'Token web-member');
  const pair = await swapped.json();
  const renewed = await send('POST', '/fitness/refresh-token', pair, 'Token web-member');
  const { authToken } = await renewed.json();
  expect(await (await profile(authToken)).json()).toMatchObject({ email: 'member@example.com' });
});

test('a member changes her own profile only, and only what is hers to change', async () => {
  const { idToken } = await signIn();
  const change = (body: object) => send('PATCH', '/api/rest-auth/user/', body, `Bearer ${idToken}`);
  const { id } = await (await profile(idToken)).json();

  // The id is ignored, not refused, and the singular num_notification comes back as
  // num_notifications.
  const changed = await change({ id: 5731, first_name: 'Ada', num_notification: 2 });
  expect(await changed.json()).toMatchObject({ id, first_name: 'Ada', num_notifications: 2 });
  const refused = await change({ email: 'second@example.com' });
  expect(refused.status).toBe(400);
  expect(await refused.json()).toEqual({ email: [expect.any(String)] });
});

test('a new profile picture can be opened under its address', async () => {
  const { idToken } = await signIn();
  const body = new FormData();
  body.append('profile_image', new File(['pixels'], 'me.png', { type: 'image/png' }));
  // No Content-Type here: the request writes its own, with the boundary that separates the parts
  // of the form.
  const headers = { Authorization: `Bearer ${idToken}` };
  const changed = await app.request('/api/rest-auth/user/', { method: 'PATCH', headers, body });

  const { profile_image } = await changed.json();
  expect(await (await app.request(profile_image)).text()).toBe('pixels');
  const [entry] = (await (await app.request('/control/requests')).json()).slice(-1);
  // The log describes a file instead of holding its contents; 6 is the length of 'pixels' in
  // bytes.
  expect(entry.body).toEqual({ profile_image: { name: 'me.png', type: 'image/png', size: 6 } });
});

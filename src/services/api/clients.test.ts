import { initApi } from '@/services/session/initApi';
import { logout } from '@/services/session/logout';
import { loginAuth } from '@/services/session/signIn';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { api, fitnessApi } from './clients';
import { insist } from './insist';
import { sendGraphql } from './sendGraphql';
import { onSessionEnd } from './sessionEnd';
import { tokenStore } from './tokenStore';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
});
beforeEach(() => backend.reset());
afterAll(() => backend.close());

async function signIn(email = 'member@example.com') {
  const signedIn = await loginAuth(email, 'training1');
  if (!('key' in signedIn)) throw signedIn.error;
  await initApi(signedIn.key, signedIn.user, true);
  return signedIn;
}

const KEYS = ['CognitoToken', 'CognitoRefreshToken', 'username'];
const storedKeys = async () => {
  const values = await Promise.all(KEYS.map(tokenStore.getItem));
  return KEYS.filter((_, i) => values[i] !== null);
};
const asked = async (path: string) =>
  (await backend.requests()).filter((request) => request.path === path);

const CALLS = {
  api: '/rest-auth/user/',
  fitnessApi: '/api/v1/auth/me',
};
const RENEWAL = '/api/v1/refresh-token';

describe.each(['api', 'fitnessApi'] as const)('what a failed call of %s does', (name) => {
  const call = () => ({ api, fitnessApi })[name].fetch(CALLS[name]);
  const refused = { status: 401, body: {}, times: 9 };

  test.each([
    // what is answered to the call and to the renewal, status of the result, is the session over, renewals
    ['refused once', { ...refused, times: 1 }, {}, 200, false, 1],
    ['refused with a new token too', refused, {}, 401, true, 1],
    ['renewal refused', refused, { status: 400, body: {} }, 401, true, 1],
    ['renewal forbidden', refused, { status: 403, body: {} }, 401, true, 1],
    ['renewal in trouble', refused, { status: 503, body: {} }, undefined, false, 1],
    ['renewal without an answer', refused, { drop: true }, undefined, false, 1],
    ['a page in place of a renewal', refused, { body: '<h1>Soon back</h1>' }, undefined, false, 1],
    ['server in trouble', { status: 500, body: {} }, {}, 500, false, 0],
    ['no connection', { drop: true }, {}, undefined, false, 0],
  ])('%s', async (_what, toCall, toRenewal, status, isOver, renewals) => {
    await signIn();
    const hearEnd = jest.fn();
    onSessionEnd(hearEnd);
    await backend.answer({ path: CALLS[name] }, toCall);
    await backend.answer({ path: RENEWAL }, toRenewal);

    const [error, response] = await call();
    expect((response ?? error)?.status).toBe(status);
    expect(await storedKeys()).toEqual(isOver ? [] : KEYS);
    expect(await asked(RENEWAL)).toHaveLength(renewals);
    // However many calls still fail.
    if (isOver) await call();
    expect(hearEnd).toHaveBeenCalledTimes(isOver ? 1 : 0);
  });
});

test('after a lost renewal the next call works, and a renewal may leave the refresh token as it is', async () => {
  await signIn();
  await backend.expire('identity');
  await backend.answer({ path: RENEWAL }, { status: 503, body: {} });
  expect((await api.fetch('/rest-auth/user/'))[0]?.status).toBeUndefined();

  const refreshToken = await tokenStore.getItem('CognitoRefreshToken');
  const [, renewed] = await fitnessApi.fetch<{ authenticationResult: { idToken: string } }>(
    RENEWAL,
    { method: 'post', anonymous: true, payload: { refreshToken } },
  );
  const { idToken } = renewed?.data.authenticationResult ?? {};
  await backend.answer({ path: RENEWAL }, { body: { authenticationResult: { idToken } } });
  expect((await api.fetch('/rest-auth/user/'))[1]?.status).toBe(200);
  expect(await tokenStore.getItem('CognitoRefreshToken')).toBe(refreshToken);
});

test('a member from the web whose pair has ended gets another one in the middle of a call', async () => {
  await logout({ reset: () => {} })(jest.fn());
  await initApi('web-member', { id: 1204, email: 'member@example.com' });
  await backend.expire('all');
  const [, response] = await fitnessApi.fetch<{ user: { email: string } }>('/api/v1/auth/me');
  expect(response?.data.user.email).toBe('member@example.com');
  expect(await asked('/token-swap')).toHaveLength(2);
});

test('calls that are refused together share one renewal', async () => {
  await signIn();
  await backend.expire('identity');
  const results = await Promise.all([
    api.fetch('/rest-auth/user/'),
    fitnessApi.fetch('/api/v1/auth/me'),
    api.fetch('/rest-auth/user/'),
  ]);
  expect(results.map(([, response]) => response?.status)).toEqual([200, 200, 200]);
  expect(await asked('/api/v1/refresh-token')).toHaveLength(1);
});

test('late answers to one member leave the next one alone', async () => {
  await signIn();
  await backend.answer({ path: '/notifications/' }, { status: 401, body: {}, delayMs: 500 });
  await backend.answer({ path: '/content/' }, { delayMs: 500 });
  const late = [api.fetch('/notifications/'), api.fetch('/content/')] as const;
  while ((await backend.requests()).filter(({ status }) => !status).length < 2);
  await logout({ reset: () => {} })(jest.fn());
  await signIn('second@example.com');

  expect((await late[0])[0]?.status).toBe(401);
  expect(await asked('/notifications/')).toHaveLength(1);
  expect(await late[1]).toEqual([expect.any(Error), null]);
  const [, response] = await api.fetch<{ email: string }>('/rest-auth/user/');
  expect(response?.data.email).toBe('second@example.com');
});

test.each([
  ['api', () => api.fetch('/content/'), '/content/'],
  ['fitnessApi', () => fitnessApi.fetch('/app-settings'), '/app-settings'],
])(
  '%s: a renewal that fails after the next member has signed in costs her nothing',
  async (_client, call, path) => {
    await signIn();
    await backend.answer({ path }, { status: 401, body: {} });
    await backend.answer({ path: RENEWAL }, { status: 401, body: {}, delayMs: 500 });
    const late = call();
    while ((await asked(RENEWAL)).length === 0);
    await logout({ reset: () => {} })(jest.fn());
    await signIn('second@example.com');

    expect((await late)[0]?.status).toBe(401);
    expect(await asked(path)).toHaveLength(1);
    expect(await storedKeys()).toEqual(KEYS);
  },
);

test('the next member gets no credential from a renewal that still runs for the one before', async () => {
  await signIn();
  await backend.answer({ path: '/content/' }, { status: 401, body: {} });
  await backend.answer({ path: RENEWAL }, { delayMs: 1000 });
  const late = api.fetch('/content/');
  while ((await asked(RENEWAL)).length === 0);
  await logout({ reset: () => {} })(jest.fn());
  await signIn('second@example.com');

  await backend.answer({ path: '/rest-auth/user/' }, { status: 401, body: {} });
  const [, response] = await api.fetch<{ email: string }>('/rest-auth/user/');
  expect(response?.data.email).toBe('second@example.com');
  await late;
});

test('the fitness API hears the id of the member who is signed in, and of nobody else', async () => {
  const askAs = async () => {
    await fitnessApi.fetch('/app-settings');
    return (await asked('/app-settings')).at(-1)?.headers['x-user-id'];
  };
  await signIn();
  expect(await askAs()).toBe('1204');
  await backend.answer({ path: '/rest-auth/logout/' }, { status: 401, body: {} });
  await logout({ reset: () => {} })(jest.fn());
  expect(await askAs()).toBeUndefined();
  await signIn('second@example.com');
  expect(await askAs()).toBe('5731');
});

test('calls that overlap keep their own time-out and credential', async () => {
  await signIn();
  await backend.answer({ api: 'rest' }, { delayMs: 300, times: 2 });
  const [short, long, anonymous] = await Promise.all([
    api.fetch('/rest-auth/user/', { timeout: 100 }),
    api.fetch('/rest-auth/user/'),
    api.fetch('/rest-auth/user/', { anonymous: true }),
  ]);
  expect(short).toEqual([expect.any(Error), null]);
  expect(long[1]?.status).toBe(200);
  expect(anonymous[0]?.status).toBe(401);
});

test.each([
  ['is sent again when the connection breaks off', { drop: true }, 2],
  ['has failed when no answer comes in time', { delayMs: 3000 }, 1],
])('what she insists on %s', async (_what, answer, times) => {
  await backend.answer({ path: CALLS.api }, answer);
  await insist(() => api.fetch(CALLS.api, { timeout: 1000 }));
  expect(await asked(CALLS.api)).toHaveLength(times);
});

test('no credential goes to another server, and its refusal ends no session', async () => {
  await signIn();
  const elsewhere = backend.url.replace('localhost', '127.0.0.1');
  const [error] = await api.fetch(`${elsewhere}/api/rest-auth/user/?page=2`);
  expect(error?.status).toBe(401);
  expect(await asked('/rest-auth/user/')).toEqual([
    expect.objectContaining({
      headers: expect.not.objectContaining({ authorization: expect.anything() }),
    }),
  ]);
  expect(await storedKeys()).toContain('CognitoToken');
});

test.each([
  ['get', { page: 2, filter: null }, { query: { page: '2' } }],
  ['delete', { page: 2 }, { query: { page: '2' } }],
  ['patch', { page: 2 }, { query: {}, body: { page: 2 } }],
] as const)('the payload of a %s', async (method, payload, sent) => {
  await backend.answer({ path: '/meals/' }, { body: {} });
  await api.fetch('meals/', { method, payload });
  expect(await asked('/meals/')).toEqual([expect.objectContaining(sent)]);
});

test.each([
  ['nothing', 204, undefined, null],
  ['the page of a server in trouble', 502, '<h1>Oh</h1>', undefined],
  ['tracking instructions', 200, { id: 7, event_tracking: [] }, { id: 7 }],
  [
    'a gap in a list',
    200,
    { list: [null, { id: 7 }], next: null },
    { list: [{ id: 7 }], next: null },
  ],
  ['a count that is missing in a row', 200, [null, 7], [null, 7]],
])('an answer with %s', async (_what, status, body, data) => {
  await backend.answer({ path: '/meals/' }, { status, body });
  const [error, response] = await api.fetch('/meals/');
  expect(response ?? error).toMatchObject({ status, data });
});

test.each([
  ['a change with a page', 'post', '\n<!doctype html><h1>Oh</h1>', [expect.any(Error), null]],
  ['a question with a blank page', 'get', '', [expect.any(Error), null]],
  ['a change with nothing', 'post', '', [null, expect.objectContaining({ data: null })]],
] as const)('who answers %s', async (_what, method, body, result) => {
  const headers = { 'Content-Type': 'text/html; charset=utf-8' };
  await backend.answer({ path: '/meals/' }, { status: 200, headers, body });
  expect(await api.fetch('/meals/', { method })).toEqual(result);
});

test('a GraphQL answer without data is a failure', async () => {
  const query = 'query getSlides { Content { onboardingIntroSlides { id } } }';
  const [, response] = await sendGraphql<{ Content: object }>('getSlides', query);
  expect(response?.data.Content).toBeDefined();
  await backend.answer({ operation: 'getSlides' }, { body: { data: null, errors: [{}] } });
  expect(await sendGraphql('getSlides', query)).toEqual([
    expect.objectContaining({ status: 200 }),
    null,
  ]);
});

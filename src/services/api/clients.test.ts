import { initApi } from '@/services/session/initApi';
import { logout } from '@/services/session/logout';
import { loginAuth } from '@/services/session/signIn';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { api, fitnessApi } from './clients';
import { sendGraphql } from './sendGraphql';
import { tokenStore } from './tokenStore';
import { saveAuthToken } from './tokens';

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

const KEYS = [
  'AuthToken',
  'CognitoToken',
  'CognitoRefreshToken',
  'username',
  'JwtAuthToken',
  'refreshToken',
];
const storedKeys = async () => {
  const values = await Promise.all(KEYS.map(tokenStore.getItem));
  return KEYS.filter((_, i) => values[i] !== null);
};
const asked = async (path: string) =>
  (await backend.requests()).filter((request) => request.path === path);

describe('what a failed call does to the tokens', () => {
  const calls = {
    api: () => api.fetch('/rest-auth/user/'),
    fitnessApi: () => fitnessApi.fetch('/api/v1/auth/me'),
  };
  const CALL = { api: '/rest-auth/user/', fitnessApi: '/api/v1/auth/me' };
  const IDENTITY = '/api/v1/refresh-token';
  const JWT = '/refresh-token';
  const NOT_OF_API = ['JwtAuthToken', 'refreshToken'];
  const NOT_OF_FITNESS = ['AuthToken', 'username'];
  const refused = { status: 401, body: {}, times: 9 };
  const broken = { status: 500, body: {}, times: 9 };

  test.each([
    // client, what is answered to whom, status of the result, tokens left, identity renewals
    ['api', 'refused once', { CALL: { ...refused, times: 1 } }, 200, KEYS, 1],
    ['fitnessApi', 'refused once', { CALL: { ...refused, times: 1 } }, 200, KEYS, 1],
    ['api', 'refused again', { CALL: refused }, 401, NOT_OF_API, 1],
    ['fitnessApi', 'refused again', { CALL: refused, JWT: broken }, 401, NOT_OF_FITNESS, 1],
    ['api', 'no renewal', { CALL: refused, IDENTITY: broken }, 401, NOT_OF_API, 1],
    ['fitnessApi', 'a new pair', { CALL: refused, IDENTITY: broken }, undefined, KEYS, 2],
    [
      'fitnessApi',
      'no renewal at all',
      { CALL: refused, IDENTITY: broken, JWT: broken },
      401,
      NOT_OF_FITNESS,
      2,
    ],
    ['api', 'a server in trouble', { CALL: broken }, 500, KEYS, 0],
    ['fitnessApi', 'a server in trouble', { CALL: broken }, 500, KEYS, 0],
    ['api', 'no connection', { CALL: { drop: true } }, undefined, KEYS, 0],
    ['fitnessApi', 'no connection', { CALL: { drop: true } }, undefined, KEYS, 0],
  ] as const)('%s: %s', async (client, _what, answers, status, left, renewals) => {
    await signIn();
    await saveAuthToken('web-member');
    await tokenStore.setItem('JwtAuthToken', 'jwt');
    await tokenStore.setItem(
      'refreshToken',
      (await tokenStore.getItem('CognitoRefreshToken')) ?? '',
    );
    const paths = { CALL: CALL[client], IDENTITY, JWT };
    for (const [name, answer] of Object.entries(answers)) {
      await backend.answer({ path: paths[name as keyof typeof paths] }, answer);
    }

    const [error, response] = await calls[client]();
    expect((response ?? error)?.status).toBe(status);
    expect(await storedKeys()).toEqual(left);
    expect(await asked(IDENTITY)).toHaveLength(renewals);
  });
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

test('a late refusal to one member leaves the next one alone', async () => {
  await signIn();
  await backend.answer({ path: '/notifications/' }, { status: 401, body: {}, delayMs: 500 });
  const late = api.fetch('/notifications/');
  while ((await asked('/notifications/')).length === 0);
  await logout({ reset: () => {} })(jest.fn());
  await signIn('second@example.com');

  expect((await late)[0]?.status).toBe(401);
  expect(await asked('/notifications/')).toHaveLength(1);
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
    const renewal = '/api/v1/refresh-token';
    await backend.answer({ path: renewal }, { status: 500, body: {}, delayMs: 500 });
    const late = call();
    while ((await asked(renewal)).length === 0);
    await logout({ reset: () => {} })(jest.fn());
    await signIn('second@example.com');

    expect((await late)[0]?.status).toBe(401);
    expect(await asked(path)).toHaveLength(1);
    expect(await storedKeys()).toEqual(['CognitoToken', 'CognitoRefreshToken', 'username']);
  },
);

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
  ['the page of a server in trouble', 502, '<h1>Oh</h1>', null],
  ['tracking instructions', 200, { id: 7, event_tracking: [] }, { id: 7 }],
])('an answer with %s', async (_what, status, body, data) => {
  await backend.answer({ path: '/meals/' }, { status, body });
  const [error, response] = await api.fetch('/meals/');
  expect(response ?? error).toMatchObject({ status, data });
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

import { setAppBadge } from '@/platform/appBadge';
import { keyValueStore } from '@/platform/keyValueStore';
import { links } from '@/platform/links';
import { Analytics } from '@/services/analytics/Analytics';
import { api, fitnessApi } from '@/services/api/clients';
import { tokenStore } from '@/services/api/tokenStore';
import { SESSION_TOKEN_KEYS } from '@/services/api/tokens';
import type { UserProfile } from '@/services/profile/UserProfile';
import { storeProfileData } from '@/store/offlineData/profileData';
import { store } from '@/store/store';
import { startLocalBackend } from '@/testing/startLocalBackend';
import { getCredendials } from './getCredendials';
import { getLoginCredentials } from './getLoginCredentials';
import { initApi } from './initApi';
import { logout } from './logout';
import { confirmPasswordReset, forgotPassword } from './passwordReset';
import { loginAuth, registerAuth } from './signIn';

jest.mock('@/platform/appBadge');

const LOGOUT_PATH = '/rest-auth/logout/';

let backend: Awaited<ReturnType<typeof startLocalBackend>>;
beforeAll(async () => {
  backend = await startLocalBackend();
});
beforeEach(async () => {
  await backend.reset();
  await tokenStore.removeItems(SESSION_TOKEN_KEYS);
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => backend.close());

describe('a link that a member who registered on the web follows into the app', () => {
  const link = { registered_on_web: true, email: 'member@example.com', token: 'web-member' };
  const follow = (params: object) =>
    jest.spyOn(links, 'latestParams').mockResolvedValue({ ...params });

  test('signs her in once, if need be at the next start', async () => {
    follow(link);
    await backend.answer({ path: '/rest-auth/user/' }, { status: 503 });
    expect(await getCredendials()).toBeNull();
    expect(await getCredendials()).toBe('web-member');
    expect(await getLoginCredentials()).toEqual({ idToken: 'Token web-member' });
    await logout({ reset: () => {} })(jest.fn());
    expect(await getCredendials()).toBeNull();
  });

  test('makes her nobody else, whoever was here before', async () => {
    const maya = { id: 1204, email: 'member@example.com' } as UserProfile;
    store.dispatch(storeProfileData(maya));
    await initApi('web-member', maya);
    await keyValueStore.setItem('MacrosDataKey', '{"profile":{}}');
    // As a session ended in earlier versions.
    await tokenStore.removeItems(['AuthToken']);

    const forget = jest.spyOn(Analytics, 'reset');
    follow({ ...link, email: 'second@example.com', token: 'web-second' });
    const credential = await getCredendials();
    expect(forget).toHaveBeenCalledTimes(1);
    const { profileData } = store.getState().offlineData;
    expect(profileData).toMatchObject({ first_name: 'Noor' });
    expect(await keyValueStore.getItem('MacrosDataKey')).toBeNull();
    await initApi(credential ?? '', profileData as UserProfile);
    const [, response] = await fitnessApi.fetch<{ user: UserProfile }>('/api/v1/auth/me');
    expect(response?.data.user.email).toBe('second@example.com');
  });

  test.each([
    ['without an address', { ...link, email: undefined, token: 'web-second' }],
    ['with the address of another member', { ...link, token: 'web-second' }],
    ['with a token that nobody has', { ...link, token: 'made-up' }],
  ])('%s signs nobody in', async (_what, params) => {
    follow(params);
    expect(await getCredendials()).toBeNull();
    expect(await tokenStore.getItem('AuthToken')).toBeNull();
  });

  test('does not take the place of the member who is signed in', async () => {
    follow({ ...link, email: 'second@example.com', token: 'web-second' });
    await tokenStore.setItem('CognitoToken', 'hers');
    expect(await getCredendials()).toBe('hers');
  });
});

test('a session starts without what the phone still holds of the member before', async () => {
  await initApi('hers', { id: 7, email: 'ada@example.com' }, true);
  for (const [id, found] of [
    [7, { id: 7 }],
    [1204, {}],
  ] as const) {
    store.dispatch(storeProfileData({ id } as UserProfile));
    expect(await getCredendials()).toBe('hers');
    expect(store.getState().offlineData.profileData).toEqual(found);
  }
});

test('a stored text cut in half gives no credential, and no report quotes it', async () => {
  const report = jest.spyOn(Analytics, 'trackError');
  await tokenStore.setItem('AuthToken', '{"idToken":"secr');
  expect(await getCredendials()).toBeNull();
  expect(await getLoginCredentials()).toEqual({ idToken: null });
  expect(JSON.stringify(report.mock.calls)).toContain('ERROR_GETTING_USER_CREDENTIALS');
  expect(JSON.stringify(report.mock.calls)).not.toContain('secr');
});

test('a token that an earlier version stored as plain text moves at the first read', async () => {
  await keyValueStore.setItem('LoginCredentials', '{"idToken":"Token old"}');
  expect(await getLoginCredentials()).toEqual({ idToken: 'Token old' });
  expect(await keyValueStore.getItem('LoginCredentials')).toBeNull();
  expect(await getLoginCredentials()).toEqual({ idToken: 'Token old' });
});

test('a member who registered on the web gets a pair for the fitness API', async () => {
  await initApi('Token web-member', { id: 1204, email: 'member@example.com' });
  expect(await tokenStore.getItem('AuthToken')).toBe('{"idToken":"web-member"}');
  expect(await tokenStore.getItem('JwtAuthToken')).toEqual(expect.any(String));
  const [, response] = await api.fetch('/rest-auth/user/');
  expect(response?.config.headers.Authorization).toBe('Token web-member');
});

const form = {
  firstName: 'Ada',
  lastName: 'Holm',
  email: 'ada@example.com',
  password: 'training1',
  marketingEmails: true,
  dob: '1990-01-31',
};

test('a new member signs up, forgets her password and signs in with the next one', async () => {
  const [, signedUp] = await registerAuth(form);
  expect(signedUp?.user).toMatchObject({ first_name: 'Ada', date_of_birth: '1990-01-31' });
  expect(await tokenStore.getItem('username')).toBe('ada@example.com');
  const [taken] = await registerAuth(form);
  expect(taken?.data).toEqual({ email: [expect.any(String)] });

  await forgotPassword(form.email);
  expect((await confirmPasswordReset(form.email, '000000', 'training2'))[0]?.status).toBe(400);
  expect((await confirmPasswordReset(form.email, '123456', 'training2'))[0]).toBeNull();
  await backend.answer({ path: '/api/v1/confirm-forgot-password/' }, { drop: true, times: 2 });
  expect((await confirmPasswordReset(form.email, '123456', 'training2'))[0]).toBeNull();
  expect((await confirmPasswordReset(form.email, '123456', 'training3'))[0]).not.toBeNull();
  expect(await loginAuth(form.email, 'training1')).toMatchObject({ error: { status: 400 } });
  expect(await loginAuth(form.email, 'training2')).toMatchObject({ user: { first_name: 'Ada' } });
});

test.each([
  ['lost', { drop: true }],
  ['that of a proxy', { status: 504 }],
])('a new member comes in although the answer to her sign-up was %s', async (how, answer) => {
  const lena = { ...form, email: `lena.${how.length}@example.com` };
  await registerAuth(lena);
  const lost = () => backend.answer({ path: '/api/v1/signup/' }, answer);
  await lost();
  expect(await registerAuth(lena)).toMatchObject([null, { user: { email: lena.email } }]);
  await lost();
  const [refusal] = await registerAuth({ ...lena, email: 'nobody@example.com' });
  expect(refusal).not.toBeNull();
});

test('an account that was made is not refused when the phone cannot keep its tokens', async () => {
  jest.spyOn(tokenStore, 'setItems').mockRejectedValueOnce(new Error('The keystore is locked'));
  expect(await registerAuth({ ...form, email: 'ida@example.com' })).toEqual([null, null]);
});

test.each([
  ['accepts', {}, ['LOGOUT_IN_PROGRESS', 'LOGOUT']],
  ['accepts with a new token', { status: 401, body: {} }, ['LOGOUT_IN_PROGRESS', 'LOGOUT']],
  ['refuses', { status: 403, body: {} }, ['LOGOUT_IN_PROGRESS']],
  ['is out of reach', { drop: true }, ['LOGOUT_IN_PROGRESS']],
])('log-out when the server %s', async (_what, answer, actions) => {
  const signedIn = await loginAuth('member@example.com', 'training1');
  if (!('key' in signedIn)) throw signedIn.error;
  await initApi(signedIn.key, signedIn.user, true);
  await backend.answer({ path: LOGOUT_PATH }, answer);

  const reset = jest.fn();
  const dispatch = jest.fn();
  await logout({ reset })(dispatch);
  expect(dispatch.mock.calls.map(([{ type }]) => type)).toEqual(actions);
  expect(reset).toHaveBeenCalledWith('Landing', { timestamp: expect.any(String) });
  expect(setAppBadge).toHaveBeenLastCalledWith(0);
  expect(await Promise.all(SESSION_TOKEN_KEYS.map(tokenStore.getItem))).toEqual(
    SESSION_TOKEN_KEYS.map(() => null),
  );
  const { headers } = (await backend.requests()).find(({ path }) => path === LOGOUT_PATH) ?? {};
  expect(headers?.authorization).toBe(`Bearer ${signedIn.key}`);
});

test('a log-out waits for no answer that does not come, and asks for none without a credential', async () => {
  const fetch = jest.spyOn(api, 'fetch').mockReturnValue(new Promise(() => {}));
  const reset = jest.fn();
  await logout({ reset })(jest.fn());
  expect(fetch).not.toHaveBeenCalled();

  await tokenStore.setItem('CognitoToken', 'hers');
  jest.useFakeTimers();
  const done = logout({ reset })(jest.fn());
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  await done;
  expect(reset).toHaveBeenCalledTimes(2);
});

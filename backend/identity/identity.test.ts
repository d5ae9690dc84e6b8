/*
 * Walks through the sign-in by sending requests straight to the app: open the page, take the link
 * of an account, exchange its code for tokens. The defaults describe a valid sign-in, and a test
 * changes just the values it is about.
 */
import { createHash } from 'node:crypto';
import { createApp } from '../app';

let app: ReturnType<typeof createApp>;
beforeEach(() => {
  app = createApp();
});
// Restoring the clock here also works when the test that faked it has failed.
afterEach(() => jest.useRealTimers());

const VERIFIER = 'a text that only the app knows';
const wish = {
  client_id: 'rivazuru-app',
  redirect_uri: 'http://localhost:8081/return.html',
  identity_provider: 'Google',
  state: 'abc',
  code_challenge: createHash('sha256').update(VERIFIER).digest('base64url'),
  code_challenge_method: 'S256',
};
const ask = (changes: object = {}) =>
  app.request(`/identity/oauth2/authorize?${new URLSearchParams({ ...wish, ...changes })}`);

/** What the page leads back with when an account is chosen. */
async function choose(email: string) {
  const page = await (await ask()).text();
  // The email address is the link's text and so picks the right account. Ampersands are escaped in
  // the page's HTML and must be turned back before the parameters can be read.
  const [, address = ''] = new RegExp(`href="([^"]+)">${email}`).exec(page) ?? [];
  return new URL(address.replaceAll('&amp;', '&')).searchParams;
}

const redeem = async (code: string, changes: object = {}) => {
  const { client_id, redirect_uri } = wish;
  const form = { grant_type: 'authorization_code', client_id, redirect_uri, code };
  const body = new URLSearchParams({ ...form, code_verifier: VERIFIER, ...changes });
  const answer = await app.request('/identity/oauth2/token', { method: 'POST', body });
  return answer.json();
};

test('a code brings the tokens of its member, once', async () => {
  const back = await choose('new@example.com');
  expect(back.get('state')).toBe('abc');
  const { id_token } = await redeem(back.get('code') as string);
  const headers = { Authorization: `Bearer ${id_token}` };
  const me = await app.request('/fitness/api/v1/auth/me', { headers });
  expect((await me.json()).user).toMatchObject({
    email: 'new@example.com',
    date_of_birth: '',
    launch_onboarding: true,
  });
  expect(await redeem(back.get('code') as string)).toMatchObject({ error: 'invalid_grant' });
});

// The sign-in page would accept the other address too, so its refusal shows that the exchange
// compares it with the one the code was issued for.
test.each([
  ['another verifier', { code_verifier: 'a guess' }, 0],
  ['another address', { redirect_uri: 'rivazuru://signed-in' }, 0],
  ['the right verifier, too late', {}, 5 * 60 * 1000],
])('a code is worth nothing with %s', async (_what, changes, wait) => {
  // The faked clock stands still, so the last case waits exactly five minutes, the first moment at
  // which a code no longer counts. The two functions left real let the awaited requests go on.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const code = (await choose('member@example.com')).get('code') as string;
  jest.setSystemTime(Date.now() + wait);
  expect(await redeem(code, changes)).toMatchObject({ error: 'invalid_grant' });
});

test.each([
  ['an unknown app', { client_id: 'another' }],
  ['a foreign address', { redirect_uri: 'https://example.com/return.html' }],
  ['no challenge', { code_challenge: '' }],
])('the page leads nowhere for %s', async (_what, changes) => {
  const answer = await ask(changes);
  expect(answer.status).toBe(400);
  // The error page has an icon link with an href of its own, so the test looks for http behind it.
  expect(await answer.text()).not.toContain('href="http');
});

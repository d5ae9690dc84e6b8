/*
 * Drives a back end over HTTP: the control routes prepare answers, set the clock or change
 * members, then ordinary requests show the effect and the journal shows what arrived. One back end
 * serves the whole suite, so its state carries over from request to request. The reset before each
 * test is what keeps leftover answers and journal entries out of the next one.
 */
import { startBackend } from '../server';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
// The arrow puts off reading `control` until the hook runs; handing it over directly would throw,
// as the constant is declared further down.
beforeEach(() => control('POST', 'reset'));
afterAll(() => backend.close());

/**
 * Without a body, JSON.stringify gives undefined and fetch sends none, which GET needs, since
 * fetch rejects a GET with a body.
 */
const control = (method: string, path: string, body?: object) =>
  fetch(`${backend.url}/control/${path}`, { method, body: JSON.stringify(body) });
const ask = (path: string, options?: RequestInit) => fetch(backend.url + path, options);
const journal = async () => (await control('GET', 'requests')).json();

/**
 * The base "/fitness" is part of the address but not of a match: the journal cuts it off, so the
 * matches below say "/onboarding/slides".
 */
const SLIDES = '/fitness/onboarding/slides';

test.each([
  ['path', { path: '/onboarding/slides' }, true],
  ['beginning of a path', { path: '/onboarding/*' }, true],
  ['path with a slash too many', { path: '/onboarding/slides/' }, false],
  ['same path on another API', { api: 'rest', path: '/onboarding/slides' }, false],
  ['other method', { method: 'POST' }, false],
])('an answer prepared for a %s', async (_what, match, used) => {
  await control('POST', 'answers', { match, status: 503, body: { detail: 'Busy' } });
  // An answer without `times` serves one request, so a match gives 503 and then 200. One that does
  // not match stays in the list and touches neither request.
  expect((await ask(SLIDES)).status).toBe(used ? 503 : 200);
  expect((await ask(SLIDES)).status).toBe(200);
});

test('a prepared failure comes as often as asked, readable by a page, and stands in the journal', async () => {
  await control('POST', 'answers', {
    match: { operation: 'getSlides' },
    status: 500,
    body: '{"half":',
    headers: { event_tracking: '[]' },
    times: 2,
  });
  const send = () =>
    ask('/fitness/graphql', {
      method: 'POST',
      headers: { Origin: 'http://localhost:8081', 'Content-Type': 'application/json' },
      body: JSON.stringify({
        query: 'query getSlides { Content { onboardingIntroSlides { id } } }',
      }),
    });

  // With `times: 2` the count goes 2, 1, 0 and the answer is removed at 0, so the three requests
  // end as 500, 500 and 200.
  const failed = await send();
  expect(await failed.text()).toBe('{"half":');
  expect(failed.headers.get('event_tracking')).toBe('[]');
  // Without this header a browser would hide the failure from the page, so a prepared answer must
  // carry it too.
  expect(failed.headers.get('Access-Control-Allow-Origin')).toBe('http://localhost:8081');
  await send();
  await send();
  expect(await journal()).toMatchObject(
    [500, 500, 200].map((status) => ({
      api: 'fitness',
      method: 'POST',
      path: '/graphql',
      operation: 'getSlides',
      status,
    })),
  );
});

test('the usual answer can come late, or the connection can be cut', async () => {
  // Both answers match everything, and the first in the list wins: the first request comes late,
  // the second is cut.
  await control('POST', 'answers', { match: {}, delayMs: 80 });
  await control('POST', 'answers', { match: {}, drop: true });

  const start = Date.now();
  expect((await (await ask(SLIDES)).json()).slides).toHaveLength(4);
  // Five milliseconds of slack, because timers and Date.now do not round alike.
  expect(Date.now() - start).toBeGreaterThanOrEqual(75);
  await expect(ask(SLIDES)).rejects.toThrow();
  // The cut request is in the journal without a status; `expect.anything()` matches neither
  // undefined nor null.
  expect(await journal()).toEqual([
    expect.objectContaining({ status: 200 }),
    expect.not.objectContaining({ status: expect.anything() }),
  ]);
});

test('an answer can get lost after all is done that was asked for', async () => {
  const form = { firstName: 'Ada', email: 'ada@example.com', password: 'training1' };
  const signUp = () =>
    ask('/fitness/api/v1/signup/', { method: 'POST', body: JSON.stringify(form) });
  await control('POST', 'answers', { match: {}, lose: true });
  await expect(signUp()).rejects.toThrow();
  // The same form is refused the second time, which shows that the first sign-up took effect
  // although its answer was lost.
  expect((await signUp()).status).toBe(400);
});

test('prepared answers can be forgotten', async () => {
  await control('POST', 'answers', { match: {}, status: 500 });
  await control('DELETE', 'answers');
  expect((await ask(SLIDES)).status).toBe(200);
});

test('a reset brings back the first data, of this back end alone', async () => {
  const other = await startBackend({ port: 0 });
  // Empty changes leave the profile as it is and still return it, so this one helper both reads
  // and writes the name.
  const name = async ({ url }: typeof other, changes = {}) => {
    const body = JSON.stringify(changes);
    const member = await fetch(`${url}/control/members/member@example.com`, {
      method: 'PATCH',
      body,
    });
    return (await member.json()).first_name;
  };
  const before = await name(backend);
  await name(backend, { first_name: 'Ada' });
  await name(other, { first_name: 'Grace' });

  await control('POST', 'reset');
  expect(await name(backend)).toBe(before);
  expect(await name(other)).toBe('Grace');
  await other.close();
});

test('its clock can be set, and everything it does goes by that', async () => {
  await control('POST', 'reset', { now: '2027-05-03T09:00' });
  const body = JSON.stringify({ username: 'member@example.com', password: 'training1' });
  const signIn = async () =>
    (await (await ask('/fitness/api/v1/auth', { method: 'POST', body })).json())
      .authenticationResult.idToken;
  const nextWorkout = async (token: string) => {
    const headers = { Authorization: `Bearer ${token}` };
    const answer = await ask('/api/users/workouts/next-planner-workout/', { headers });
    return answer.ok ? (await answer.json()).date : answer.status;
  };
  const token = await signIn();
  // 3 May 2027 is a Monday, so the pattern accepts that day to the Sunday after it.
  expect(await nextWorkout(token)).toMatch(/^2027-05-0[3-9]$/);

  await control('POST', 'clock', { now: '2027-05-12T09:00' });
  // Nine days on, the token from the first sign-in no longer counts, so the planner can only be
  // asked after a new one.
  expect(await nextWorkout(token)).toBe(401);
  expect(await nextWorkout(await signIn())).toMatch(/^2027-05-1[2-9]$/);
});

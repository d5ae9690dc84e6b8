import { createApp } from './app';

const app = createApp();
const sendGraphql = (query: string) =>
  app.request('/fitness/graphql', { method: 'POST', body: JSON.stringify({ query }) });

test('a misspelt field is an error', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const answer = await sendGraphql('{ Content { onboardingIntroSlides { id titel } } }');
  expect(answer.status).toBe(400);
  expect((await answer.json()).errors[0].message).toContain('titel');
  expect(warn).toHaveBeenCalled();
  warn.mockRestore();
});

test('an unknown route is told in the log; a slash at the end counts', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect((await app.request('/fitness/app-settings')).status).toBe(200);
  expect((await app.request('/fitness/app-settings/')).status).toBe(404);
  expect(warn.mock.calls).toEqual([[expect.stringContaining('GET /fitness/app-settings/')]]);
  warn.mockRestore();
});

test('pictures have an address on the host that was asked', async () => {
  const answer = await app.request('http://192.168.0.7:4000/fitness/onboarding/slides');
  const { slides } = await answer.json();
  expect(slides[0].image).toMatch(/^http:\/\/192\.168\.0\.7:4000\/media\//);
});

test.each([
  ['http://localhost:8081', 'http://localhost:8081'],
  ['http://127.0.0.1:53412', 'http://127.0.0.1:53412'],
  ['https://localhost.example.com', null],
])('a page from %s may call: %s', async (origin, allowed) => {
  const headers = {
    Origin: origin,
    'Access-Control-Request-Method': 'PATCH',
    'Access-Control-Request-Headers': 'authorization,x-user-id',
  };
  const answer = await app.request('/api/rest-auth/user/', { method: 'OPTIONS', headers });
  expect(answer.headers.get('Access-Control-Allow-Origin')).toBe(allowed);
  expect(answer.headers.get('Access-Control-Allow-Methods')).toContain('PATCH');
  expect(answer.headers.get('Access-Control-Allow-Headers')).toContain('X-User-ID');
});

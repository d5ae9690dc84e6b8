import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { Analytics } from './Analytics';

const heard = hearOutsideCalls();
beforeEach(() => {
  heard.length = 0;
});

const names = () => heard.map(({ service, call }) => `${service}: ${call}`);

test.each<[string, Parameters<typeof Analytics.track>, string[]]>([
  ['a name', ['Join Now'], ['product analytics: track', 'error reports: leaveBreadcrumb']],
  ['only messaging', ['Join Now', {}, true, false, false], ['messaging: logCustomEvent']],
  ['null for analytics', ['Join Now', {}, false, true, null], ['error reports: leaveBreadcrumb']],
])('an event with %s reaches its services', (_what, event, services) => {
  Analytics.track(...event);
  expect(names()).toEqual(services);
});

test('properties of a person are set one by one, in their order', () => {
  Analytics.set({ Goal: 'Strength', Diet: 'Vegan' });
  expect(heard.map(({ args }) => args)).toEqual([
    ['Goal', 'Strength'],
    ['Diet', 'Vegan'],
  ]);
});

test.each([
  ['an error', new TypeError('No answer'), { metadata: 'TypeError: No answer' }],
  ['a text', 'offline', { metadata: 'offline' }],
  ['null', null, {}],
  ['a map', { attempt: 2, day: new Date(0) }, { attempt: 2, day: String(new Date(0)) }],
  [
    'something that cannot be read',
    {
      get status() {
        throw new Error();
      },
    },
    undefined,
  ],
])('an error report with %s', (_what, data, metadata) => {
  Analytics.trackError('Sync failed', data, 'warning');
  expect(heard).toMatchObject([{ args: ['Sync failed', 'warning', metadata] }]);
});

test('no report and no breadcrumb holds a credential', () => {
  const request = {
    url: 'https://api.example/users/?token=abc123',
    headers: { Authorization: 'Bearer abc123' },
    payload: { password: 'abc123' },
  };
  const refused = {
    status: 401,
    data: { detail: 'Expired', refreshToken: 'abc123', texts: ['sent Bearer abc123, refused'] },
    config: request,
  };
  const circle: Record<string, unknown> = { refused, raw: '{"idToken":"abc123","id":7}' };
  circle.self = circle;

  Analytics.trackError('Refused: Bearer abc123', refused);
  Analytics.trackError('Refused', Object.assign(new Error('Bearer abc123'), { request }));
  Analytics.trackError('Refused', { error: Object.assign(new Error('Bearer abc123'), refused) });
  Analytics.trackError('Refused', circle);
  Analytics.track('Refused', { header: 'Bearer abc123' }, false, true, false);

  const reports = JSON.stringify(heard);
  expect(reports).not.toMatch(/abc123|bearer /i);
  expect(heard).toHaveLength(5);
  expect(heard[0]?.args[2]).toMatchObject({
    status: 401,
    path: 'https://api.example/users/',
    data: { detail: 'Expired' },
  });
  expect(heard[3]?.args[2]).toMatchObject({ refused: { status: 401 }, self: '[circular]' });
});

test('a record is copied once, however many others share it', () => {
  const read = jest.fn(() => 7);
  let shared: object = Object.defineProperty({}, 'id', { get: read, enumerable: true });
  for (let level = 0; level < 10; level++) shared = { one: shared, other: shared };
  Analytics.trackError('Refused', shared);
  expect(read).toHaveBeenCalledTimes(1);
});

test('end-to-end tests reach no service', async () => {
  jest.resetModules();
  jest.doMock('@/constants/settings', () => ({ settings: { CONFIG_ENV: 'e2e' } }));
  const { Analytics: silent } = require('./Analytics') as typeof import('./Analytics');
  silent.track('Join Now', {}, true);
  silent.trackError('Sync failed');
  silent.set({ Goal: 'Strength' });
  expect(await silent.getDistinctId()).toBeUndefined();
  expect(heard).toEqual([]);
});

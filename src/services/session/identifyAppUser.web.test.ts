import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import type { UserProfile } from '@/services/profile/UserProfile';
import { identifyAppUser } from './identifyAppUser';

const analytics = hearOutsideCalls('product analytics');
const links = hearOutsideCalls('links');

const ada = {
  id: 7,
  email: 'ada@example.com',
  first_name: 'Ada',
  default_metric_unit: 'IMPERIAL',
} as UserProfile;
const callsTo = (call: string) =>
  analytics.filter((heard) => heard.call === call).map(({ args }) => args);

test('every service hears who the member is; a new one has no earlier events to be found by', async () => {
  await identifyAppUser(ada, true);
  expect(callsTo('identify')).toEqual([]);
  expect(callsTo('setOnce')).toContainEqual(['$email', 'ada@example.com']);
  expect(links).toEqual([{ service: 'links', call: 'identify', args: ['7'] }]);

  await identifyAppUser(ada, false);
  expect(callsTo('identify')).toEqual([['7']]);
  expect(callsTo('set')).toContainEqual(['Default Metrics', 'lb']);
});

test('a member without an id is told to nobody', async () => {
  analytics.length = 0;
  expect(await identifyAppUser({ ...ada, id: 0 }, false)).toBe(false);
  expect(analytics).toEqual([]);
});

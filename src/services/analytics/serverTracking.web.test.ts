import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { handleEventTrackingOnApiResponse } from './serverTracking';

const heard = hearOutsideCalls();
beforeEach(() => {
  heard.length = 0;
});

const answer = (data: unknown, header?: string) =>
  handleEventTrackingOnApiResponse({
    data,
    headers: header ? { event_tracking: header } : {},
    config: { meta: { trackingData: { route: 'Dashboard' } } },
  });

const events = () => heard.map(({ service, args }) => `${service}: ${args[0]}`);

const inHeader = `[{'event_name': 'From header', 'mixpanel': True, 'properties': None}]`;

test.each<[string, unknown, string | undefined, string[]]>([
  [
    'a name alone',
    { event_tracking: [{ event_name: 'Seen' }] },
    undefined,
    ['product analytics: Seen', 'error reports: Seen'],
  ],
  [
    'its services',
    { event_tracking: [{ event_name: 'Seen', mixpanel: false, braze: true }] },
    undefined,
    ['messaging: Seen', 'error reports: Seen'],
  ],
  ['an empty list, which hides the header', { event_tracking: [] }, inHeader, []],
  [
    'nothing, and a header',
    { id: 7 },
    inHeader,
    ['product analytics: From header', 'error reports: From header'],
  ],
  ['a header that cannot be read', null, `[{'event_name': 'Seen', 'flags': [True]}]`, []],
  ['a damaged entry', { event_tracking: [null, 'Seen', { braze: true }] }, undefined, []],
])('an answer with %s', (_what, data, header, expected) => {
  answer(data, header);
  expect(events()).toEqual(expected);
});

test('the customer-data event carries the route the member came from', async () => {
  const properties = { route: 'Somewhere', week: 3 };
  answer({ event_tracking: [{ event_name: 'Seen', mparticle: true, properties }] });
  await Promise.resolve();
  await Promise.resolve();
  const [event] = heard.filter(({ service }) => service === 'customer data');
  expect(event?.args).toEqual([
    'Seen',
    8,
    expect.objectContaining({ route: 'Dashboard', week: 3 }),
  ]);
});

test('updates of her profile are applied where they are meant for it', async () => {
  const { Mparticle } = TrackingServices;
  Mparticle.identifyUser({ id: 7, email: 'ada@example.com' });
  await new Promise((done) => setTimeout(done));
  heard.length = 0;

  answer({
    event_tracking: [
      {
        event_name: 'Seen',
        user_attributes: [
          { mparticle: false, attributes_to_set: { level: 1 } },
          { mparticle: true, attributes_to_set: { stars: 4 }, set_as_super_attributes: true },
          { mparticle: true, attributes_to_increment: { stars: 1, name: 'Ada' } },
          { mparticle: true, attributes_to_unset: ['trial'] },
        ],
      },
    ],
  });
  const updates = heard.filter(({ service }) => service === 'customer data');
  expect(updates.map(({ call, args }) => [call, ...args.slice(1)])).toEqual([
    ['setAttribute', 'stars', '4'],
    ['incrementAttribute', 'stars', 1],
    ['removeAttribute', 'trial'],
  ]);
  expect(Mparticle.eventSuperProperties.stars).toBe(5);
});

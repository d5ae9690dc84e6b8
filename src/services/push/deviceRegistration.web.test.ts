import { pushMessages } from '@/platform/pushMessages';
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { api } from '@/services/api/clients';
import { deactivateUserFcmToken, type UserDevice, verifyFcmToken } from './deviceRegistration';

const reports = hearOutsideCalls('error reports');
beforeEach(() => {
  reports.length = 0;
});
afterEach(() => jest.restoreAllMocks());

const device = (registration_id: string, active = true): UserDevice => ({
  registration_id,
  type: 'android',
  active,
});

/** A server that has these devices of the member; gives the changes it is sent. */
function serverWith(devices: unknown) {
  const answer = (data: unknown) => ({ status: 200, data, headers: {}, config: {} as never });
  const fetch = jest
    .spyOn(api, 'fetch')
    .mockImplementation(async () => [null, answer(devices)] as never);
  return () =>
    fetch.mock.calls
      .filter(([, options]) => options?.method)
      .map(([path, options]) => [options?.method, path, options?.payload]);
}

test.each<[string, UserDevice[] | null, unknown[]]>([
  ['is new', null, ['post', '/users/devices/', { registration_id: 'a:b/c', type: 'android' }]],
  [
    'replaces an older token',
    [device('old/1'), device('a:b/c', false)],
    ['patch', '/users/devices/old%2F1/', device('a:b/c')],
  ],
  [
    'was signed out',
    [device('a:b/c', false)],
    ['patch', '/users/devices/a:b%2Fc/', device('a:b/c')],
  ],
])('a device that %s is registered', async (_what, devices, change) => {
  const changes = serverWith(devices);
  await verifyFcmToken('a:b/c');
  expect(changes()).toEqual([change]);
});

test('a device that the server knows is left alone', async () => {
  const changes = serverWith([device('a')]);
  await verifyFcmToken('a');
  expect(changes()).toEqual([]);
});

test('failures are reported and go no further', async () => {
  const refusal = { status: 403, data: { detail: 'Not allowed' }, headers: {}, config: {} };
  jest.spyOn(api, 'fetch').mockResolvedValue([refusal, null] as never);
  await verifyFcmToken('a');
  jest.spyOn(api, 'fetch').mockResolvedValue([new Error('offline'), null]);
  await verifyFcmToken('a');
  jest.spyOn(pushMessages, 'getToken').mockResolvedValue('a');
  await deactivateUserFcmToken();
  expect(reports.map(({ args }) => args[0])).toEqual([
    'Not allowed',
    'FCM Device not identified',
    'FE: Unable fetch user devices',
    'FCM Device not identified',
    'Error updating user FCM token',
  ]);
});

test('without a token nothing is sent', async () => {
  const changes = serverWith([]);
  jest.spyOn(pushMessages, 'getToken').mockResolvedValue(undefined);
  await verifyFcmToken();
  await deactivateUserFcmToken();
  jest.spyOn(pushMessages, 'getToken').mockRejectedValue(new Error('No push service'));
  await deactivateUserFcmToken();
  expect(changes()).toEqual([]);
  expect(reports.map(({ args }) => args[0])).toEqual(['Invalid FCM Token']);
});

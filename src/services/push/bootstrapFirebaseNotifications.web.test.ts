import { notificationPermission } from '@/platform/notificationPermission';
import { pushMessages } from '@/platform/pushMessages';
import { secureStore } from '@/platform/secureStore';
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { api } from '@/services/api/clients';
import { storeProfileData } from '@/store/offlineData/profileData';
import { store } from '@/store/store';
import { bootstrapFirebaseNotifications } from './bootstrapFirebaseNotifications';

const badges = hearOutsideCalls('app badge');
const toldMessaging = hearOutsideCalls('messaging');
const settled = () => new Promise((done) => setTimeout(done, 20));

test('a message that arrives is counted, and any stored credential registers the device with both senders', async () => {
  const fetch = jest.spyOn(api, 'fetch').mockResolvedValue([new Error('offline'), null]);
  jest.spyOn(notificationPermission, 'isGranted').mockResolvedValue(true);
  await secureStore.setItem('CognitoToken', 'abc');
  store.dispatch(storeProfileData({ email: 'ada@example.com', num_notifications: 3 } as never));

  const stop = await bootstrapFirebaseNotifications();
  await settled();
  expect(fetch).toHaveBeenCalledWith('/users/devices/', {});
  const token = await pushMessages.getToken();
  expect(toldMessaging).toMatchObject([{ call: 'registerPushToken', args: [token] }]);

  window.dispatchEvent(new Event('push-message'));
  stop?.();
  window.dispatchEvent(new Event('push-message'));
  expect(badges.map(({ args }) => args[0])).toEqual([3, 4]);
  expect(store.getState().offlineData.profileData.num_notifications).toBe(4);
});

test('without permission nothing is listened to', async () => {
  jest.spyOn(notificationPermission, 'isGranted').mockResolvedValue(false);
  expect(await bootstrapFirebaseNotifications()).toBeUndefined();
});

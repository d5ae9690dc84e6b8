import { notificationPermission } from '@/platform/notificationPermission';
import { store } from '@/store/store';
import { endPushMessages, startPushMessages } from './pushMessages';

globalThis.fetch = jest.fn().mockRejectedValue(new Error('offline'));

test('messages come once she allows them, and each counts once, however often they are started', async () => {
  const count = () => store.getState().offlineData.profileData.num_notifications ?? 0;
  const receive = () => window.dispatchEvent(new Event('push-message'));

  await startPushMessages();
  receive();
  expect(count()).toBe(0);

  await notificationPermission.request();
  await Promise.all([startPushMessages(), startPushMessages()]);
  await startPushMessages();
  receive();
  expect(count()).toBe(1);

  endPushMessages();
  receive();
  expect(count()).toBe(1);
});

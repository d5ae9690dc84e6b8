import { launchNotification } from './launchNotification';

jest.mock('@/constants/settings', () => ({
  settings: { FIREBASE_ANDROID_FILE: 'a', FIREBASE_IOS_FILE: 'b' },
}));
// Like the library: what was opened last stays until it is read.
let mockOpened: { data: object } | null = { data: { forum_post_id: '1' } };
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => {},
  getInitialNotification: async () => {
    const last = mockOpened;
    mockOpened = null;
    return last;
  },
}));

test('only the notification that started the app counts, and only once', async () => {
  launchNotification.read();
  mockOpened = { data: { forum_post_id: '2' } };
  expect(await launchNotification.take()).toEqual({ forum_post_id: '1' });
  launchNotification.read();
  expect(await launchNotification.take()).toBeNull();
});

import { settings } from '@/constants/settings';
import { isIos } from './os';

const client =
  settings.FIREBASE_ANDROID_FILE && settings.FIREBASE_IOS_FILE ? loadClient() : undefined;

function loadClient() {
  const sdk =
    require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');
  return { sdk, messaging: sdk.getMessaging() };
}

type Unsubscribe = () => void;
const nothingToEnd: Unsubscribe = () => {};

let forgotten: Promise<unknown> | undefined;

/** Messages that the server sends to this device. Off without the two files of Firebase. */
export const pushMessages = {
  /** The address of this device. */
  getToken: async () => {
    await forgotten;
    return client?.sdk.getToken(client.messaging);
  },
  /** The address by which a service reaches this device that sends its messages itself: on an iPhone Apple's. */
  getDirectToken: async () => {
    if (!isIos) return pushMessages.getToken();
    return client && (await client.sdk.getAPNSToken(client.messaging));
  },
  /** What is sent to the address so far reaches nobody any more; the next `getToken` gives another one. */
  forgetToken: () => {
    forgotten = client?.sdk.deleteToken(client.messaging).catch(() => {});
  },
  onTokenRefresh: (listener: (token: string) => void): Unsubscribe =>
    client?.sdk.onTokenRefresh(client.messaging, listener) ?? nothingToEnd,
  /** The member came back to the running app by a notification, which carries `data`. */
  onOpened: (listener: (data: Record<string, unknown>) => void): Unsubscribe =>
    client?.sdk.onNotificationOpenedApp(client.messaging, ({ data = {} }) => listener(data)) ??
    nothingToEnd,
  /** A message came while the app is in front. */
  onMessage: (listener: () => void): Unsubscribe =>
    client?.sdk.onMessage(client.messaging, listener) ?? nothingToEnd,
};

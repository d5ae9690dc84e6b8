import { settings } from '@/constants/settings';

type NotificationData = Record<string, unknown>;

let message: Promise<NotificationData | null> | undefined;

async function ask() {
  if (!settings.FIREBASE_ANDROID_FILE || !settings.FIREBASE_IOS_FILE) return null;
  const { getInitialNotification, getMessaging } =
    require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');
  const initial = await getInitialNotification(getMessaging());
  return initial && (initial.data ?? {});
}

/** The notification by which the member started the app. */
export const launchNotification = {
  /**
   * To be called when the app starts, and of no effect later: the library also keeps a notification that she opens
   * while the app runs, and would give it as the one that started the app.
   */
  read: () => {
    message ??= ask().catch(() => null);
  },
  /** What it carries, once; null when she started the app herself. */
  take: async () => {
    const taken = message;
    message = Promise.resolve(null);
    return (await taken) ?? null;
  },
};

import { settings } from '@/constants/settings';

type NotificationData = Record<string, unknown>;

/** What the notification carries by which the member started the app; null when she started it herself. */
export async function launchNotification(): Promise<NotificationData | null> {
  if (!settings.FIREBASE_ANDROID_FILE || !settings.FIREBASE_IOS_FILE) return null;
  const { getInitialNotification, getMessaging } =
    require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');
  const message = await getInitialNotification(getMessaging());
  return message && (message.data ?? {});
}

import { messagingService } from '@/platform/messagingService';
import { notificationPermission } from '@/platform/notificationPermission';
import { pushMessages } from '@/platform/pushMessages';
import { Analytics } from '@/services/analytics/Analytics';
import { appState } from '@/services/appState';
import { getLoginCredentials } from '@/services/session/getLoginCredentials';
import { verifyFcmToken } from './deviceRegistration';
import { notificationReceived } from './notificationReceived';
import { setBadgeCount } from './setBadgeCount';

/**
 * Registers this device for push messages and counts those that arrive, once per session. Returns
 * the function that ends it; nothing when the member does not allow notifications.
 */
export async function bootstrapFirebaseNotifications() {
  if (!(await notificationPermission.isGranted())) return undefined;
  updateDevice();
  const count = () => appState().dispatch(notificationReceived());
  const subscriptions = [
    pushMessages.onTokenRefresh(updateDevice),
    pushMessages.onOpened(count),
    pushMessages.onMessage(count),
  ];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

async function updateDevice(token?: string) {
  try {
    const { profileData } = appState().getState().offlineData;
    if (profileData?.email) setBadgeCount(profileData.num_notifications);
    const { idToken } = await getLoginCredentials();
    if (idToken) await verifyFcmToken(token);
    // The marketing team sends through a service of its own.
    const directToken = await pushMessages.getDirectToken();
    if (directToken) messagingService.registerPushToken(directToken);
  } catch (error) {
    Analytics.trackError('FCM Device not identified', { error });
  }
}

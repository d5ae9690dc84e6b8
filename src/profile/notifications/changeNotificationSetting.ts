/*
 * Stores one switch on the server, then passes it on to the push service, if it is the main push
 * switch, and to analytics. A failure is told to the member and ends it there.
 */
import { togglePushSubscriptionType } from '@/services/messaging/subscriptions';
import type { NotificationSettings } from '@/services/profile/notificationSettings';
import { updateNotificationSetting } from '@/services/profile/updateNotificationSetting';
import type { AppDispatch } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { reportNotificationSetting } from './reportNotificationSetting';

/** Outside services hear only of what the server has stored. */
export const changeNotificationSetting =
  (type: keyof NotificationSettings, isOn: boolean) => async (dispatch: AppDispatch) => {
    // A rejection is turned into the same shape as a returned failure, so one check covers both.
    const [failure] = await dispatch(updateNotificationSetting({ [type]: isOn })).catch(
      (error: Error) => [error] as const,
    );
    if (failure) return dispatch(tellFailure());
    if (type === 'BRAZE_PUSH_NOTIFICATION') {
      togglePushSubscriptionType({ subscribed: isOn }).catch(() => {});
    }
    reportNotificationSetting(type, isOn);
  };

/*
 * Tells analytics of a changed switch twice: as an event, and as a lasting property of the user.
 */
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, userPropKeys, userPropValues } from '@/services/analytics/events';
import type { NotificationSettings } from '@/services/profile/notificationSettings';

/** As analytics names them, which is not as the switches do. */
const NAMES = {
  TAGGED_IN_POST: 'User Tags You In A Post',
  REPLY_TO_COMMENT: 'Replied To Your Comment',
  COMMENT_ON_POST: 'Comments On Your Post',
  LIKED_POST: 'Liked Your Post',
  TAGGED_IN_COMMENT: 'Tagged You In A Comment',
} as const;

export function reportNotificationSetting(type: keyof NotificationSettings, isOn: boolean) {
  const state = isOn ? userPropValues.ON : userPropValues.OFF;
  // Has to return before the lookup below, as NAMES has no entry for this type.
  if (type === 'BRAZE_PUSH_NOTIFICATION') {
    Analytics.track(
      isOn
        ? analyticsEvent.PUSH_NOTIFICATION_TOGGLE_SWITCHED_ON
        : analyticsEvent.PUSH_NOTIFICATION_TOGGLE_SWITCHED_OFF,
    );
    Analytics.set({ [userPropKeys.PUSH_NOTIFICATION]: state });
    return;
  }
  // One text names both event and property: LIKED_POST gives "Notification Setting Actioned: Liked
  // Your Post", with the state as value.
  const event = `Notification Setting Actioned: ${NAMES[type]}`;
  Analytics.track(event, { 'Notification Status': state });
  Analytics.set({ [event]: state });
}

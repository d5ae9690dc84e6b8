import { useRef } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { AppStrings, Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { openAppSettingsPage } from '@/platform/appSettingsPage';
import { notificationPermission } from '@/platform/notificationPermission';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, userPropKeys, userPropValues } from '@/services/analytics/events';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { togglePushSubscriptionType } from '@/services/messaging/subscriptions';
import {
  getNotificationSettings,
  updateNotificationSetting,
} from '@/services/profile/updateNotificationSetting';
import { startPushMessages } from '@/services/push/pushMessages';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';

const { onboarding, buttonText } = AppStrings;

/** Keeps whether a new member wants push messages, and leads her on to the survey. */
export function useNotificationChoice(navigation: Navigation) {
  const dispatch = useAppDispatch();
  const wasSentToSettings = useRef(false);
  const isBusy = useRef(false);

  const askForSettings = () =>
    alert(onboarding.CONFIGURE_NOTIFICATION_TITLE, onboarding.CONFIGURE_NOTIFICATION_CONTENT, [
      { text: buttonText.MAYBE_LATER, style: 'cancel' },
      {
        text: buttonText.SETTINGS,
        onPress: () => {
          wasSentToSettings.current = true;
          openAppSettingsPage();
        },
      },
    ]);

  const choose = async (subscribed: boolean) => {
    if (subscribed) {
      if (!(await notificationPermission.request())) {
        if (!wasSentToSettings.current) askForSettings();
        return;
      }
      startPushMessages().catch(() => {});
    }
    // Her other switches go along, and a member who begins anew may have changed them.
    await dispatch(getNotificationSettings());
    await dispatch(updateNotificationSetting({ BRAZE_PUSH_NOTIFICATION: subscribed }));
    report(subscribed);
    navigation.push(NavigationScreens.SURVEY, { currentSurveyIndex: 0, fromSignup: true });
  };

  /** A second press changes nothing while the first one is at work. */
  return async (subscribed: boolean) => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await choose(subscribed);
    } catch {
      alert(Errors.ERROR, Errors.GENERIC);
    }
    isBusy.current = false;
  };
}

function report(subscribed: boolean) {
  const { Mparticle } = TrackingServices;
  if (subscribed) Mparticle.logEvent(Mparticle.EVENT.PushNotificationSet);
  togglePushSubscriptionType({ subscribed }).catch(() => {});
  Analytics.set({
    [userPropKeys.PUSH_NOTIFICATION]: subscribed ? userPropValues.ON : userPropValues.OFF,
  });
  Analytics.track(
    subscribed
      ? analyticsEvent.PUSH_NOTIFICATION_TOGGLE_SWITCHED_ON
      : analyticsEvent.PUSH_NOTIFICATION_TOGGLE_SWITCHED_OFF,
  );
}

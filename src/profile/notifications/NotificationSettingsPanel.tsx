/*
 * Lists the push switches once the server's settings are known, and a loading or error panel until
 * then. Switching off is sent at once; switching on first asks for the phone's permission. Without
 * it she is offered the phone's settings, and the wish waits in a ref until the app is active
 * again, when permission is asked for once more. Both ways end in changeNotificationSetting, and
 * the switches show what the store holds.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppState } from '@/components/hooks/useAppState';
import { useFetched } from '@/components/hooks/useFetched';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { AlertText, ButtonText, Errors, ProfileSettingsText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { openAppSettingsPage } from '@/platform/appSettingsPage';
import { notificationPermission } from '@/platform/notificationPermission';
import {
  type NotificationSettings,
  notificationPanelList,
} from '@/services/profile/notificationSettings';
import { getNotificationSettings } from '@/services/profile/updateNotificationSetting';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeNotificationSetting } from './changeNotificationSetting';
import { NotifSettingItem } from './NotifSettingItem';
import { SettingsHeading } from './SettingsHeading';

type SettingType = keyof NotificationSettings;

/** A switch for each kind of push message. */
export function NotificationSettingsPanel() {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(({ offlineData }) => offlineData.notificationSettings);
  // Only success, failure and reload matter here; the settings themselves are read from the store.
  const { data: isKnown, failure, reload } = useFetched(() => dispatch(getNotificationSettings()));

  const onSettingChanged = async (type: SettingType, isOn: boolean) => {
    // The permission is needed only for switching on. When isOn is false the request is skipped,
    // so she can turn a kind off even if the phone blocks notifications.
    if (isOn && !(await notificationPermission.request())) askForPermission(type);
    else dispatch(changeNotificationSetting(type, isOn));
  };
  const askForPermission = useAnswerFromSettings((type) =>
    dispatch(changeNotificationSetting(type, true)),
  );

  // Each change tells the server all switches, so none moves before they are as she left them.
  if (!isKnown) {
    return <LoadingErrorPanel loading={!failure} errorMsg={Errors.GENERIC} onReload={reload} />;
  }
  return (
    <>
      <NotifSettingItem
        type="BRAZE_PUSH_NOTIFICATION"
        setting={{ description: ProfileSettingsText.PUSH_LABEL }}
        state={settings.BRAZE_PUSH_NOTIFICATION}
        onSettingChanged={onSettingChanged}
      />
      <SettingsHeading
        title={ProfileSettingsText.FORUM_SECTION_TITLE}
        text={ProfileSettingsText.FORUM_SECTION_DESCRIPTION}
      />
      {notificationPanelList.map(({ label, type }) => (
        <NotifSettingItem
          key={type}
          type={type}
          setting={{ description: label }}
          state={settings[type]}
          onSettingChanged={onSettingChanged}
        />
      ))}
    </>
  );
}

/**
 * Offers her the phone's settings, where she can allow notifications. When she comes back and has done so, what she
 * wished is done.
 */
function useAnswerFromSettings(onAllowed: (type: SettingType) => void) {
  // A ref, since noting the wish need not redraw anything, and it has to outlast the renders that
  // the change of app state brings.
  const wished = useRef<SettingType>(undefined);
  const appState = useAppState();

  // As an effect event it sees the newest onAllowed without being a dependency, so a new callback
  // on each render doesn't run the effect again.
  const comeBack = useEffectEvent(async () => {
    const type = wished.current;
    // Cleared before the wait, so a second return to the app cannot carry out the same wish twice.
    // If she still hasn't allowed it, the wish is dropped.
    wished.current = undefined;
    if (type && (await notificationPermission.request())) onAllowed(type);
  });
  // Runs on mount too if the app is active then, but finds no wish and does nothing.
  useEffect(() => {
    if (appState === 'active') comeBack();
  }, [appState]);

  return (type: SettingType) =>
    alert(AlertText.CONFIGURE_NOTIFICATION_TITLE, AlertText.CONFIGURE_NOTIFICATION_MESSAGE, [
      { text: ButtonText.MAYBE_LATER, style: 'cancel' },
      {
        text: ButtonText.SETTINGS,
        // The wish is noted before the app is left, so it is there when she returns. "Maybe later"
        // notes nothing, and the switch stays off.
        onPress: () => {
          wished.current = type;
          openAppSettingsPage();
        },
      },
    ]);
}

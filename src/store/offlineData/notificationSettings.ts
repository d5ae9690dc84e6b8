import { createReducer } from '@reduxjs/toolkit';
import {
  defaultSettings,
  type NotificationSettings,
} from '@/services/profile/notificationSettings';
import { UPDATE_NOTIFICATION_SETTINGS, VERIFY_NOTIFICATION_SETTINGS } from '../actionTypes';

export const storeNotificationSettings = (settings: NotificationSettings) =>
  ({ type: UPDATE_NOTIFICATION_SETTINGS, payload: { settings } }) as const;
/** The server's switches win; what it does not send stays. */
export const verifyNotificationSettings = (savedSettings: Partial<NotificationSettings>) =>
  ({ type: VERIFY_NOTIFICATION_SETTINGS, payload: { savedSettings } }) as const;

export const notificationSettingsReducer = createReducer(defaultSettings, (builder) => {
  builder
    .addCase(
      UPDATE_NOTIFICATION_SETTINGS,
      (_, { payload }: ReturnType<typeof storeNotificationSettings>) => payload.settings,
    )
    .addCase(
      VERIFY_NOTIFICATION_SETTINGS,
      (settings, { payload }: ReturnType<typeof verifyNotificationSettings>) => {
        Object.assign(settings, payload.savedSettings);
      },
    );
});

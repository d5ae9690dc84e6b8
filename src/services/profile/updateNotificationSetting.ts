import { directRequest } from '@/services/api/directRequest';
import { requireConnection } from '@/services/api/requireConnection';
import {
  storeNotificationSettings,
  verifyNotificationSettings,
} from '@/store/offlineData/notificationSettings';
import type { AppDispatch } from '@/store/store';
import type { NotificationSettings } from './notificationSettings';

const SETTINGS = '/notifications/settings';

export const getNotificationSettings = () => async (dispatch: AppDispatch) => {
  const [, response] = await directRequest<{
    settings: Partial<NotificationSettings>;
  } | null>(SETTINGS);
  if (response?.data) dispatch(verifyNotificationSettings(response.data.settings));
};

/** The switches move at once, and back when the server refuses. */
export const updateNotificationSetting = (changes: Partial<NotificationSettings>) =>
  requireConnection(async (dispatch, getState) => {
    const earlier = getState().offlineData.notificationSettings;
    const settings = { ...earlier, ...changes };
    dispatch(storeNotificationSettings(settings));

    const [, response] = await directRequest(SETTINGS, { method: 'patch', payload: { settings } });
    if (!response) dispatch(storeNotificationSettings(earlier));
  });

import { api } from '@/services/api/clients';
import { requireConnection } from '@/services/api/requireConnection';
import { tokenStore } from '@/services/api/tokenStore';
import {
  storeNotificationSettings,
  verifyNotificationSettings,
} from '@/store/offlineData/notificationSettings';
import type { AppDispatch } from '@/store/store';
import type { NotificationSettings } from './notificationSettings';

const SETTINGS = '/notifications/settings';

export const getNotificationSettings = () => async (dispatch: AppDispatch) => {
  const [, response] = await api.fetch<{
    settings: Partial<NotificationSettings>;
  } | null>(SETTINGS);
  if (response?.data) dispatch(verifyNotificationSettings(response.data.settings));
};

let lastChange: Promise<unknown> = Promise.resolve();

/** A switch moves at once, and back when the server refuses. */
export const updateNotificationSetting = (changes: Partial<NotificationSettings>) =>
  requireConnection(async (dispatch, getState) => {
    const { session } = tokenStore;
    const current = () => getState().offlineData.notificationSettings;
    const earlier = Object.fromEntries(
      Object.entries(current()).filter(([type]) => type in changes),
    );
    const move = (switches: Partial<NotificationSettings>) =>
      dispatch(storeNotificationSettings({ ...current(), ...switches }));

    move(changes);
    // One after the other: each request tells all switches, and the one before may have to move back.
    lastChange = lastChange.then(async () => {
      if (session !== tokenStore.session) return;
      const payload = { settings: current() };
      const [, response] = await api.fetch(SETTINGS, { method: 'patch', payload });
      if (!response) move(earlier);
    });
    await lastChange;
  });

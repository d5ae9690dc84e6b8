import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { insist } from '@/services/api/insist';
import { requireConnection } from '@/services/api/requireConnection';
import { tokenStore } from '@/services/api/tokenStore';
import {
  storeNotificationSettings,
  verifyNotificationSettings,
} from '@/store/offlineData/notificationSettings';
import type { AppDispatch } from '@/store/store';
import type { NotificationSettings } from './notificationSettings';

const SETTINGS = '/notifications/settings';

let lastChange: Promise<unknown> = Promise.resolve();

/** For `useFetched`: whether the store has her switches as the server has them. */
export const getNotificationSettings = () => async (dispatch: AppDispatch) => {
  const earlierChange = lastChange;
  await earlierChange;
  const [error, response] = await api.fetch<{
    settings: Partial<NotificationSettings> | null;
  } | null>(SETTINGS);
  const settings = response?.data?.settings;
  if (settings === undefined) {
    return [error ?? new Error('No notification settings came'), null] as const;
  }
  // A switch that she has moved meanwhile is newer than the answer.
  if (lastChange === earlierChange) dispatch(verifyNotificationSettings(settings ?? {}));
  return [null, { data: true }] as const;
};

/** A switch moves at once, and back when the server refuses. Throws without a connection. */
export const updateNotificationSetting = (changes: Partial<NotificationSettings>) =>
  requireConnection(async (dispatch, getState): Promise<ApiResult> => {
    const { session } = tokenStore;
    const current = () => getState().offlineData.notificationSettings;
    const earlier = Object.fromEntries(
      Object.entries(current()).filter(([type]) => type in changes),
    );
    const move = (switches: Partial<NotificationSettings>) =>
      dispatch(storeNotificationSettings({ ...current(), ...switches }));

    move(changes);
    // One after the other: each request tells all switches, and the one before may have to move back.
    const change = lastChange.then(async (): Promise<ApiResult> => {
      if (session !== tokenStore.session) return [new Error('The member has signed out'), null];
      const payload = { settings: current() };
      const answer = await insist(() => api.fetch(SETTINGS, { method: 'patch', payload }));
      if (answer[0]) move(earlier);
      return answer;
    });
    lastChange = change;
    return change;
  });

import { api } from '@/services/api/clients';
import { newestPage } from '@/services/api/fetchPage';
import { insist } from '@/services/api/insist';
import { isRefusal } from '@/services/api/isRefusal';
import { path } from '@/services/api/path';
import { tokenStore } from '@/services/api/tokenStore';
import { getUserProfile, updateUserProfile } from '@/services/profile/profile';
import { setBadgeCount } from '@/services/push/setBadgeCount';
import type { AppDispatch, RootState } from '@/store/store';
import {
  allNotificationsRead,
  type ForumNotification,
  notificationRead,
  readingAllFailed,
  storeNotifications,
} from '../state/notifications';

const fetchNotifications = newestPage<ForumNotification>(({ notifications }) => ({
  held: notifications.results,
  next: notifications.next,
}));

/** Fetches the first page, or the one at the address that the page before it named. */
export const getNotifications =
  (nextPage?: string | null) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { result, isNewest } = await fetchNotifications(getState, nextPage || '/notifications/');
    const [, response] = result;
    if (isNewest && response) {
      dispatch(storeNotifications({ data: response.data, pagination: Boolean(nextPage) }));
    }
    return result;
  };

/** What she has read without the server hearing of it. */
const unheard = new Set<number>();
tokenStore.onSessionEnd(() => unheard.clear());

/** It shows as read at once, whatever the server says. */
export const markNotifAsRead =
  (id: number) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const unread = getState().offlineData.profileData.num_notifications ?? 0;
    dispatch(notificationRead(id));
    const [error] = await insist(() =>
      api.fetch(path`/notifications/${id}/`, { method: 'patch', payload: { read: true } }),
    );
    // As an action it says nothing of the next member.
    if (error && !isRefusal(error)) dispatch(() => unheard.add(id));
    if (error || unread === 0) return;
    setBadgeCount(unread - 1);
    // When this fails, the next look at the profile brings the right count.
    await dispatch(updateUserProfile({ num_notification: unread - 1 })).catch(() => {});
  };

/** Tells the server what it has not heard of, and still counts. */
export const sendReadNotifications = () => async (dispatch: AppDispatch) => {
  if (unheard.size === 0) return;
  try {
    await dispatch(getUserProfile());
  } catch {
    return;
  }
  const waiting = [...unheard];
  unheard.clear();
  for (const id of waiting) await dispatch(markNotifAsRead(id));
};

/** They show as read at once, and after a refusal as before. */
export const markAllNotifAsRead =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { notifications, offlineData } = getState();
    const unread = notifications.results.filter(({ read }) => !read).map(({ id }) => id);
    const count = offlineData.profileData.num_notifications ?? 0;
    dispatch(allNotificationsRead());
    const result = await insist(() =>
      api.fetch('/notifications/mark-all-read/', { method: 'post' }),
    );
    const [error] = result;
    if (error) {
      dispatch(readingAllFailed({ unread, count }));
    } else {
      // Others may have come to the list meanwhile.
      dispatch(allNotificationsRead());
      setBadgeCount(0);
    }
    return result;
  };

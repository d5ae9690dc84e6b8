import { api } from '@/services/api/clients';
import { newestPage } from '@/services/api/fetchPage';
import { insist } from '@/services/api/insist';
import { path } from '@/services/api/path';
import type { NotificationType } from '@/services/profile/notificationSettings';
import { updateUserProfile } from '@/services/profile/profile';
import { setBadgeCount } from '@/services/push/setBadgeCount';
import {
  FETCH_NOTIFICATIONS,
  NOTIFICATION_READ,
  NOTIFICATION_READ_ALL,
  NOTIFICATION_READ_ALL_FAILED,
  TOGGLE_NOTIFICATION_MODAL,
} from '@/store/actionTypes';
import type { AppDispatch, RootState } from '@/store/store';

/** Something that another member did in the forum. */
export type ForumNotification = {
  id: number;
  forum_post: number;
  forum_comment: number | null;
  notification_type: NotificationType;
  read: boolean;
  title: string;
  created_at: string;
  originating_user: { username: string; profile_image: string };
};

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
      const payload = { data: response.data, pagination: Boolean(nextPage) };
      dispatch({ type: FETCH_NOTIFICATIONS, payload });
    }
    return result;
  };

/** It shows as read at once, whatever the server says. */
export const markNotifAsRead =
  (id: number) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const unread = getState().offlineData.profileData.num_notifications ?? 0;
    dispatch({ type: NOTIFICATION_READ, payload: { id } });
    const [, response] = await insist(() =>
      api.fetch(path`/notifications/${id}/`, { method: 'patch', payload: { read: true } }),
    );
    if (!response || unread === 0) return;
    setBadgeCount(unread - 1);
    // When this fails, the next look at the profile brings the right count.
    await dispatch(updateUserProfile({ num_notification: unread - 1 })).catch(() => {});
  };

/** They show as read at once, and after a refusal as before. */
export const markAllNotifAsRead =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    const { notifications, offlineData } = getState();
    const unread = notifications.results.filter(({ read }) => !read).map(({ id }) => id);
    const count = offlineData.profileData.num_notifications ?? 0;
    dispatch({ type: NOTIFICATION_READ_ALL });
    const result = await insist(() =>
      api.fetch('/notifications/mark-all-read/', { method: 'post' }),
    );
    const [error] = result;
    if (error) {
      dispatch({ type: NOTIFICATION_READ_ALL_FAILED, payload: { unread, count } });
    } else {
      // Others may have come to the list meanwhile.
      dispatch({ type: NOTIFICATION_READ_ALL });
      setBadgeCount(0);
    }
    return result;
  };

export const toggleNotificationsModal = (isVisible: boolean) =>
  ({ type: TOGGLE_NOTIFICATION_MODAL, payload: isVisible }) as const;

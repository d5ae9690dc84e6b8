/*
 * Holds the notifications fetched so far, the address of the next page and whether their modal is
 * visible. Each creator shares a type constant with one case of the reducer, and the case takes
 * its payload type from the creator, so the two change together. What was marked read here stays
 * read through later fetches, unless `readingAllFailed` takes it back.
 */
import { createReducer } from '@reduxjs/toolkit';
import { uniqBy } from '@/helpers/lists';
import type { Page } from '@/services/api/fetchPage';
import type { NotificationType } from '@/services/profile/notificationSettings';
import {
  FETCH_NOTIFICATIONS,
  NOTIFICATION_READ,
  NOTIFICATION_READ_ALL,
  NOTIFICATION_READ_ALL_FAILED,
  OPENED_DELETED_POST,
  TOGGLE_NOTIFICATION_MODAL,
} from '@/store/actionTypes';

/** Something that another member did in the forum. */
export type ForumNotification = {
  id: number;
  forum_post: number;
  forum_comment: number | null;
  notification_type: NotificationType;
  read: boolean;
  title: string;
  created_at: string;
  originating_user: { username: string | null; profile_image: string | null } | null;
};

export type Notifications = Page<ForumNotification> & { modalVisible: boolean };

export const storeNotifications = (payload: {
  data: Page<ForumNotification>;
  pagination: boolean;
}) => ({ type: FETCH_NOTIFICATIONS, payload }) as const;
export const notificationRead = (id: number) =>
  ({ type: NOTIFICATION_READ, payload: { id } }) as const;
export const allNotificationsRead = () => ({ type: NOTIFICATION_READ_ALL }) as const;
/** `unread` and `count` are as they were before. */
export const readingAllFailed = (payload: { unread: number[]; count: number }) =>
  ({ type: NOTIFICATION_READ_ALL_FAILED, payload }) as const;
export const toggleNotificationsModal = (isVisible: boolean) =>
  ({ type: TOGGLE_NOTIFICATION_MODAL, payload: isVisible }) as const;
export const openedDeletedPost = (postId: number) =>
  ({ type: OPENED_DELETED_POST, payload: { postId } }) as const;

const initialState: Notifications = { results: [], next: null, modalVisible: false };

/**
 * The cases get an Immer draft, so assigning to `state` leaves the previous state object as it
 * was.
 */
export const notificationsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(FETCH_NOTIFICATIONS, (state, { payload }: ReturnType<typeof storeNotifications>) => {
      const { data, pagination } = payload;
      // Collected before `results` is replaced below. If 7 is read here and the fetched page still
      // calls it unread, 7 stays read, on a first page as on a next one.
      const read = new Set(state.results.filter((one) => one.read).map(({ id }) => id));
      // The server may not have heard yet what she has read.
      const page = data.results.map((one) => (read.has(one.id) ? { ...one, read: true } : one));
      // Pages can overlap when new notifications push older ones down, hence one entry for each
      // id. A first page drops what was there.
      state.results = pagination ? uniqBy([...state.results, ...page], ({ id }) => id) : page;
      state.next = data.next;
    })
    .addCase(NOTIFICATION_READ, (state, { payload }: ReturnType<typeof notificationRead>) => {
      // An id that is not in the list changes nothing.
      const notification = state.results.find(({ id }) => id === payload.id);
      if (notification) notification.read = true;
    })
    .addCase(NOTIFICATION_READ_ALL, (state) => {
      // Also an empty list is another one now: see `newestPage`.
      state.results = state.results.map((one) => ({ ...one, read: true }));
    })
    .addCase(
      NOTIFICATION_READ_ALL_FAILED,
      (state, { payload }: ReturnType<typeof readingAllFailed>) => {
        // Only the ids that were unread before go back. With `unread` [4, 6], notification 5, read
        // earlier, stays read.
        for (const one of state.results) if (payload.unread.includes(one.id)) one.read = false;
      },
    )
    .addCase(OPENED_DELETED_POST, (state, { payload }: ReturnType<typeof openedDeletedPost>) => {
      // Several notifications can be about one post, so all that carry its id go at once.
      state.results = state.results.filter(({ forum_post }) => forum_post !== payload.postId);
    })
    .addCase(
      TOGGLE_NOTIFICATION_MODAL,
      (state, { payload }: ReturnType<typeof toggleNotificationsModal>) => {
        state.modalVisible = payload;
      },
    );
});

import { createReducer } from '@reduxjs/toolkit';
import { uniqBy } from '@/helpers/lists';
import type { Page } from '@/services/api/fetchPage';
import type {
  ForumNotification,
  toggleNotificationsModal,
} from '@/services/notifications/notificationCentre';
import {
  FETCH_NOTIFICATIONS,
  NOTIFICATION_READ,
  NOTIFICATION_READ_ALL,
  NOTIFICATION_READ_ALL_FAILED,
  OPENED_DELETED_POST,
  TOGGLE_NOTIFICATION_MODAL,
} from '@/store/actionTypes';

export type Notifications = Page<ForumNotification> & { modalVisible: boolean };

type Fetched = {
  type: typeof FETCH_NOTIFICATIONS;
  payload: { data: Page<ForumNotification>; pagination: boolean };
};
type Read = { type: typeof NOTIFICATION_READ; payload: { id: number } };
type ReadAllFailed = {
  type: typeof NOTIFICATION_READ_ALL_FAILED;
  payload: { unread: number[] };
};

export const openedDeletedPost = (postId: number) =>
  ({ type: OPENED_DELETED_POST, payload: { postId } }) as const;

const initialState: Notifications = { results: [], next: null, modalVisible: false };

export const notificationsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(FETCH_NOTIFICATIONS, (state, { payload: { data, pagination } }: Fetched) => {
      const read = new Set(state.results.filter((one) => one.read).map(({ id }) => id));
      // The server may not have heard yet what she has read.
      const page = data.results.map((one) => (read.has(one.id) ? { ...one, read: true } : one));
      state.results = pagination ? uniqBy([...state.results, ...page], ({ id }) => id) : page;
      state.next = data.next;
    })
    .addCase(NOTIFICATION_READ, (state, { payload }: Read) => {
      const notification = state.results.find(({ id }) => id === payload.id);
      if (notification) notification.read = true;
    })
    .addCase(NOTIFICATION_READ_ALL, (state) => {
      // Also an empty list is another one now: see `newestPage`.
      state.results = state.results.map((one) => ({ ...one, read: true }));
    })
    .addCase(NOTIFICATION_READ_ALL_FAILED, (state, { payload }: ReadAllFailed) => {
      for (const one of state.results) if (payload.unread.includes(one.id)) one.read = false;
    })
    .addCase(OPENED_DELETED_POST, (state, { payload }: ReturnType<typeof openedDeletedPost>) => {
      state.results = state.results.filter(({ forum_post }) => forum_post !== payload.postId);
    })
    .addCase(
      TOGGLE_NOTIFICATION_MODAL,
      (state, { payload }: ReturnType<typeof toggleNotificationsModal>) => {
        state.modalVisible = payload;
      },
    );
});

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
  OPENED_DELETED_POST,
  TOGGLE_NOTIFICATION_MODAL,
} from '@/store/actionTypes';

export type Notifications = Page<ForumNotification> & { modalVisible: boolean };

type Fetched = {
  type: typeof FETCH_NOTIFICATIONS;
  payload: { data: Page<ForumNotification>; pagination: boolean };
};
type Read = { type: typeof NOTIFICATION_READ; payload: { id: number } };

export const openedDeletedPost = (postId: number) =>
  ({ type: OPENED_DELETED_POST, payload: { postId } }) as const;

const initialState: Notifications = { results: [], next: null, modalVisible: false };

export const notificationsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(FETCH_NOTIFICATIONS, (state, { payload: { data, pagination } }: Fetched) => {
      state.results = pagination
        ? uniqBy([...state.results, ...data.results], ({ id }) => id)
        : data.results;
      state.next = data.next;
    })
    .addCase(NOTIFICATION_READ, (state, { payload }: Read) => {
      const notification = state.results.find(({ id }) => id === payload.id);
      if (notification) notification.read = true;
    })
    .addCase(NOTIFICATION_READ_ALL, (state) => {
      for (const notification of state.results) notification.read = true;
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

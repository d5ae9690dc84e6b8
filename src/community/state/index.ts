/*
 * Gathers the community reducers under the keys by which selectors find their state.
 */
import { commentsReducer } from './comments';
import { communityReducer } from './community';
import { notificationsReducer } from './notifications';

export const communitySlices = {
  community: communityReducer,
  comments: commentsReducer,
  notifications: notificationsReducer,
};

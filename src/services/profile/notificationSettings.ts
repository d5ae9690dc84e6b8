import type { ValueOf } from '@/constants/valueOf';

export const notificationTypes = {
  TAGGED_IN_POST: 'TAGGED_IN_POST',
  REPLY_TO_COMMENT: 'REPLY_TO_COMMENT',
  COMMENT_ON_POST: 'COMMENT_ON_POST',
  LIKED_POST: 'LIKED_POST',
  TAGGED_IN_COMMENT: 'TAGGED_IN_COMMENT',
  LIKED_COMMENT: 'LIKED_COMMENT',
  BRAZE_PUSH_NOTIFICATION: 'BRAZE_PUSH_NOTIFICATION',
} as const;
export type NotificationType = ValueOf<typeof notificationTypes>;

/** The kinds that a member can switch off. */
export type NotificationSettings = Record<Exclude<NotificationType, 'LIKED_COMMENT'>, boolean>;

export const defaultSettings: NotificationSettings = {
  TAGGED_IN_POST: true,
  REPLY_TO_COMMENT: true,
  COMMENT_ON_POST: true,
  LIKED_POST: true,
  TAGGED_IN_COMMENT: true,
  BRAZE_PUSH_NOTIFICATION: true,
};

/** The rows of the settings panel. The switch for marketing stands above it. */
export const notificationPanelList: { label: string; type: keyof NotificationSettings }[] = [
  { label: 'User Tags You In A Post', type: 'TAGGED_IN_POST' },
  { label: 'Replies To Your Comment', type: 'REPLY_TO_COMMENT' },
  { label: 'Comments On Your Post', type: 'COMMENT_ON_POST' },
  { label: 'Likes Your Post', type: 'LIKED_POST' },
  { label: 'Tags You In A Comment', type: 'TAGGED_IN_COMMENT' },
];

/** The kinds whose notification opens a thread around a comment. */
export const COMMENT_NOTIFICATION: NotificationType[] = [
  'LIKED_COMMENT',
  'TAGGED_IN_COMMENT',
  'REPLY_TO_COMMENT',
  'COMMENT_ON_POST',
];

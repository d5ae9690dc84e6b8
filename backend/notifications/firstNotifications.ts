/*
 * Turns short rows into the forum notifications that member 1204 starts with. Times are kept as
 * hours before now, so the list looks equally recent whenever it is made. The place of a row
 * decides its id and whether it is read, so a new row belongs where its age puts it.
 */
import { timeNow } from '../clock';
import { type Author, authors } from '../community/authors';

type Kind =
  | 'TAGGED_IN_POST'
  | 'REPLY_TO_COMMENT'
  | 'COMMENT_ON_POST'
  | 'LIKED_POST'
  | 'TAGGED_IN_COMMENT'
  | 'LIKED_COMMENT';

export type Notification = {
  member: number;
  /**
   * Counts down from 900, so the newest has the highest: 14 rows run from 900 to 887.
   */
  id: number;
  forum_post: number;
  forum_comment: number | null;
  notification_type: Kind;
  read: boolean;
  title: string;
  created_at: string;
  originating_user: { username: string; profile_image: string };
};

/**
 * The comment is left out where the post itself was liked or tagged, and becomes null.
 */
type Row = [
  who: keyof typeof authors,
  hoursAgo: number,
  kind: Kind,
  post: number,
  comment?: number,
];

/** Newest first. The first three are unread. */
const rows: Row[] = [
  ['tola', 0.2, 'TAGGED_IN_COMMENT', 11, 111],
  ['noor', 2, 'COMMENT_ON_POST', 12, 121],
  ['ines', 5, 'LIKED_POST', 12],
  ['greta', 20, 'REPLY_TO_COMMENT', 13, 131],
  ['mei', 26, 'LIKED_COMMENT', 13, 130],
  ['tola', 31, 'LIKED_POST', 12],
  ['ines', 49, 'TAGGED_IN_POST', 14],
  ['greta', 74, 'COMMENT_ON_POST', 15, 151],
  ['noor', 98, 'LIKED_COMMENT', 14, 141],
  ['tola', 122, 'REPLY_TO_COMMENT', 14, 142],
  ['mei', 170, 'LIKED_POST', 15],
  ['ines', 244, 'COMMENT_ON_POST', 15, 152],
  ['greta', 339, 'LIKED_POST', 15],
  ['noor', 530, 'TAGGED_IN_COMMENT', 16, 161],
];
/**
 * Places 0, 1 and 2 are unread. The profile of member 1204 starts with the same number in
 * num_notifications, so change both together.
 */
const UNREAD = 3;

/**
 * Without the name, which travels in originating_user. A kind added without a title here is a type
 * error.
 */
const titles: Record<Kind, string> = {
  TAGGED_IN_POST: 'tagged you in a post',
  REPLY_TO_COMMENT: 'replied to your comment',
  COMMENT_ON_POST: 'commented on your post',
  LIKED_POST: 'liked your post',
  TAGGED_IN_COMMENT: 'tagged you in a comment',
  LIKED_COMMENT: 'liked your comment',
};

/** What others did in the forum, for the member who is in the middle of a program. */
export const firstNotifications = (now = timeNow()): Notification[] =>
  rows.map(([who, hoursAgo, kind, post, comment = null], place) => ({
    member: 1204,
    id: 900 - place,
    forum_post: post,
    forum_comment: comment,
    notification_type: kind,
    read: place >= UNREAD,
    title: titles[kind],
    created_at: new Date(now - hoursAgo * 3_600_000).toISOString(),
    originating_user: personOf(authors[who]),
  }));

/**
 * Picks two fields, so that nothing else an author may have gets into the answer.
 */
const personOf = ({ username, profile_image }: Author) => ({ username, profile_image });

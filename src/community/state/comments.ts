import { createReducer } from '@reduxjs/toolkit';
import type { Page } from '@/services/api/fetchPage';
import {
  COMMENTS_PROP_CHANGED,
  DELETE_COMMENT,
  FETCH_FORUM_POST_COMMENTS,
  LIKE_COMMENT,
  POST_FORUM_COMMENT,
  REPLY_COMMENT,
  RESET_THREAD_DETAILS,
  UNLIKE_COMMENT,
} from '@/store/actionTypes';
import type { ForumMember } from './ForumPost';

/** A comment on a post, or a reply to one. */
export type ForumComment = {
  id: number;
  text: string;
  image: string | null;
  /** Null once she has left. */
  user: ForumMember | null;
  created_at: string;
  num_likes: number;
  liked_by_user: boolean;
  num_replies: number;
};

/** The thread that is open. What comes for another post changes nothing here. */
export type Comments = {
  /** The post; null while no thread is open. */
  postId: number | null;
  forumPostComments: ForumComment[];
  nextCommentsPage: string | null;
  /** The address of the page that came last: see `Page`. */
  lastCommentsPage: string | null;
  fetchingCommentsForPost: boolean;
  /** What the member is typing. */
  commentText: string | null;
  /** No comments have arrived yet. */
  initCommentLoad: boolean;
};

export const storeForumPostComments = (payload: {
  postId: number;
  data: Page<ForumComment>;
  pagination: boolean;
}) => ({ type: FETCH_FORUM_POST_COMMENTS, payload }) as const;
export const postForumComment = (payload: { postId: number; data: ForumComment }) =>
  ({ type: POST_FORUM_COMMENT, payload }) as const;
/** `commentId` is the comment below which the reply stands, also when it answers another reply. */
export const replyComment = (payload: { postId: number; commentId: number; data: ForumComment }) =>
  ({ type: REPLY_COMMENT, payload }) as const;
export const clearDeletedComment = (payload: {
  postId: number;
  commentId: number;
  isReply: boolean;
  totalReplies: number;
  /** The comment below which a reply stood. */
  parentCommentId?: number;
}) => ({ type: DELETE_COMMENT, payload }) as const;
export const commentLiked = (payload: { postId: number; commentId: number }) =>
  ({ type: LIKE_COMMENT, payload }) as const;
export const commentUnliked = (payload: { postId: number; commentId: number }) =>
  ({ type: UNLIKE_COMMENT, payload }) as const;
export const commentsPropChanged = <Prop extends keyof Comments>(
  prop: Prop,
  value: Comments[Prop],
) => ({ type: COMMENTS_PROP_CHANGED, payload: { prop, value } }) as const;
/** Begins the thread of a post, or ends the one that was open. */
export const resetThreadDetail = (postId: number | null = null) =>
  ({ type: RESET_THREAD_DETAILS, payload: { postId } }) as const;

const initialState: Comments = {
  postId: null,
  forumPostComments: [],
  nextCommentsPage: null,
  lastCommentsPage: null,
  fetchingCommentsForPost: false,
  commentText: null,
  initCommentLoad: true,
};

export const commentsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      FETCH_FORUM_POST_COMMENTS,
      (state, { payload }: ReturnType<typeof storeForumPostComments>) => {
        const { postId, data, pagination } = payload;
        if (postId !== state.postId) return;
        state.forumPostComments = pagination
          ? [...state.forumPostComments, ...data.results]
          : data.results;
        state.nextCommentsPage = data.next;
        state.lastCommentsPage = data.address ?? null;
        state.fetchingCommentsForPost = false;
        state.initCommentLoad = false;
      },
    )
    .addCase(POST_FORUM_COMMENT, (state, { payload }: ReturnType<typeof postForumComment>) => {
      if (payload.postId !== state.postId) return;
      state.forumPostComments.unshift(payload.data);
    })
    .addCase(REPLY_COMMENT, (state, { payload }: ReturnType<typeof replyComment>) => {
      const comment = findComment(state, payload);
      if (comment) comment.num_replies += 1;
    })
    .addCase(
      COMMENTS_PROP_CHANGED,
      (state, { payload }: ReturnType<typeof commentsPropChanged>) => {
        Object.assign(state, { [payload.prop]: payload.value });
      },
    )
    .addCase(LIKE_COMMENT, (state, { payload }: ReturnType<typeof commentLiked>) => {
      const comment = findComment(state, payload);
      if (comment) {
        Object.assign(comment, { liked_by_user: true, num_likes: comment.num_likes + 1 });
      }
    })
    .addCase(UNLIKE_COMMENT, (state, { payload }: ReturnType<typeof commentUnliked>) => {
      const comment = findComment(state, payload);
      if (comment) {
        Object.assign(comment, { liked_by_user: false, num_likes: comment.num_likes - 1 });
      }
    })
    .addCase(DELETE_COMMENT, (state, { payload }: ReturnType<typeof clearDeletedComment>) => {
      const { postId, commentId, isReply, parentCommentId } = payload;
      if (postId !== state.postId) return;
      if (isReply) {
        const parent = findComment(state, { postId, commentId: parentCommentId });
        if (parent) parent.num_replies -= 1;
      } else {
        state.forumPostComments = state.forumPostComments.filter(({ id }) => id !== commentId);
        state.nextCommentsPage &&= state.lastCommentsPage;
      }
    })
    .addCase(RESET_THREAD_DETAILS, (_state, { payload }: ReturnType<typeof resetThreadDetail>) => ({
      ...initialState,
      postId: payload.postId,
    }));
});

type CommentOfPost = { postId: number; commentId?: number };

const findComment = (state: Comments, { postId, commentId }: CommentOfPost) =>
  postId === state.postId ? state.forumPostComments.find(({ id }) => id === commentId) : undefined;

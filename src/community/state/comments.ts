import { createReducer } from '@reduxjs/toolkit';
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
import type { Page } from './ForumPost';

export type ForumComment = {
  id: number;
  text: string;
  image: string | null;
  user: { id: number; username: string; profile_image: string | null };
  created_at: string;
  num_likes: number;
  liked_by_user: boolean;
  num_replies: number;
};

/** The thread that is open. */
export type Comments = {
  forumPostComments: ForumComment[];
  nextCommentsPage: string | null;
  fetchingCommentsForPost: boolean;
  /** What the member is typing. */
  commentText: string | null;
  /** No comments have arrived yet. */
  initCommentLoad: boolean;
};

export const storeForumPostComments = (payload: {
  data: Page<ForumComment>;
  pagination: boolean;
}) => ({ type: FETCH_FORUM_POST_COMMENTS, payload }) as const;
export const postForumComment = (payload: { postId: number; data: ForumComment }) =>
  ({ type: POST_FORUM_COMMENT, payload }) as const;
export const replyComment = (payload: { postId: number; commentId: number }) =>
  ({ type: REPLY_COMMENT, payload }) as const;
export const deleteComment = (payload: {
  postId: number;
  commentId: number;
  totalReplies: number;
  isReply?: boolean;
}) => ({ type: DELETE_COMMENT, payload }) as const;
export const likeComment = (commentId: number) =>
  ({ type: LIKE_COMMENT, payload: { commentId } }) as const;
export const unlikeComment = (commentId: number) =>
  ({ type: UNLIKE_COMMENT, payload: { commentId } }) as const;
export const commentsPropChanged = <Prop extends keyof Comments>(
  prop: Prop,
  value: Comments[Prop],
) => ({ type: COMMENTS_PROP_CHANGED, payload: { prop, value } }) as const;
export const resetThreadDetail = () => ({ type: RESET_THREAD_DETAILS }) as const;

const initialState: Comments = {
  forumPostComments: [],
  nextCommentsPage: null,
  fetchingCommentsForPost: false,
  commentText: null,
  initCommentLoad: true,
};

export const commentsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      FETCH_FORUM_POST_COMMENTS,
      (state, { payload }: ReturnType<typeof storeForumPostComments>) => {
        const { data, pagination } = payload;
        state.forumPostComments = pagination
          ? [...state.forumPostComments, ...data.results]
          : data.results;
        state.nextCommentsPage = data.next;
        state.fetchingCommentsForPost = false;
        state.initCommentLoad = false;
      },
    )
    .addCase(POST_FORUM_COMMENT, (state, { payload }: ReturnType<typeof postForumComment>) => {
      state.forumPostComments.unshift(payload.data);
      state.commentText = null;
    })
    .addCase(
      COMMENTS_PROP_CHANGED,
      (state, { payload }: ReturnType<typeof commentsPropChanged>) => {
        Object.assign(state, { [payload.prop]: payload.value });
      },
    )
    .addCase(LIKE_COMMENT, (state, { payload }: ReturnType<typeof likeComment>) => {
      const comment = findComment(state, payload.commentId);
      if (comment)
        Object.assign(comment, { liked_by_user: true, num_likes: comment.num_likes + 1 });
    })
    .addCase(UNLIKE_COMMENT, (state, { payload }: ReturnType<typeof unlikeComment>) => {
      const comment = findComment(state, payload.commentId);
      if (comment) {
        Object.assign(comment, { liked_by_user: false, num_likes: comment.num_likes - 1 });
      }
    })
    .addCase(REPLY_COMMENT, (state, { payload }: ReturnType<typeof replyComment>) => {
      const comment = findComment(state, payload.commentId);
      if (comment) comment.num_replies += 1;
    })
    .addCase(DELETE_COMMENT, (state, { payload }: ReturnType<typeof deleteComment>) => {
      if (payload.isReply) return;
      state.forumPostComments = state.forumPostComments.filter(
        ({ id }) => id !== payload.commentId,
      );
    })
    .addCase(RESET_THREAD_DETAILS, () => initialState);
});

const findComment = ({ forumPostComments }: Comments, commentId: number) =>
  forumPostComments.find(({ id }) => id === commentId);

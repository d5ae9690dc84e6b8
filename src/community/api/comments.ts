import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { deleteRecord } from '@/services/api/deleteRecord';
import { fetchPage, findOnPage, newestPage } from '@/services/api/fetchPage';
import { insist } from '@/services/api/insist';
import { path } from '@/services/api/path';
import { type Picture, sendForm } from '@/services/api/sendForm';
import type { AppDispatch, RootState } from '@/store/store';
import { isWritten } from '../rules/editableText';
import { checkContentForUsername } from '../rules/forumTexts';
import {
  clearDeletedComment,
  commentLiked,
  commentsPropChanged,
  commentUnliked,
  type ForumComment,
  postForumComment,
  replyComment,
  storeForumPostComments,
} from '../state/comments';
import { fetchActivePostData } from './forum';
import { oneAtATime } from './oneAtATime';
import { writeOnce } from './writeOnce';

const fetchComments = newestPage<ForumComment>(({ comments }) => ({
  held: comments.forumPostComments,
  next: comments.nextCommentsPage,
}));

type CommentSearch = {
  /** The address of a next page. Without it the list begins anew. */
  next?: string | null;
  /** The comment that a notification is about: it comes first. */
  notificationCommentId?: number;
};

/** The comments of the post whose thread is open; see `resetThreadDetail`. */
export const getForumPostComments =
  (postId: number, { next, notificationCommentId }: CommentSearch = {}) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(commentsPropChanged('fetchingCommentsForPost', true));
    const address = next || path`/forum/${postId}/comments/`;
    const { result, isNewest } = await fetchComments(getState, address, {
      notification_comment_id: notificationCommentId,
    });
    if (!isNewest) return result;
    const [error, response] = result;
    dispatch(
      response
        ? storeForumPostComments({ postId, data: response.data, pagination: !!next })
        : commentsPropChanged('fetchingCommentsForPost', false),
    );
    // The post may have gone since the list was loaded; then it says so.
    if (error?.status === HTTP_STATUS_CODE_NOT_FOUND) await dispatch(fetchActivePostData(postId));
    return result;
  };

const repliesTo = (postId: number, commentId: number) =>
  path`/forum/${postId}/comments/?parent=${commentId}&page_size=3`;

/** The newest replies to a comment, oldest first; `next` leads to the three before them. */
export const fetchReplies = (postId: number, commentId: number, next?: string | null) =>
  fetchPage<ForumComment>(next || repliesTo(postId, commentId));

type NewComment = {
  text: string;
  picture?: Picture;
  /** For a reply. */
  answers?: {
    /** The comment or the reply that it answers. */
    commentId: number;
    /** The comment below which it will stand. */
    parentCommentId: number;
  };
};

/** Comments on a post, or replies to one there. Gives the new record; 404 tells that the comment has gone. */
export const commentOnForumPost =
  (postId: number, { text, picture, answers }: NewComment) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { offlineData, comments: thread } = getState();
    const { id } = offlineData.profileData;
    const comments = path`/forum/${postId}/comments/`;
    const address = answers ? comments + path`${answers.commentId}/reply/` : comments;
    const list = answers ? repliesTo(postId, answers.parentCommentId) : comments;
    const isIt = (comment: ForumComment) =>
      comment.user?.id === id && isWritten(comment.text, text) && !comment.image === !picture;
    const result = await writeOnce(
      `${address} ${text}`,
      () => sendComment(address, text, picture),
      (isNew) => findOnPage(list, (comment) => isNew(comment) && isIt(comment)),
      thread.forumPostComments,
    );
    const [, response] = result;
    if (response) {
      const { data } = response;
      dispatch(
        answers
          ? replyComment({ postId, commentId: answers.parentCommentId, data })
          : postForumComment({ postId, data }),
      );
    }
    return result;
  };

async function sendComment(
  address: string,
  text: string,
  image?: Picture,
): Promise<ApiResult<ForumComment>> {
  const parts = { text: checkContentForUsername(text), image };
  const [error, response] = await sendForm<ForumComment>(api, address, parts);
  if (error) return [error, null];
  const { data } = response;
  return data?.id ? [null, { ...response, data }] : [new Error('No comment'), null];
}

export const deleteComment =
  (deleted: Parameters<typeof clearDeletedComment>[0]) => async (dispatch: AppDispatch) => {
    const { postId, commentId } = deleted;
    const result = await deleteRecord(path`/forum/${postId}/comments/${commentId}/`);
    const [error] = result;
    if (!error) dispatch(clearDeletedComment(deleted));
    return result;
  };

type LikedComment = { postId: number; commentId: number };

// The likes of a reply are counted by the page, which holds the replies. A second press while one of these is on its
// way sends nothing, and has no result.

export const likeComment = (liked: LikedComment, isReply: boolean) => (dispatch: AppDispatch) =>
  oneAtATime(`like comment ${liked.commentId}`, async () => {
    const result = await insist(() => api.fetch(addressOf(liked, 'like'), { method: 'post' }));
    const [error] = result;
    if (!error && !isReply) dispatch(commentLiked(liked));
    return result;
  });

export const unlikeComment = (liked: LikedComment, isReply: boolean) => (dispatch: AppDispatch) =>
  oneAtATime(`like comment ${liked.commentId}`, async () => {
    const result = await insist(() => api.fetch(addressOf(liked, 'unlike'), { method: 'post' }));
    const [error] = result;
    if (!error && !isReply) dispatch(commentUnliked(liked));
    return result;
  });

const addressOf = ({ postId, commentId }: LikedComment, change: string) =>
  path`/forum/${postId}/comments/${commentId}/${change}/`;

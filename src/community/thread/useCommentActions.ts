import { useState } from 'react';
import { HTTP_STATUS_CODE_NOT_FOUND } from '@/constants/contentModel';
import { Errors, ThreadText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { deleteComment, likeComment, unlikeComment } from '../api/comments';
import type { ForumComment } from '../state/comments';
import { blockMember } from './blockMember';
import type { TrackPostEvent } from './usePostEvents';

/** A comment on a post, or a reply to one. */
export type ThreadComment = {
  comment: ForumComment;
  /** The comment below which a reply stands; for a comment itself its own id. */
  parentId: number;
};

export const isReply = ({ comment, parentId }: ThreadComment) => comment.id !== parentId;

type Thread = {
  postId: number;
  track: TrackPostEvent;
  navigation: Navigation;
  onReplyLiked: (parentId: number, replyId: number, isLiked: boolean) => void;
  onDeleted: (deleted: ThreadComment) => void;
};

/** What she can do with comments and replies. One sheet serves them all: it is about `chosen`. */
export function useCommentActions({ postId, track, navigation, onReplyLiked, onDeleted }: Thread) {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<ThreadComment>();
  /** The ids of those that are on their way out. */
  const [deleting, setDeleting] = useState<number[]>([]);

  return {
    toggleLike: async (one: ThreadComment) => {
      const { id, user, liked_by_user } = one.comment;
      const change = liked_by_user ? unlikeComment : likeComment;
      const result = await dispatch(change({ postId, commentId: id }, isReply(one)));
      if (!result) return;
      track(liked_by_user ? 'Unlike Comment' : 'Like Comment', {
        'Comment Id': id,
        'Comment Author': user?.username,
      });
      const [error] = result;
      if (error?.status === HTTP_STATUS_CODE_NOT_FOUND) {
        return alert('', liked_by_user ? ThreadText.UNLIKE_FAILED : ThreadText.LIKE_FAILED);
      }
      if (error) return alert(Errors.ERROR, Errors.GENERIC);
      if (isReply(one)) onReplyLiked(one.parentId, id, !liked_by_user);
    },

    openSheet: setChosen,
    sheet: {
      chosen,
      isDeleting: chosen !== undefined && deleting.includes(chosen.comment.id),
      close: () => setChosen(undefined),

      deleteComment: async (one: ThreadComment) => {
        const { id, num_replies } = one.comment;
        setDeleting((ids) => [...ids, id]);
        const [error] = await dispatch(
          deleteComment({
            postId,
            commentId: id,
            isReply: isReply(one),
            totalReplies: isReply(one) ? 0 : num_replies,
            parentCommentId: one.parentId,
          }),
        );
        setDeleting((ids) => ids.filter((other) => other !== id));
        if (error) return alert(Errors.ERROR, Errors.GENERIC);
        // She may have opened the sheet for another one.
        setChosen((latest) => (latest?.comment.id === id ? undefined : latest));
        onDeleted(one);
      },

      blockAuthor: ({ comment: { user } }: ThreadComment) =>
        user && blockMember(user, navigation, () => setChosen(undefined)),
    },
  };
}

import { useEffect, useEffectEvent, useRef } from 'react';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { uniqBy } from '@/helpers/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppDispatch, RootState } from '@/store/store';
import { getForumPostComments } from '../api/comments';
import { type ForumComment, resetThreadDetail } from '../state/comments';
import type { CommunityThreadParams } from './CommunityThreadDetail';

const none: ForumComment[] = [];

/**
 * The comments on a post. The store holds those of the thread on top, so one that comes back there asks for its own
 * again. `named` is the comment that a notification is about: it comes first. A notification can lead to the thread that
 * is open, with an `item` of its own: `onLedBack` comes once the comments are there.
 */
export function useThreadComments(
  postId: number,
  item: CommunityThreadParams['item'],
  named: number | undefined,
  onLedBack: () => void,
) {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ comments }) => comments.postId === postId);
  const comments = useAppSelector((state) => (isOpen ? state.comments.forumPostComments : none));
  const next = useAppSelector((state) => state.comments.nextCommentsPage);
  const isFetching = useAppSelector((state) => state.comments.fetchingCommentsForPost);
  const hasNone = useAppSelector((state) => state.comments.initCommentLoad);

  const load = (page: string | null = null) =>
    dispatch(
      getForumPostComments(postId, page ? { next: page } : { notificationCommentId: named }),
    );

  const isOnTop = useScreenFocus();
  const lastItem = useRef(item);
  const begin = useEffectEvent(async () => {
    const isLedBack = lastItem.current !== item;
    if (isOpen && !isLedBack) return;
    lastItem.current = item;
    if (!isOpen) dispatch(resetThreadDetail(postId));
    await load();
    if (isLedBack) onLedBack();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another notification can lead to the open thread.
  useEffect(() => {
    if (isOnTop) begin();
  }, [isOnTop, isOpen, item]);
  useEachVisit(() => {
    const haveFailed = hasNone && !isFetching;
    if (isOpen && haveFailed) load();
  });
  useEffect(() => () => dispatch(leaveThread(postId)), [dispatch, postId]);

  return {
    comments: uniqBy(comments, ({ id }) => id),
    isLoading: !isOpen || isFetching,
    /** There are more, or the first ones did not come. */
    hasMore: hasNone || next !== null,
    loadMore: () => load(next),
    onEndReached: () => {
      if (isOpen && next && !isFetching) load(next);
    },
  };
}

/** Another thread may lie below, and have its own comments in the store by now. */
const leaveThread = (postId: number) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (getState().comments.postId === postId) dispatch(resetThreadDetail());
};

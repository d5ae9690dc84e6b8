/*
 * Gathers what can be done with a post into one object, which the page shares between its bar, the
 * post and the sheet. Liking, pinning, reporting and deleting are dispatched; where one fails, an
 * alert comes in place of the tracked event. `pinned_by_user` and `liked_by_user` are read when
 * the hook runs, so after a request they still tell how things stood before it.
 */
import { useState } from 'react';
import { ButtonText, Errors, ThreadText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import {
  deletePostOnRemote,
  likePost,
  pinForumPost,
  reportPost,
  unlikePost,
  unpinForumPost,
} from '../api/forum';
import type { ForumPost } from '../state/ForumPost';
import { blockMember } from './blockMember';
import { confirmAction } from './confirmAction';
import type { TrackPostEvent } from './usePostEvents';

export type PostActions = ReturnType<typeof usePostActions>;

/** What she can do with the post of a thread, and the sheet that offers it. */
export function usePostActions(
  post: ForumPost,
  track: TrackPostEvent,
  navigation: Navigation,
  setDeleting: (isDeleting: boolean) => void,
) {
  const dispatch = useAppDispatch();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [isPinning, setPinning] = useState(false);
  const { id, author, pinned_by_user, liked_by_user } = post;

  return {
    isSheetOpen,
    setSheetOpen,
    isPinning,

    toggleFavourite: async () => {
      setPinning(true);
      const result = await dispatch(pinned_by_user ? unpinForumPost(id) : pinForumPost(id));
      setPinning(false);
      // There may be no result at all. Then nothing is logged and the sheet stays open; taking it
      // apart below would throw.
      if (!result) return;
      // This comes before the look at the error, so the chosen option is logged even if the change
      // fails.
      logOption(pinned_by_user ? ButtonText.REMOVE_FROM_FAVOURITES : ButtonText.ADD_TO_FAVOURITES);
      setSheetOpen(false);
      const [error] = result;
      if (error) return alert(Errors.ERROR, Errors.GENERIC);
      track(pinned_by_user ? 'Forum Post UnPinned' : 'Forum Post Pinned');
    },

    toggleLike: async () => {
      const result = await dispatch(liked_by_user ? unlikePost(id) : likePost(id));
      if (!result) return;
      const [error] = result;
      if (error) return alert(Errors.ERROR, Errors.GENERIC);
      track(liked_by_user ? 'Forum Post Disliked' : 'Forum Post Liked');
    },

    report: () =>
      confirmAction(ThreadText.CONFIRM_REPORT, async () => {
        // The sheet closes only once she has confirmed: after a cancel it is still there.
        setSheetOpen(false);
        const [error] = await dispatch(reportPost(id));
        if (error) {
          // `data` can have any shape. A `detail` that is a string is shown as it is; a list, an
          // object or nothing at all leads to the general message.
          const reason = (error.data as { detail?: unknown } | null | undefined)?.detail;
          return typeof reason === 'string'
            ? alert('', reason)
            : alert(Errors.ERROR, Errors.GENERIC);
        }
        logOption(ButtonText.REPORT_FORUM_POST);
        track('Forum Post Reported');
      }),

    block: () => author && blockMember(author, navigation, () => setSheetOpen(false)),

    edit: () => {
      setSheetOpen(false);
      logOption(ButtonText.EDIT_FORUM_POST);
      navigation.navigate('CommunityCreateThread', { editPost: true, post });
    },

    deletePost: async () => {
      setSheetOpen(false);
      // Set before the request, so that the spinner shows while it runs. A failure brings the list
      // back. After a success it stays set, and the deleted post does not show again before the
      // page is popped.
      setDeleting(true);
      logOption(ButtonText.DELETE_FORUM_POST);
      const [error] = await dispatch(deletePostOnRemote(id));
      if (error) {
        setDeleting(false);
        return alert(Errors.ERROR, Errors.GENERIC);
      }
      track('Forum Post Deleted');
      navigation.pop();
    },
  };
}

const logOption = (option: string) =>
  TrackingServices.Mparticle.logPopupOptionSelected({
    popup_name: 'Forum Thread Detail',
    popup_option: option,
  });

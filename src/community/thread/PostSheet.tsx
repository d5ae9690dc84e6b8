/*
 * Shows the sheet of actions for a post while `actions.isSheetOpen` is true. Everyone can add it
 * to the favourites or remove it; the rest depends on whether the author is the member herself.
 * The sheet only chooses and labels the buttons: the work and the open state belong to the
 * `actions` object that is passed in.
 */
import { StyleSheet, View } from 'react-native';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { ButtonText, ThreadText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { SPACING } from '@/design/theme';
import { isAndroid } from '@/platform/os';
import { useProfileData } from '@/services/profile/useProfileData';
import type { ForumPost } from '../state/ForumPost';
import type { PostActions } from './usePostActions';

/** What she can do with a post, her own or another's. */
export function PostSheet({ post, actions }: { post: ForumPost; actions: PostActions }) {
  // Called before the early return, so that the hooks run alike whether the sheet is open or not.
  const { id: ownId } = useProfileData();
  const { isPinning } = actions;
  if (!actions.isSheetOpen) return null;

  const isOwn = post.author?.id === ownId;
  // Needs an author: without one there is nobody to block, and reporting isn't offered either.
  const isOthers = post.author && !isOwn;
  // Shared by the buttons, so while pinning is under way none of them can be pressed, and a second
  // toggle or a deletion can't start in between.
  const look = { size: BUTTON_SIZE.Large, disabled: isPinning } as const;
  // One handler serves both favourite labels; `pinned_by_user` only picks the words. Blocking is
  // offered on Android alone, as for comments.
  return (
    <BottomPopupModal title={ThreadText.ACTIONS} onClosePressed={() => actions.setSheetOpen(false)}>
      <View style={styles.buttons}>
        <Button
          {...look}
          label={
            post.pinned_by_user ? ButtonText.REMOVE_FROM_FAVOURITES : ButtonText.ADD_TO_FAVOURITES
          }
          onPress={actions.toggleFavourite}
        />
        {isOwn && (
          <>
            <Button
              {...look}
              label={ButtonText.EDIT_FORUM_POST}
              type={BUTTON_TYPE.Tertiary}
              onPress={actions.edit}
            />
            <Button
              {...look}
              label={ButtonText.DELETE_FORUM_POST}
              type={BUTTON_TYPE.Secondary}
              onPress={actions.deletePost}
            />
          </>
        )}
        {isOthers && (
          <>
            <Button
              {...look}
              label={ButtonText.REPORT_FORUM_POST}
              type={BUTTON_TYPE.Tertiary}
              onPress={actions.report}
            />
            {isAndroid && (
              <Button
                {...look}
                label={ThreadText.BLOCK_USER}
                type={BUTTON_TYPE.Tertiary}
                onPress={actions.block}
              />
            )}
          </>
        )}
      </View>
    </BottomPopupModal>
  );
}

const styles = StyleSheet.create({ buttons: { gap: SPACING.Xxs } });

/*
 * Shows a bottom sheet for the comment picked through `useCommentActions`, whose `sheet` value is
 * exactly its props, so a change in the hook's return type shows up here. The sheet is there as
 * long as `chosen` is set. Her own comment can be deleted; for another's, the author can be
 * blocked.
 */
import { StyleSheet, View } from 'react-native';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { ButtonText, ThreadText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { SPACING } from '@/design/theme';
import { useProfileData } from '@/services/profile/useProfileData';
import { isReply, type useCommentActions } from './useCommentActions';

/** What she can do with a comment beyond liking and replying. */
export function CommentSheet({
  chosen,
  isDeleting,
  close,
  deleteComment,
  blockAuthor,
}: ReturnType<typeof useCommentActions>['sheet']) {
  // Stays above the early return, because React needs the same hooks in the same order on each
  // render.
  const { id: ownId } = useProfileData();
  if (!chosen) return null;

  // Without a close button, Cancel is the visible way out. The actions get `chosen` whole, with
  // the parent id beside the comment.
  return (
    <BottomPopupModal hideCloseButton onClosePressed={close}>
      <View style={styles.buttons}>
        {chosen.comment.user?.id === ownId ? (
          <Button
            label={isReply(chosen) ? ThreadText.DELETE_REPLY : ThreadText.DELETE_COMMENT}
            type={BUTTON_TYPE.Secondary}
            size={BUTTON_SIZE.Large}
            busy={isDeleting}
            onPress={() => deleteComment(chosen)}
          />
        ) : (
          <Button
            label={ThreadText.BLOCK_USER}
            type={BUTTON_TYPE.Tertiary}
            size={BUTTON_SIZE.Large}
            onPress={() => blockAuthor(chosen)}
          />
        )}
        <Button
          label={ButtonText.CANCEL}
          type={BUTTON_TYPE.Tertiary}
          size={BUTTON_SIZE.Large}
          onPress={close}
        />
      </View>
    </BottomPopupModal>
  );
}

const styles = StyleSheet.create({ buttons: { gap: SPACING.S } });

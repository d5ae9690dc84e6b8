/*
 * Draws one notification as a row to press, with the member's picture and name, the title and the
 * date. It is memoised, so a notification that has been read must come as a new object for its
 * colour to change.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { RowFrame } from '@/components/rows/RowFrame';
import { AppText, FONT_SIZE, H4 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { MemberPicture } from '../rows/MemberPicture';
import { formatForumPostDate } from '../rules/forumTexts';
import type { ForumNotification } from '../state/notifications';

type ListNotificationItemProps = {
  item: ForumNotification;
  onNotificationItemPress: (item: ForumNotification) => void;
};

/** Who did what in the forum. What she has read is grey. */
export const ListNotificationItem = memo(function ListNotificationItem({
  item,
  onNotificationItemPress,
}: ListNotificationItemProps) {
  // The member can be missing. The optional access below then leaves out name and picture address,
  // while title and date still show.
  const { originating_user: member, title, read, created_at } = item;
  return (
    <RowFrame
      onPress={() => onNotificationItemPress(item)}
      left={<MemberPicture url={member?.profile_image} />}
      style={styles.row}
    >
      <H4>
        {member?.username}{' '}
        <AppText text={title} color={read ? GraysColour.OriginalGray : PrimaryColour.Midnight} />
      </H4>
      <AppText
        text={formatForumPostDate(created_at)}
        color={GraysColour.OriginalGray}
        fontSize={FONT_SIZE.Xs}
      />
    </RowFrame>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xs },
});

import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowFrame, type RowFrameProps } from '@/components/rows/RowFrame';
import { AppText, FONT_SIZE, H4, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { formatForumPostDate, getTagNameById } from '../rules/forumTexts';
import { CommentIconWithCount, LikeWithCount } from './counters';
import { MemberPicture } from './MemberPicture';
import { PosterDetails, type PosterDetailsProps } from './PosterDetails';

type Thread = {
  title?: string;
  tag?: string | number | null;
  author?: (PosterDetailsProps['author'] & { profile_image?: string | null }) | null;
  created_at: string;
  num_likes?: number;
  num_comments?: number;
  liked_by_user?: boolean;
  deleted?: boolean;
};

type ListItemThreadProps<Item extends Thread> = Pick<
  RowFrameProps,
  'testID' | 'onPress' | 'disabled' | 'style'
> & {
  item: Item;
  forumTags?: readonly { id: string | number; name: string }[];
  onForumThreadPressed?: (item: Item) => void;
};

/** A post of the forum. */
export const ListItemThread = memo(function ListItemThread<Item extends Thread>({
  item,
  forumTags = [],
  onForumThreadPressed,
  style,
  ...props
}: ListItemThreadProps<Item>) {
  if (item.deleted) return null;
  const { author } = item;
  const tag = item.tag ? getTagNameById(item.tag, forumTags) : null;

  return (
    <RowFrame
      onPress={() => onForumThreadPressed?.(item)}
      {...props}
      style={[styles.row, style]}
      left={<MemberPicture url={author?.profile_image} />}
    >
      {!!tag && (
        <AppText
          text={tag}
          uppercase
          color={PrimaryColour.ActiveBlue}
          fontSize={FONT_SIZE.Xs}
          weight={WEIGHT.SemiBold}
        />
      )}
      <H4 text={item.title} />
      <PosterDetails author={author} />
      <View style={styles.foot}>
        <AppText
          text={formatForumPostDate(item.created_at)}
          color={GraysColour.OriginalGray}
          fontSize={FONT_SIZE.Xs}
          style={styles.date}
        />
        <CommentIconWithCount totalComments={item.num_comments} />
        <LikeWithCount liked={item.liked_by_user} totalLikes={item.num_likes} />
      </View>
    </RowFrame>
  );
}) as <Item extends Thread>(props: ListItemThreadProps<Item>) => ReactNode;

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xs },
  foot: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxs, marginTop: SPACING.Xxxxs },
  date: { flex: 1 },
});

/*
 * Lays out one comment or reply: picture, author, HTML text, image, and a foot with date, likes
 * and actions. It decides which actions are offered and leaves carrying them out to the handlers.
 * Comments and replies share it; what sets them apart is `parentId`, the toggle for replies and
 * the indent in `style`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ThreadText } from '@/constants/texts';
import { HTMLContent } from '@/design/legacy/html/HTMLContent';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { isAndroid } from '@/platform/os';
import { useProfileData } from '@/services/profile/useProfileData';
import { MemberPicture } from '../rows/MemberPicture';
import { PosterDetails } from '../rows/PosterDetails';
import { formatForumPostDate } from '../rules/forumTexts';
import type { ForumComment } from '../state/comments';
import { InflatableImage } from './InflatableImage';
import { LikeButton } from './LikeButton';
import { MoreButton } from './MoreButton';
import type { ThreadComment } from './useCommentActions';

export type CommentHandlers = {
  onLike: (one: ThreadComment) => void;
  /**
   * `parentId` is the id of the top-level comment. Answering reply 12 below comment 9 gives 9, and
   * answering comment 9 itself gives 9 too, so threads stay one level deep.
   */
  onReply: (comment: ForumComment, parentId: number) => void;
  onMore: (one: ThreadComment) => void;
};

type CommentItemProps = ThreadComment &
  CommentHandlers & {
    /** Opens or hides what is below it. */
    onToggleReplies?: () => void;
    /**
     * Only picks the label of the toggle, so it matters only together with `onToggleReplies`.
     */
    areRepliesOpen?: boolean;
    style?: StyleProp<ViewStyle>;
  };

/** A comment, or a reply to one. */
export function CommentItem({
  comment,
  parentId,
  onLike,
  onReply,
  onMore,
  onToggleReplies,
  areRepliesOpen,
  style,
}: CommentItemProps) {
  const { id: ownId } = useProfileData();
  const { user, text, image, created_at, liked_by_user, num_likes } = comment;
  // The pair that liking and the More sheet need, since the comment alone doesn't tell where it
  // belongs.
  const one = { comment, parentId };

  // A comment without a user offers neither Reply nor More. More shows for her own comments
  // everywhere, for others' only on Android; `CommentSheet` offers deleting for the first and
  // blocking for the second, so change the two together. `!!image` keeps an empty string from
  // being rendered in a View, where React Native takes no bare text.
  return (
    <View style={[styles.row, style]}>
      <MemberPicture url={user?.profile_image} />
      <View style={styles.texts}>
        <PosterDetails author={user} fontSize={FONT_SIZE.S} weight={WEIGHT.SemiBold} />
        <HTMLContent content={text} baseFontStyle={Styles.forumPostFontSize} />
        {!!image && <InflatableImage image={image} style={Styles.forumPostImage} />}
        <View style={styles.foot}>
          <AppText
            text={formatForumPostDate(created_at)}
            color={GraysColour.OriginalGray}
            fontSize={FONT_SIZE.Xs}
            style={styles.date}
          />
          <LikeButton liked={liked_by_user} totalLikes={num_likes} onPress={() => onLike(one)} />
          {user && (user.id === ownId || isAndroid) && <MoreButton onPress={() => onMore(one)} />}
        </View>
        <View style={styles.foot}>
          {onToggleReplies && (
            <TextButton
              text={areRepliesOpen ? ThreadText.HIDE_REPLIES : ThreadText.SHOW_REPLIES}
              onPress={onToggleReplies}
            />
          )}
          {user && (
            <TextButton text={ThreadText.REPLY} onPress={() => onReply(comment, parentId)} />
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * A text that can be pressed; the role tells screen readers that it is a button.
 */
export const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <AppText
    role="button"
    text={text}
    fontSize={FONT_SIZE.S}
    weight={WEIGHT.Bold}
    color={PrimaryColour.ActiveBlue}
    onPress={onPress}
  />
);

/**
 * `texts` takes the width left beside the picture, and `date` pushes the like and More buttons to
 * the far end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.Xxs },
  texts: { flex: 1, gap: SPACING.Xxxs },
  foot: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  date: { flex: 1 },
});

/*
 * Draws the post from its tag and title down to a foot with date, counts and buttons. It keeps no
 * state of its own: the names of the tags come from the store, and taps go out through `onLike`
 * and `onMore`. A like therefore shows only once a changed `post` comes in.
 */
import { StyleSheet, View } from 'react-native';
import { HTMLContent } from '@/design/legacy/html/HTMLContent';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, H2, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { useAppSelector } from '@/store/hooks';
import { CommentIconWithCount } from '../rows/counters';
import { PosterDetails } from '../rows/PosterDetails';
import { formatForumPostDate, getTagNameById } from '../rules/forumTexts';
import type { ForumPost } from '../state/ForumPost';
import { InflatableImage } from './InflatableImage';
import { LikeButton } from './LikeButton';
import { MoreButton } from './MoreButton';

type ThreadPostProps = { post: ForumPost; onLike: () => void; onMore: () => void };

/** The post that a thread is about. */
export function ThreadPost({ post, onLike, onMore }: ThreadPostProps) {
  const forumTags = useAppSelector(({ community }) => community.forumTags);
  // Without a name the label is left out. The `!!` below matters for an empty string, which React
  // Native does not accept as bare text inside a `View`.
  const tag = getTagNameById(post.tag, forumTags);
  // Only the first attachment is shown. An empty list gives undefined, and the picture is left
  // out; the list itself must be there, since taking apart null or undefined throws.
  const [attachment] = post.attachments;

  return (
    <View style={styles.post}>
      {!!tag && (
        <AppText
          text={tag}
          uppercase
          color={PrimaryColour.ActiveBlue}
          fontSize={FONT_SIZE.S}
          weight={WEIGHT.SemiBold}
          letterSpacing={LETTER_SPACING.Medium}
        />
      )}
      <H2 text={post.title} />
      <HTMLContent content={post.content} baseFontStyle={styles.text} />
      {attachment && (
        <View style={styles.picture}>
          <InflatableImage image={attachment.file} style={Styles.forumPostImage} />
        </View>
      )}
      <PosterDetails author={post.author} fontSize={FONT_SIZE.S} />
      <View style={styles.foot}>
        <AppText
          text={formatForumPostDate(post.created_at)}
          color={GraysColour.OriginalGray}
          fontSize={FONT_SIZE.S}
          style={styles.date}
        />
        <CommentIconWithCount totalComments={post.num_comments} />
        <LikeButton liked={post.liked_by_user} totalLikes={post.num_likes} onPress={onLike} />
        <MoreButton onPress={onMore} />
      </View>
    </View>
  );
}

/**
 * `date` takes the free width of the foot, which pushes the counter and the buttons to the far
 * edge.
 */
const styles = StyleSheet.create({
  post: {
    gap: SPACING.Xxs,
    padding: SPACING.S,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  text: { fontSize: 16 },
  picture: { alignItems: 'center' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  date: { flex: 1 },
});

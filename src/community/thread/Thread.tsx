/*
 * Draws a thread as one list, with the post as its header and the comments as its rows. The hooks
 * meet here: a reply that was sent goes from the composer into the held replies, a like of a reply
 * goes there from the comment actions, and a deletion reaches both the replies and the composer.
 * The sheets lie over the list. While the post is being deleted, a spinner takes the place of the
 * list, and the bar for writing goes.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useEndReachedOnce } from '@/components/lists/useEndReachedOnce';
import { ThreadText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { SPACING } from '@/design/theme';
import { COMMENT_NOTIFICATION } from '@/services/profile/notificationSettings';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import type { ForumPost } from '../state/ForumPost';
import { AddCommentInput } from './AddCommentInput';
import { Comment } from './Comment';
import { TextButton } from './CommentItem';
import { CommentSheet } from './CommentSheet';
import type { CommunityThreadParams } from './CommunityThreadDetail';
import { PostSheet } from './PostSheet';
import { ThreadBar } from './ThreadBar';
import { ThreadPost } from './ThreadPost';
import { isReply, useCommentActions } from './useCommentActions';
import { useCommentComposer } from './useCommentComposer';
import { usePostActions } from './usePostActions';
import { usePostEvents } from './usePostEvents';
import { useReplies } from './useReplies';
import { useThreadComments } from './useThreadComments';

type ThreadProps = ScreenProps<'CommunityThreadDetail'> & {
  post: ForumPost;
  isDeleting: boolean;
  setDeleting: (isDeleting: boolean) => void;
};

export function Thread({ navigation, route, post, isDeleting, setDeleting }: ThreadProps) {
  const track = usePostEvents(route.params.item.id, post);
  const actions = usePostActions(post, track, navigation, setDeleting);
  const list = useRef<FlatList>(null);
  // The header's height is also the offset at which the first comment begins. A ref is enough, as
  // only scrolling reads it: a new height draws nothing again. Before the first layout it is 0,
  // which leads to the top.
  const postHeight = useRef(0);
  // What is new comes first, which may be far above her.
  const showFirstComment = () => list.current?.scrollToOffset({ offset: postHeight.current });
  // With a named comment, being led back to this thread scrolls to the first comment. Without one
  // it scrolls to the post.
  const named = namedComment(route.params);
  const { comments, isLoading, hasMore, loadMore, onEndReached } = useThreadComments(
    post.id,
    route.params.item,
    named,
    () => (named ? showFirstComment() : list.current?.scrollToOffset({ offset: 0 })),
  );
  const { replies, load, hide, add, like, remove } = useReplies(post.id);
  // The composer calls `add` after a reply, which then shows below its parent at once, and
  // `showFirstComment` after a comment on the post itself.
  const { bar, replyTo, forget } = useCommentComposer(post.id, track, add, showFirstComment);
  const { toggleLike, openSheet, sheet } = useCommentActions({
    postId: post.id,
    track,
    navigation,
    onReplyLiked: like,
    onDeleted: (deleted) => {
      // Replies are held by the id of their parent: reply 9 below comment 4 is taken out of the
      // list at 4. For a comment itself both ids are the same, and there is no such list to
      // change.
      if (isReply(deleted)) remove(deleted.parentId, deleted.comment.id);
      // Needed for both kinds. If she was answering the deleted one, or a reply below it, what she
      // sends next goes out as a plain comment.
      forget(deleted.comment.id);
    },
  });
  const ends = useEndReachedOnce(onEndReached, comments);

  return (
    <Screen
      navigation={navigation}
      bar={
        <ThreadBar
          navigation={navigation}
          isNotified={route.params.routeOrigin === 'notification'}
          isFavourite={post.pinned_by_user}
          onToggleFavourite={actions.toggleFavourite}
        />
      }
      foot={!isDeleting && <AddCommentInput {...bar} />}
      over={
        <>
          <PostSheet post={post} actions={actions} />
          <CommentSheet {...sheet} />
        </>
      }
    >
      {isDeleting ? (
        <LoadingSpinner />
      ) : (
        <FlatList
          {...ends}
          ref={list}
          data={comments}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <Comment
              comment={item}
              replies={replies[item.id]}
              onLike={toggleLike}
              onReply={replyTo}
              onMore={openSheet}
              onLoadReplies={load}
              onHideReplies={hide}
            />
          )}
          initialNumToRender={10}
          ListHeaderComponent={
            <View
              onLayout={({ nativeEvent }) => {
                postHeight.current = nativeEvent.layout.height;
              }}
            >
              <ThreadPost
                post={post}
                onLike={actions.toggleLike}
                onMore={() => actions.setSheetOpen(true)}
              />
            </View>
          }
          ListFooterComponent={
            isLoading ? (
              <LoadingSpinner />
            ) : hasMore ? (
              <View style={styles.more}>
                <TextButton text={ThreadText.LOAD_MORE} onPress={loadMore} />
              </View>
            ) : null
          }
          keyboardShouldPersistTaps="handled"
        />
      )}
    </Screen>
  );
}

/** The comment that a notification is about comes first. */
function namedComment({ item, routeOrigin }: CommunityThreadParams) {
  const { forum_comment, notification_type } = item;
  const isNamed =
    routeOrigin === 'notification' &&
    notification_type !== undefined &&
    COMMENT_NOTIFICATION.includes(notification_type);
  // An id that is missing, zero or no number ends as undefined: '57' gives 57, while a missing one
  // gives 0 and 'abc' gives NaN, which `||` both drops.
  return isNamed ? Number(forum_comment ?? 0) || undefined : undefined;
}

const styles = StyleSheet.create({ more: { alignItems: 'center', padding: SPACING.S } });

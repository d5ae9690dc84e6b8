/*
 * Shows a comment with the replies that the page holds for it. It keeps no state: opening, hiding
 * and loading more go up with the comment's id, and the outcome comes back in `replies`. The other
 * handlers pass straight to each item. `memo` compares props shallowly, so it saves work only
 * while the parent hands down the same functions and objects.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThreadText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { SPACING } from '@/design/theme';
import type { ForumComment } from '../state/comments';
import { type CommentHandlers, CommentItem, TextButton } from './CommentItem';
import type { Replies } from './useReplies';

type CommentProps = CommentHandlers & {
  comment: ForumComment;
  /** What the page holds of them. */
  replies?: Replies;
  /** Asks for the newest, or for those at an address. */
  onLoadReplies: (commentId: number, next?: string | null) => void;
  onHideReplies: (commentId: number) => void;
};

/** A comment on a post, with the replies that she has opened. */
export const Comment = memo(function Comment({
  comment,
  replies,
  onLoadReplies,
  onHideReplies,
  ...handlers
}: CommentProps) {
  const { id, num_replies } = comment;
  // Before anything was loaded `replies` is undefined; the defaults make that a closed, empty
  // list.
  const { results = [], earlier = 0, next, isOpen = false, loading } = replies ?? {};
  // Either is enough: a reply already held keeps the toggle there even while `num_replies` is 0.
  const hasReplies = num_replies > 0 || results.length > 0;

  return (
    <View style={styles.thread}>
      <CommentItem
        {...handlers}
        comment={comment}
        parentId={id}
        areRepliesOpen={isOpen}
        onToggleReplies={
          hasReplies ? () => (isOpen ? onHideReplies(id) : onLoadReplies(id)) : undefined
        }
      />
      {loading && <LoadingSpinner />}
      {isOpen && next && !loading && (
        <View style={styles.reply}>
          <TextButton
            text={ThreadText.moreReplies(earlier)}
            onPress={() => onLoadReplies(id, next)}
          />
        </View>
      )}
      {results.map((reply) => (
        <CommentItem
          key={reply.id}
          {...handlers}
          comment={reply}
          parentId={id}
          style={styles.reply}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  thread: { gap: SPACING.Xs, paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xs },
  reply: { marginLeft: 46 + SPACING.Xxs },
});

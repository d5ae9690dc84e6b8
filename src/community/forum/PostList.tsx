/*
 * Draws posts in a list that scrolls beneath a header laid over it, with panels for an empty list
 * and a spinner for the next page. A list takes one scroll handler, so the one that watches for
 * the end is passed through the hook that hides the header.
 */
import type { ReactNode, Ref } from 'react';
import { Animated, FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { useEndReachedOnce } from '@/components/lists/useEndReachedOnce';
import { useHidingHeader } from '@/components/lists/useHidingHeader';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { uniqBy } from '@/helpers/lists';
import { Line } from '../rows/Line';
import { ListItemThread } from '../rows/ListItemThread';
import type { ForumPost, ForumTag } from '../state/ForumPost';

type PostListProps = {
  list: Ref<FlatList>;
  posts: ForumPost[];
  forumTags: ForumTag[];
  /**
   * Goes to each row as it is, so it should stay the same function between renders. A new one
   * would change the props of every row.
   */
  onOpen: (post: ForumPost) => void;
  /** Stands over the top of the list, and leaves while she reads on. */
  header: ReactNode;
  /** Shows while there are no posts. */
  empty: ReactNode;
  onEndReached: () => void;
  isLoadingMore: boolean;
  refreshing?: boolean;
  /**
   * Without it the list cannot be pulled to refresh, nor can it while no post is shown.
   */
  onRefresh?: () => void;
};

export function PostList({
  list,
  posts,
  forumTags,
  onOpen,
  header,
  empty,
  onEndReached,
  isLoadingMore,
  refreshing = false,
  onRefresh,
}: PostListProps) {
  // The id is also the key of a row and must not repeat: ids 5, 6, 5 leave one row for 5 and one
  // for 6.
  const shown = uniqBy(
    posts.filter(({ deleted, noPage }) => !deleted && !noPage),
    ({ id }) => id,
  );
  const ends = useEndReachedOnce(onEndReached, posts);
  const hiding = useHidingHeader(ends.onScroll);

  return (
    <View style={styles.tab}>
      <Animated.View {...hiding.header}>{header}</Animated.View>
      <FlatList
        {...ends}
        {...hiding.scrolling}
        ref={list}
        data={shown}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ListItemThread item={item} forumTags={forumTags} onForumThreadPressed={onOpen} />
        )}
        initialNumToRender={10}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={<View style={styles.whole}>{empty}</View>}
        ListFooterComponent={isLoadingMore ? <LoadingSpinner /> : null}
        refreshControl={
          onRefresh && shown.length > 0 ? (
            <RefreshControl
              refreshing={refreshing}
              onRefresh={onRefresh}
              progressViewOffset={hiding.height}
            />
          ) : undefined
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[hiding.scrolling.contentContainerStyle, styles.whole]}
      />
    </View>
  );
}

/**
 * The growing content lets the empty panel fill the height, and the hidden overflow cuts off the
 * header once it moves out of the tab.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, overflow: 'hidden' },
  whole: { flexGrow: 1 },
});

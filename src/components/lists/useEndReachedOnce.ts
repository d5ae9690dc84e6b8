import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * For a long list: `<FlatList data={posts} {...useEndReachedOnce(loadMore, posts)} />`. Its end counts once, and
 * again when she scrolls on or the items are others. So a page that fails is not asked for without end.
 */
export function useEndReachedOnce(onEndReached: () => void, items: unknown) {
  const told = useRef<unknown>(undefined);
  const offset = useRef(0);

  return {
    /** In lengths of what is seen. */
    onEndReachedThreshold: 0.1,
    onEndReached: () => {
      if (told.current === items) return;
      told.current = items;
      onEndReached();
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      // A foot that disappears moves the list back by itself; only she moves it on.
      if (y > offset.current) told.current = undefined;
      offset.current = y;
    },
  };
}

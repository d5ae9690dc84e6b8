import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** In lengths of what is seen. */
const THRESHOLD = 0.1;

/**
 * For a long list: `<FlatList data={posts} {...useEndReachedOnce(loadMore, posts)} />`. Its end counts once, and
 * again when she scrolls on or the items are others. So a page that fails is not asked for without end.
 */
export function useEndReachedOnce(onEndReached: () => void, items: unknown) {
  const told = useRef<unknown>(undefined);
  const offset = useRef(0);
  const height = useRef(0);
  const isGoingOn = useRef(false);

  const reachEnd = () => {
    if (told.current === items) return;
    told.current = items;
    onEndReached();
  };

  return {
    onEndReachedThreshold: THRESHOLD,
    onEndReached: reachEnd,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const { y } = contentOffset;
      const hasTurned = !isGoingOn.current;
      // A foot that goes moves the list back by itself, and a browser moves it on again when the foot comes.
      isGoingOn.current = y > offset.current && contentSize.height === height.current;
      offset.current = y;
      height.current = contentSize.height;
      if (!isGoingOn.current) return;
      told.current = undefined;
      // The list tells of an end again only when she has left it, and a short one has no room for that.
      const left = contentSize.height - layoutMeasurement.height - y;
      if (hasTurned && left <= THRESHOLD * layoutMeasurement.height) reachEnd();
    },
  };
}

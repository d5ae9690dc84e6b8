import { useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
} from 'react-native';
import { OVERVIEW_SCROLL_MAX_THRESHOLD } from '@/constants/appConstants';
import { Styles } from '@/design/styles';

export type FoldingHeader = ReturnType<typeof useFoldingHeader>;

/** A picture over a scrolling page, and the bar that comes in its place as it leaves. */
export function useFoldingHeader(height = Styles.workoutOverviewHeaderHeight.height) {
  const [scrollY] = useState(() => new Animated.Value(0));
  const [isFolded, setFolded] = useState(false);
  const edge = OVERVIEW_SCROLL_MAX_THRESHOLD * height;

  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
    useNativeDriver: Platform.OS !== 'web',
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      if (y !== edge) setFolded(y > edge);
    },
  });

  return {
    height,
    scrollY,
    /** The bar is coming: what stands on it has to be dark. */
    isFolded,
    barOpacity: scrollY.interpolate({
      inputRange: [edge, height],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    }),
    /** For the animated list or scroll view. */
    scrolling: { onScroll, scrollEventThrottle: 6, showsVerticalScrollIndicator: false },
  };
}

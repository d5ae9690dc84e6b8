import { useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
} from 'react-native';
import { OVERVIEW_SCROLL_MAX_THRESHOLD } from '@/constants/appConstants';
import { Styles } from '@/design/styles';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
export type FoldingHeader = ReturnType<typeof useFoldingHeader>;

/** A picture over a scrolling page, and the bar that comes in its place as it leaves. */
export function useFoldingHeader(height = Styles.workoutOverviewHeaderHeight.height) {
  const [scrollY] = useState(() => new Animated.Value(0));
  const [isFolded, setFolded] = useState(false);
  const edge = OVERVIEW_SCROLL_MAX_THRESHOLD * height;

  /** For the animated list or scroll view, which may have a listener of its own. */
  const scrollWith = (onScroll?: ((event: ScrollEvent) => void) | null) => ({
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: Platform.OS !== 'web',
      listener: (event: ScrollEvent) => {
        const { y } = event.nativeEvent.contentOffset;
        if (y !== edge) setFolded(y > edge);
        onScroll?.(event);
      },
    }),
    scrollEventThrottle: 6,
    showsVerticalScrollIndicator: false,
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
    scrollWith,
    scrolling: scrollWith(),
  };
}

import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
} from 'react-native';
import { DeviceHeight } from '@/constants/appConstants';
import { isHeaderShown } from './isHeaderShown';

type Scrolled = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * A header over the top of a list that leaves while she reads on, and is back as soon as she scrolls up:
 *
 *     const { header, scrolling } = useHidingHeader();
 *     <View style={{ flex: 1, overflow: 'hidden' }}>
 *       <Animated.View {...header}>…</Animated.View>
 *       <FlatList data={posts} {...scrolling} />
 *     </View>
 *
 * `onScroll` is for a list that already has one, as `useEndReachedOnce` gives it.
 */
export function useHidingHeader(onScroll?: (event: Scrolled) => void) {
  const [isShown, setShown] = useState(true);
  const [height, setHeight] = useState(0);
  const [presence] = useState(() => new Animated.Value(1));
  const offset = useRef(0);

  useEffect(() => {
    const movement = Animated.timing(presence, {
      toValue: isShown ? 1 : 0,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start();
    return () => movement.stop();
  }, [presence, isShown]);

  return {
    header: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
      'aria-hidden': !isShown,
      style: {
        position: 'absolute',
        top: 0,
        left: 0,
        right: 0,
        zIndex: 1,
        pointerEvents: isShown ? 'auto' : 'none',
        opacity: presence,
        transform: [
          { translateY: presence.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] }) },
        ],
      },
    } as const,
    /** The list begins below the header. */
    height,
    scrolling: {
      contentContainerStyle: { paddingTop: height },
      scrollEventThrottle: 16,
      onScroll: (event: Scrolled) => {
        const { y } = event.nativeEvent.contentOffset;
        setShown(isHeaderShown(isShown, offset.current, y));
        offset.current = y;
        onScroll?.(event);
      },
      // What became short can't be scrolled back.
      onContentSizeChange: (_width: number, length: number) => {
        if (length < DeviceHeight) setShown(true);
      },
    },
  };
}

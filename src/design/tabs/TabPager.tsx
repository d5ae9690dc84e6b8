import { useLayoutEffect, useRef, useState } from 'react';
import { type Animated, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { startWindow } from '@/platform/window';
import type { TabRoute } from './TabBar';
import { useScrollRest } from './useScrollRest';

export type TabPagerProps<Route extends TabRoute> = {
  navigationState: { index: number; routes: Route[] };
  renderScene: (route: Route) => React.ReactNode;
  onIndexChange: (index: number) => void;
  /** Follows the pager, in pages. */
  position: Animated.Value;
  /** Draws a scene only when it is first shown. */
  lazy?: boolean;
  /** Tells when the pages begin to move, and when they rest. */
  onMoving?: (isMoving: boolean) => void;
};

/** Scenes side by side, to swipe through. */
export function TabPager<Route extends TabRoute>({
  navigationState: { index, routes },
  renderScene,
  onIndexChange,
  position,
  lazy = false,
  onMoving,
}: TabPagerProps<Route>) {
  const pager = useRef<ScrollView>(null);
  const [width, setWidth] = useState(startWindow.width);
  const lastWidth = useRef(0);
  const [seen, setSeen] = useState([index]);
  if (!seen.includes(index)) setSeen([...seen, index]);

  useLayoutEffect(() => {
    pager.current?.scrollTo({ x: index * width, animated: width === lastWidth.current });
    lastWidth.current = width;
  }, [index, width]);

  const onRest = useScrollRest(({ x }) => {
    onMoving?.(false);
    const page = Math.round(x / width);
    if (page !== index && Math.abs(x - page * width) < 2) onIndexChange(page);
  });

  return (
    <ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      // Else a press on a page would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => {
        const newWidth = nativeEvent.layout.width;
        // Nothing has a width while it is hidden, and afterwards a browser begins at the first page.
        if (newWidth > 0) setWidth(newWidth);
        pager.current?.scrollTo({ x: index * newWidth, animated: false });
      }}
      scrollEventThrottle={16}
      onScroll={(event) => {
        position.setValue(event.nativeEvent.contentOffset.x / width);
        onMoving?.(true);
        onRest(event);
      }}
      style={styles.pager}
    >
      {routes.map((route, place) => (
        <View key={route.key} style={[{ width }, styles.page]}>
          {(!lazy || seen.includes(place)) && renderScene(route)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  // A browser puts each page into a box, which it must not outgrow: what is in it scrolls.
  page: Platform.OS === 'web' ? { flex: 1 } : {},
});

import { useLayoutEffect, useRef, useState } from 'react';
import { type Animated, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { startWindow } from '@/platform/window';
import { covered } from '../covered';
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
  const offset = useRef(0);
  /** Where it turns to by itself, until it is there or a finger takes over. */
  const heading = useRef<number | null>(null);
  const newestIndex = useRef(index);
  const [isMoving, setMoving] = useState(false);
  const [seen, setSeen] = useState([index]);
  if (!seen.includes(index)) setSeen([...seen, index]);

  useLayoutEffect(() => {
    newestIndex.current = index;
    const x = index * width;
    const isTurning = width === lastWidth.current && Math.abs(x - offset.current) >= 2;
    heading.current = isTurning ? x : null;
    pager.current?.scrollTo({ x, animated: isTurning });
    lastWidth.current = width;
  }, [index, width]);

  const tellMoving = (moving: boolean) => {
    setMoving(moving);
    onMoving?.(moving);
  };
  const onRest = useScrollRest(({ x }) => {
    tellMoving(false);
    // What is covered on its way stops, and a browser may begin at another page when it shows it again.
    if (heading.current !== null && Math.abs(x - heading.current) >= 2) {
      pager.current?.scrollTo({ x: heading.current, animated: false });
      return;
    }
    heading.current = null;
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
        // Nothing has a width while it is hidden.
        if (newWidth === 0) return;
        setWidth(newWidth);
        // A browser measures first and tells it later, when another page may be on show.
        const x = newestIndex.current * newWidth;
        heading.current = x;
        pager.current?.scrollTo({ x, animated: false });
        position.setValue(newestIndex.current);
        onRest({ nativeEvent: { contentOffset: { x, y: 0 } } });
      }}
      onTouchStart={() => {
        heading.current = null;
      }}
      scrollEventThrottle={16}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.x;
        position.setValue(offset.current / width);
        tellMoving(true);
        onRest(event);
      }}
      style={styles.pager}
    >
      {routes.map((route, place) => (
        <View
          key={route.key}
          // A finger may be on the next page before it rests.
          {...covered(place !== index && !isMoving)}
          style={[{ width }, styles.page]}
        >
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

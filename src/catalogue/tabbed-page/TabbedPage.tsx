import { type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { FoldingHeader } from '@/components/overview/useFoldingHeader';
import { Styles } from '@/design/styles';
import { TabBar, type TabBarProps, type TabRoute } from '@/design/tabs/TabBar';
import { TabPager } from '@/design/tabs/TabPager';
import { SPACING } from '@/design/theme';
import { TabbedListContext } from './TabbedListContext';
import { useDragThrough } from './useDragThrough';

type TabbedPageProps<Route extends TabRoute> = Pick<
  TabBarProps<Route>,
  'renderLabel' | 'indicatorStyle' | 'activeColor'
> & {
  header: FoldingHeader;
  /** As high as `header.height`. A drag on it moves the list below. */
  picture: ReactNode;
  /** Stands at the foot of the picture, and can be pressed. */
  onPicture?: ReactNode;
  /** Stands between the picture and the tabs. */
  heading?: ReactNode;
  routes: Route[];
  /** Draws a `TabbedList`. */
  renderScene: (route: Route) => ReactNode;
  onIndexChange?: (index: number) => void;
  /** How much of the page stays free over the tabs, for a bar that lies there. */
  barHeight?: number;
};

/** Lists side by side, whose tabs stand under a large picture. The lists push it away, and the tabs stay. */
export function TabbedPage<Route extends TabRoute>({
  header: { height, scrollY, ...header },
  picture,
  onPicture,
  heading,
  routes,
  renderScene,
  onIndexChange,
  barHeight = 0,
  ...look
}: TabbedPageProps<Route>) {
  const [index, setIndex] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  // Where the tabs stand before anything is scrolled.
  const [tabs, setTabs] = useState({ y: height, height: 48 });
  const measureTabs = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Nothing has a height while it is hidden.
    if (layout.height > 0) setTabs(layout);
  };
  const way = tabs.y - barHeight;
  const drag = useDragThrough(scrollY);

  const shared = {
    navigationState: { index, routes },
    position,
    onIndexChange: (place: number) => {
      onIndexChange?.(place);
      setIndex(place);
    },
  };
  const growing = scrollY.interpolate({
    inputRange: [-height, 0],
    outputRange: [2, 1],
    extrapolate: 'clamp',
  });
  const translateY = scrollY.interpolate({
    inputRange: [-height, way],
    outputRange: [height, -way],
    extrapolateRight: 'clamp',
  });

  return (
    <View style={styles.page}>
      <TabPager
        {...shared}
        lazy
        renderScene={(route) => (
          <TabbedListContext
            value={{
              scrollWith: header.scrollWith,
              top: tabs.y + tabs.height,
              isShown: route.key === routes[index]?.key,
              leadTo: drag.leadTo,
            }}
          >
            {renderScene(route)}
          </TabbedListContext>
        )}
      />
      <Animated.View {...drag.handlers} style={[styles.header, { transform: [{ translateY }] }]}>
        <Animated.View style={[styles.picture, { height, transform: [{ scale: growing }] }]}>
          <View style={styles.untouched}>{picture}</View>
          {onPicture && <View style={styles.foot}>{onPicture}</View>}
        </Animated.View>
        {heading && <View style={styles.heading}>{heading}</View>}
        <View onLayout={measureTabs}>
          <TabBar {...shared} {...look} />
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...Styles.flex, overflow: 'hidden' },
  // Touches that nothing on it takes go to the list below.
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  // Pulled down, it fills the room that the list gives way to.
  picture: { transformOrigin: 'bottom', overflow: 'hidden', pointerEvents: 'box-none' },
  untouched: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  foot: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: SPACING.Xxs,
    paddingBottom: SPACING.M,
    pointerEvents: 'box-none',
  },
  heading: { backgroundColor: 'white', pointerEvents: 'box-none' },
});

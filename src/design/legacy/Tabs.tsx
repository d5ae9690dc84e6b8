import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { pallette, Styles } from '@/design/styles';
import { BaseText } from '@/design/text/BaseText';
import { startWindow } from '@/platform/window';
import { Touchable } from '../Touchable';
import { useScrollRest } from './useScrollRest';

export type TabRoute = { key: string; title: string; icon?: React.ReactNode };

export type TabsProps<Route extends TabRoute> = {
  navigationState: { index: number; routes: Route[] };
  renderScene: (route: Route) => React.ReactNode;
  onIndexChange: (index: number) => void;
  /** Draws a scene only when it is first shown. */
  lazy?: boolean;
  /** Lets the bar scroll, with tabs of the width that `tabStyle` names. */
  scrollEnabled?: boolean;
  /** Icon and label side by side. */
  tabBarRow?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  renderLabel?: (label: { route: Route; focused: boolean; color: string }) => React.ReactNode;
  activeColor?: string;
  inactiveColor?: string;
};

/** Scenes side by side, to swipe through or to choose from the bar above them. */
export function Tabs<Route extends TabRoute>({
  navigationState: { index, routes },
  renderScene,
  onIndexChange,
  lazy = false,
  scrollEnabled = false,
  tabBarRow,
  tabStyle,
  labelStyle,
  indicatorStyle,
  tabBarStyle,
  renderLabel,
  activeColor = pallette.brandNavy,
  inactiveColor = pallette.brandGrey,
}: TabsProps<Route>) {
  const [width, setWidth] = useState(startWindow.width);
  const [offset] = useState(() => new Animated.Value(index));
  const [seen, setSeen] = useState([index]);
  const pager = useRef<ScrollView>(null);
  const bar = useRef<ScrollView>(null);

  const ownWidth = StyleSheet.flatten(tabStyle)?.width;
  const scrollingWidth = typeof ownWidth === 'number' ? ownWidth : width * 0.4;
  const tabWidth = scrollEnabled ? scrollingWidth : width / routes.length;

  if (!seen.includes(index)) setSeen([...seen, index]);

  useEffect(() => {
    pager.current?.scrollTo({ x: index * width });
    bar.current?.scrollTo({ x: (index + 0.5) * tabWidth - width / 2 });
  }, [index, width, tabWidth]);

  const onRest = useScrollRest(({ x }) => {
    const page = Math.round(x / width);
    if (page !== index && Math.abs(x - page * width) < 2) onIndexChange(page);
  });

  return (
    <View style={styles.tabs} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={[styles.bar, tabBarStyle]}>
        <ScrollView
          ref={bar}
          horizontal
          role="tablist"
          scrollEnabled={scrollEnabled}
          showsHorizontalScrollIndicator={false}
        >
          {routes.map((route, place) => {
            const focused = place === index;
            const color = focused ? activeColor : inactiveColor;
            return (
              <Touchable
                key={route.key}
                role="tab"
                aria-label={route.title}
                aria-selected={focused}
                onPress={() => onIndexChange(place)}
                style={[styles.tab, tabBarRow && Styles.row, tabStyle, { width: tabWidth }]}
              >
                {route.icon}
                {renderLabel?.({ route, focused, color }) ?? (
                  <BaseText style={[styles.label, { color }, labelStyle]}>{route.title}</BaseText>
                )}
              </Touchable>
            );
          })}
          <Animated.View
            style={[
              styles.indicator,
              { width: tabWidth, transform: [{ translateX: Animated.multiply(offset, tabWidth) }] },
              indicatorStyle,
            ]}
          />
        </ScrollView>
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        onLayout={() => pager.current?.scrollTo({ x: index * width, animated: false })}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={(event) => {
          offset.setValue(event.nativeEvent.contentOffset.x / width);
          onRest(event);
        }}
        style={styles.tabs}
      >
        {routes.map((route, place) => (
          <View key={route.key} style={[styles.scene, { width }]}>
            {(!lazy || seen.includes(place)) && renderScene(route)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  bar: { backgroundColor: 'white' },
  tab: { minHeight: 48, alignItems: 'center', justifyContent: 'center', padding: 10, gap: 5 },
  label: { ...Styles.semiBold, fontSize: 14 },
  indicator: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: 2,
    backgroundColor: pallette.primary,
  },
  scene: { flex: 1 },
});

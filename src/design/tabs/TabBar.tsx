/*
 * Draws a row of tabs with a line beneath that marks the current one. The current tab comes in
 * through `navigationState`, and a press only reports its place through `onIndexChange`, so the
 * parent has to pass the new index back before the colours change. The line goes its own way: it
 * follows `position`, which can stand between two pages. In a bar that scrolls, the tabs have a
 * fixed width, and a change of the index brings the current tab to the middle once the bar has
 * been measured.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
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
import { Touchable } from '@/design/Touchable';
import { BaseText } from '@/design/text/BaseText';
import { startWindow } from '@/platform/window';

/**
 * `title` is also the name that a screen reader hears, so it matters even where `renderLabel`
 * draws something else.
 */
export type TabRoute = { key: string; title: string; icon?: React.ReactNode };

export type TabBarProps<Route extends TabRoute> = {
  navigationState: { index: number; routes: Route[] };
  /**
   * Called for a press on the current tab as well.
   */
  onIndexChange: (index: number) => void;
  /** Where the pager stands, in pages. The line under the tabs follows it. */
  position: Animated.Value;
  /** Lets the bar scroll, with tabs of the width that `tabStyle` names. More than four do by themselves. */
  scrollEnabled?: boolean;
  /** Icon and label side by side. */
  tabBarRow?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  tabBarStyle?: StyleProp<ViewStyle>;
  /**
   * If it returns null or undefined, the plain title is drawn instead.
   */
  renderLabel?: (label: { route: Route; focused: boolean; color: string }) => React.ReactNode;
  activeColor?: string;
  inactiveColor?: string;
};

/** Tabs to choose from. They share the width of the bar unless it scrolls. */
export function TabBar<Route extends TabRoute>({
  navigationState: { index, routes },
  onIndexChange,
  position,
  scrollEnabled,
  tabBarRow,
  tabStyle,
  labelStyle,
  indicatorStyle,
  tabBarStyle,
  renderLabel,
  activeColor = pallette.brandNavy,
  inactiveColor = pallette.brandGrey,
}: TabBarProps<Route>) {
  // An explicit `false` wins over the count, since `??` steps in only for null and undefined.
  const isScrolling = scrollEnabled ?? routes.length > 4;
  const scroller = useRef<ScrollView>(null);
  const barWidth = useRef(0);
  // Only a width in points can tell where a tab lies. With none, or with a percentage, a tab takes
  // 0.4 of the window: 156 points of 390.
  const ownWidth = StyleSheet.flatten(tabStyle)?.width;
  const tabWidth = typeof ownWidth === 'number' ? ownWidth : 0.4 * startWindow.width;

  // Brings the middle of the tab to the middle of the bar. With tabs of 156, index 2 and a bar of
  // 390, x is 2.5 * 156 - 195 = 195.
  const centreTab = (animated: boolean) =>
    scroller.current?.scrollTo({ x: (index + 0.5) * tabWidth - barWidth.current / 2, animated });
  // As an effect event it reads the newest widths without making the effect run again when they
  // change. A `barWidth` of 0 means that nothing is measured yet; `onLayout` then does the
  // centring.
  const follow = useEffectEvent(() => isScrolling && barWidth.current > 0 && centreTab(true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it follows each change of the tab.
  useEffect(() => void follow(), [index]);

  // The box around the line is one tab wide, 25% with four tabs, and its shift is a share of its
  // own width: position 1.5 gives 150%, halfway between the second and the third tab.
  // `interpolate` goes on beyond its input range, so the two points 0 and 1 serve for later tabs
  // too.
  return (
    <View style={[styles.bar, tabBarStyle]}>
      <ScrollView
        ref={scroller}
        horizontal
        role="tablist"
        scrollEnabled={isScrolling}
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => {
          barWidth.current = nativeEvent.layout.width;
          // This is the first placing or a new size of the bar, so the tab jumps to its place
          // instead of gliding.
          if (isScrolling) centreTab(false);
        }}
        contentContainerStyle={!isScrolling && styles.wholeWidth}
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
              style={[
                styles.tab,
                tabBarRow && Styles.row,
                tabStyle,
                isScrolling ? { width: tabWidth } : styles.share,
              ]}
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
            styles.underTab,
            {
              width: `${100 / routes.length}%`,
              transform: [
                {
                  translateX: position.interpolate({
                    inputRange: [0, 1],
                    outputRange: ['0%', '100%'],
                  }),
                },
              ],
            },
          ]}
        >
          <View style={[styles.line, indicatorStyle, styles.atFoot]} />
        </Animated.View>
      </ScrollView>
    </View>
  );
}

/**
 * `wholeWidth` gives the tabs of a bar that does not scroll a full width to divide evenly by
 * `share`.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: 'white' },
  wholeWidth: { width: '100%' },
  tab: { minHeight: 48, alignItems: 'center', justifyContent: 'center', padding: 10, gap: 5 },
  share: { flex: 1 },
  label: { ...Styles.semiBold, fontSize: 14, textAlign: 'center' },
  underTab: { position: 'absolute', left: 0, bottom: 0, pointerEvents: 'none' },
  line: { height: 2, backgroundColor: pallette.primary },
  // Some of the older styles move the line down from the label. It lies below that already.
  atFoot: { bottom: 0 },
});

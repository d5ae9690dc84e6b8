/*
 * Puts a tab bar above a pager and links the two by one animated position. Both receive the
 * caller's `navigationState` and `onIndexChange`, so the selected index stays with the caller.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { TabBar, type TabBarProps, type TabRoute } from '../tabs/TabBar';
import { TabPager, type TabPagerProps } from '../tabs/TabPager';

export type { TabRoute };
export type TabsProps<Route extends TabRoute> = Omit<
  TabBarProps<Route> & TabPagerProps<Route>,
  'position'
>;

/** Scenes side by side, to swipe through or to choose from the bar above them. */
export function Tabs<Route extends TabRoute>({ renderScene, lazy, ...bar }: TabsProps<Route>) {
  const { navigationState, onIndexChange } = bar;
  // Made once, from the index of the first render. A later index doesn't reset it here.
  const [position] = useState(() => new Animated.Value(navigationState.index));
  return (
    <View style={styles.tabs}>
      <TabBar {...bar} position={position} />
      <TabPager
        navigationState={navigationState}
        renderScene={renderScene}
        onIndexChange={onIndexChange}
        position={position}
        lazy={lazy}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tabs: { flex: 1 } });

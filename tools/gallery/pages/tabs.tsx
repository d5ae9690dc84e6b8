import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { Tabs as NewerTabs } from '@/components/older/Tabs';
import { Tabs, type TabsProps } from '@/design/legacy/Tabs';
import { Styles } from '@/design/styles';
import { TabBar, type TabRoute } from '@/design/tabs/TabBar';
import { TabPager } from '@/design/tabs/TabPager';
import { AppText, H2 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { range } from '@/helpers/lists';

const tabsOf = (...titles: string[]) => titles.map((title) => ({ key: title, title }));
const two = tabsOf('Recipes', 'Meal plans');
const three = tabsOf('Upper body', 'Lower body', 'Core');

const looks: [string, TabRoute[], Partial<TabsProps<TabRoute>>][] = [
  ['as it comes', three, {}],
  ['exploreTabBar', two, { tabBarStyle: Styles.exploreTabBar }],
  [
    'tabBarCenter, tabIndicator',
    two,
    { tabBarStyle: Styles.tabBarCenter, indicatorStyle: Styles.tabIndicator },
  ],
  [
    'tabBarLarge, wrkGrpTabIndicator',
    three,
    { tabBarStyle: Styles.tabBarLarge, indicatorStyle: Styles.wrkGrpTabIndicator },
  ],
  ['forumIndicatorStyle', two, { indicatorStyle: Styles.forumIndicatorStyle }],
  [
    'scrolling',
    tabsOf('10 mins', '15 mins', '20 mins', '30 mins', '45 mins'),
    { scrollEnabled: true, tabStyle: { width: 110 } },
  ],
];

export const Page = () => (
  <View>
    {looks.map(([name, routes, props]) => (
      <Look key={name} name={name} routes={routes} {...props} />
    ))}
    <Look name="newer" routes={two} isNewer />
    <SlidingHeader />
  </View>
);

type LookProps = Partial<TabsProps<TabRoute>> & {
  name: string;
  routes: TabRoute[];
  isNewer?: boolean;
};

function Look({ name, routes, isNewer, ...props }: LookProps) {
  const [index, setIndex] = useState(1);
  const Kind = isNewer ? NewerTabs : Tabs;
  return (
    <View style={styles.look}>
      <Kind
        {...props}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ title }) => <AppText text={`${name}: ${title}`} style={styles.scene} />}
      />
    </View>
  );
}

/** A bar in a header that the lists push away. */
function SlidingHeader() {
  const [index, setIndex] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  const [scrolled] = useState(() => new Animated.Value(0));
  const translateY = scrolled.interpolate({
    inputRange: [0, 120],
    outputRange: [0, -120],
    extrapolate: 'clamp',
  });
  const tabs = { navigationState: { index, routes: three }, onIndexChange: setIndex, position };
  return (
    <View style={styles.screen}>
      <TabPager
        {...tabs}
        renderScene={({ title }) => (
          <ScrollView
            testID={title}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => scrolled.setValue(nativeEvent.contentOffset.y)}
            contentContainerStyle={styles.list}
          >
            {range(30).map((row) => (
              <AppText key={row} text={`${title} ${row + 1}`} />
            ))}
          </ScrollView>
        )}
      />
      <Animated.View style={[styles.header, { transform: [{ translateY }] }]}>
        <View style={styles.picture}>
          <H2 text="Strength" />
        </View>
        <TabBar {...tabs} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  look: { height: 105 },
  scene: { padding: SPACING.Xxs },
  screen: { height: 600, overflow: 'hidden' },
  list: { paddingTop: 180, paddingHorizontal: SPACING.S, gap: SPACING.Xs },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { height: 120, padding: SPACING.S, backgroundColor: PrimaryColour.IceBlue },
});

import {
  type NavigationAction,
  type ParamListBase,
  StackActions,
  TabActions,
  type TabNavigationState,
} from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationScreens } from '@/constants/routes';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { Analytics } from '@/services/analytics/Analytics';
import { lastMove } from '@/shell/navigation/lastMove';
import { containerRef } from '@/shell/navigation/NavigationService';
import { useTabBarHeight } from '@/shell/screen/TabBarRoom';
import { useAppSelector } from '@/store/hooks';
import { hasTabBar } from './hasTabBar';

const { DASHBOARD, WORKOUTS, NUTRITION, COMMUNITY } = NavigationScreens;

const buttons = [
  { tab: WORKOUTS, icon: ICON_TYPE.Workout, label: 'WORKOUTS', event: 'Workouts Tab Viewed' },
  { tab: NUTRITION, icon: ICON_TYPE.Nutrition, label: 'NUTRITION', event: 'Nutrition Tab Viewed' },
  { tab: DASHBOARD, icon: ICON_TYPE.Dashboard, label: 'DASHBOARD', event: 'Dashboard Viewed' },
  {
    tab: COMMUNITY,
    icon: ICON_TYPE.Communities,
    label: 'COMMUNITY',
    event: 'Community Tab Viewed',
  },
] as const;

type BottomNavProps = {
  state: TabNavigationState<ParamListBase>;
  navigation: { dispatch: (action: NavigationAction) => void };
};

export function BottomNav({ state, navigation }: BottomNavProps) {
  const unread = useAppSelector(
    ({ offlineData }) => offlineData.profileData.num_notifications ?? 0,
  );
  const height = useTabBarHeight();
  const { bottom: paddingBottom } = useSafeAreaInsets();
  const focused = state.routes[state.index];
  if (!focused || !hasTabBar(focused)) return null;

  const press = (tab: string, event: string) => {
    Analytics.track(event);
    const isDeep = (focused.state?.index ?? 0) > 0;
    if (tab !== focused.name) {
      navigation.dispatch({ ...TabActions.jumpTo(tab), target: state.key });
    } else if (isDeep) {
      lastMove.set('quiet');
      // The stack of the tab has the focus. A link may have built it, and then its key is not known here.
      containerRef.dispatch(StackActions.popToTop());
    }
  };

  return (
    <View style={styles.overScreen} testID="bottomTabNav">
      <View style={[styles.bar, { height, paddingBottom }]} accessibilityRole="tablist">
        {buttons.map(({ tab, icon, label, event }) => {
          const isFocused = focused.name === tab;
          const colour = isFocused ? PrimaryColour.Midnight : PrimaryColour.ActiveBlue;
          return (
            <Pressable
              key={tab}
              style={styles.button}
              testID={`${tab.toLowerCase()}BottomNavBtn`}
              accessibilityRole="tab"
              aria-selected={isFocused}
              accessibilityLabel={
                tab === COMMUNITY && unread > 0 ? `${label}, ${unread} unread` : label
              }
              onPress={() => press(tab, event)}
            >
              <View>
                <SvgIcons type={icon} fill={colour} width={20} height={20} />
                {tab === COMMUNITY && unread > 0 && <View style={styles.dot} />}
              </View>
              <AppText fontSize="Xxxs" weight="SemiBold" color={colour} style={styles.label}>
                {label}
              </AppText>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  overScreen: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    pointerEvents: 'box-none',
  },
  bar: {
    flexDirection: 'row',
    backgroundColor: PrimaryColour.White,
    boxShadow: '0 -2px 12px rgba(0, 33, 53, 0.08)',
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 6 },
  dot: {
    position: 'absolute',
    top: -2,
    right: -4,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: PrimaryColour.FireOrange,
  },
});

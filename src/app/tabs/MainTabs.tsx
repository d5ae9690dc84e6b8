import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '@/components/hooks/useLoaded';
import { ErrorBoundary } from '@/components/small/ErrorBoundary';
import { isIos } from '@/constants/appConstants';
import { TabBarRoom, useTabBarHeight } from '@/shell/screen/TabBarRoom';
import { RouteScreen, RoutesContext } from '../navigation/RouteScreen';
import type { NavigatorProps } from '../navigation/routes/registry';
import { BottomNav } from './BottomNav';
import { hasTabBar } from './hasTabBar';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
>;

function TabsView(props: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, {
    ...props,
    backBehavior: 'none',
  });
  const shown = state.routes[state.index]?.key;
  const barHeight = useTabBarHeight();

  // A tab is drawn from its first visit on, and keeps what the member did there.
  const [visited, setVisited] = useState([shown]);
  if (!visited.includes(shown)) setVisited([...visited, shown]);

  return render(
    <View style={styles.tabs}>
      {state.routes.map(
        (tab) =>
          visited.includes(tab.key) && (
            <View key={tab.key} style={[styles.tab, tab.key !== shown && styles.hidden]}>
              <TabBarRoom value={hasTabBar(tab) ? barHeight : 0}>
                {descriptors[tab.key]?.render()}
              </TabBarRoom>
            </View>
          ),
      )}
      <BottomNav state={state} navigation={navigation} />
      {isIos && (
        <ErrorBoundary name="Drag layer">
          <OverTabs />
        </ErrorBoundary>
      )}
    </View>,
  );
}

const loadDragLayer = async () => (await import('@/planner/week/DragLayer')).DragLayer;

/** On an iPhone planned workouts are dragged, also over the tab bar. */
function OverTabs() {
  const DragLayer = useLoaded(loadDragLayer);
  return DragLayer && <DragLayer />;
}

const Tabs = createNavigatorFactory(TabsView)();

/** The four tabs of the signed-in app. Each keeps its own history; back never changes the tab. */
export const MainTabs = ({ routes }: NavigatorProps) => (
  <RoutesContext value={routes}>
    <Tabs.Navigator>
      {Object.keys(routes).map((name) => (
        <Tabs.Screen key={name} name={name} component={RouteScreen} />
      ))}
    </Tabs.Navigator>
  </RoutesContext>
);

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  tab: { ...StyleSheet.absoluteFill },
  hidden: { display: 'none' },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashboardText } from '@/constants/texts';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { DashboardActivity } from './DashboardActivity';
import { DashboardFavourites } from './DashboardFavourites';
import { DashboardSeparator } from './DashboardSeparator';

const TABS = [
  { name: 'activity', title: DashboardText.ACTIVITY, Content: DashboardActivity },
  { name: 'favourites', title: DashboardText.FAVOURITES, Content: DashboardFavourites },
] as const;

/** What she does, and the workouts that she likes best. */
export function DashboardTabs({ navigation }: { navigation: Navigation }) {
  const [chosen, setChosen] = useState<(typeof TABS)[number]>(TABS[0]);
  const choose = (tab: (typeof TABS)[number]) => {
    setChosen(tab);
    TrackingServices.Mparticle.logScreenEvent('Dashboard', { tab_name: tab.name });
  };

  return (
    <View>
      <View role="tablist" style={styles.bar}>
        {TABS.map((tab) => {
          const isChosen = tab === chosen;
          return (
            <Touchable
              key={tab.name}
              role="tab"
              aria-selected={isChosen}
              onPress={() => choose(tab)}
              style={styles.tab}
            >
              <AppText
                text={tab.title}
                fontSize={FONT_SIZE.H3}
                weight={WEIGHT.SemiBold}
                textAlign="center"
                color={isChosen ? PrimaryColour.ActiveBlue : GraysColour.Gray}
              />
              <View
                style={[
                  Styles.dashboardTabSeparator,
                  isChosen && Styles.dashboardTabSeparatorActivated,
                ]}
              />
            </Touchable>
          );
        })}
      </View>
      <DashboardSeparator />
      <View style={styles.content}>
        <chosen.Content navigation={navigation} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1 },
  content: { marginHorizontal: SPACING.S },
});

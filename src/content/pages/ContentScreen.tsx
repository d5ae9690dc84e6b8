/*
 * Fetches a composed page by its id and shows its own items as a first list, followed by the
 * sections that editors added. The page passes through pageItems, which takes the state of the
 * home-only switch and gives back the items to show and the counts for the heading. Those items
 * are then dressed as a section, so SectionsContent draws everything in one go. Opened from the
 * search, the page has a bar with a filter button and neither heading nor switch.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { ToggleSwitch } from '@/components/small/ToggleSwitch';
import {
  CONTENT_ITEMS_SECTION_APPEARANCE,
  WORKOUT_TAB_V2_SECTION_TYPE,
} from '@/constants/contentModel';
import { ExploreWorkoutsText, GuideText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, H2, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { present } from '@/helpers/lists';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { HeaderButton } from '@/shell/header/HeaderButton';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { fetchWorkoutTabV2ContentScreen } from '../api/fetchWorkoutTabV2ContentScreen';
import { SectionsContent } from '../sections/SectionsContent';
import type { WorkoutTabContentScreen } from '../types';
import { pageItems } from './pageItems';

export type ContentScreenParams = {
  pageId: string;
  /**
   * Read for the bar of the search alone; otherwise the heading shows the name from the fetched
   * page.
   */
  title?: string;
  /** She looks for something: the way to the filters takes the place of the page's own heading. */
  fromSearchScreen?: boolean;
};

/** A page that editors compose: a list of its own, and sections. */
export function ContentScreen({ navigation, route }: ScreenProps<'ContentScreen'>) {
  const { pageId, title, fromSearchScreen } = route.params;
  const {
    data: page,
    failure,
    reload,
  } = useFetched(required(fetchWorkoutTabV2ContentScreen), pageId);
  // Called ahead of the early return below, as hooks must be; it waits by itself until there is a
  // page.
  useViewReport(page);
  // Undefined means that she has not touched the switch yet, which is different from having turned
  // it off.
  const [chosen, choose] = useState<boolean>();

  // Made before the page is there, so that the loading and failure views carry the same bar and
  // she can always go back.
  const bar = fromSearchScreen ? (
    <NavBar
      navigation={navigation}
      navTitle={title}
      canGoBack
      circleBack
      hideBackText
      hideProfile
      headerRight={
        <HeaderButton
          aria-label={ExploreWorkoutsText.FILTER_WORKOUTS}
          onPress={() => navigation.navigate('WorkoutFilters')}
        >
          <SvgIcons type={ICON_TYPE.Filter} />
        </HeaderButton>
      }
      bottomShadow
    />
  ) : (
    <NavBar navigation={navigation} canGoBack />
  );
  if (!page) {
    return <UnloadedScreen navigation={navigation} bar={bar} failure={failure} reload={reload} />;
  }

  // Her choice goes before the setting of the page, even when it is false: with homeOnly true and
  // the switch turned off, false ?? true stays false, where || would turn it on again. Without a
  // choice, a missing homeOnly counts as off.
  const isHomeOnly = chosen ?? Boolean(page.homeOnly);
  const { shown, workouts, recipes } = pageItems(page.items, isHomeOnly);
  // Has the shape of a section from the editors, so it needs no drawing code of its own. With
  // nothing to show it is marked as not enabled instead of being left out, which keeps it at the
  // first place in the list.
  const ownList = {
    id: 'own',
    type: WORKOUT_TAB_V2_SECTION_TYPE.ContentItems,
    isEnabled: shown.length > 0,
    appearance: CONTENT_ITEMS_SECTION_APPEARANCE.RegularList,
    items: shown,
  };
  // The switch is hidden only by an explicit false; a null or missing enableHomeOnlyToggler shows
  // it. A count of 0 is left out of the heading. The heading stands outside the ScrollView, so it
  // stays in sight while the sections scroll.
  return (
    <Screen navigation={navigation} bar={bar}>
      {!fromSearchScreen && (
        <View style={styles.header}>
          <View style={styles.row}>
            <H2 text={page.name ?? ''} style={Styles.flex} />
            {page.enableHomeOnlyToggler !== false && (
              <HomeOnly isOn={isHomeOnly} onChange={choose} />
            )}
          </View>
          <View style={styles.row}>
            {workouts > 0 && <AppText text={`${workouts} Workouts`} />}
            {recipes > 0 && <AppText text={`${recipes} Recipes`} />}
          </View>
        </View>
      )}
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={Styles.flex}
        contentContainerStyle={styles.page}
      >
        <SectionsContent sections={[ownList, ...present(page.sections)]} navigation={navigation} />
      </ScrollView>
    </Screen>
  );
}

type HomeOnlyProps = { isOn: boolean; onChange: (isOn: boolean) => void };

/**
 * Keeps no state: the position comes in from the screen and each change goes back to it, so the
 * switch and the filtered list cannot disagree.
 */
const HomeOnly = ({ isOn, onChange }: HomeOnlyProps) => (
  <View style={styles.homeOnly}>
    <AppText
      text={GuideText.HOME_ONLY_SWITCH}
      fontSize={FONT_SIZE.S}
      weight={WEIGHT.SemiBold}
      color={PrimaryColour.ActiveBlue}
    />
    <ToggleSwitch aria-label={GuideText.HOME_ONLY_SWITCH} value={isOn} onValueChange={onChange} />
  </View>
);

/** Once for each page that comes. */
function useViewReport(page?: WorkoutTabContentScreen) {
  // Hangs on the page object, so turning the switch draws the screen anew without a second report,
  // while a newly fetched object is reported again.
  useEffect(() => {
    if (!page) return;
    const { name } = page;
    TrackingServices.Mparticle.logScreenEvent('ContentScreen', { content_title: name });
    Analytics.track(analyticsEvent.WORKOUT_GROUP_ACTIVE, { [analyticsProps.CATEGORY]: name });
  }, [page]);
}

const styles = StyleSheet.create({
  header: { gap: SPACING.Xxxxs, paddingHorizontal: SPACING.S, paddingBottom: SPACING.Xxxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  homeOnly: { alignItems: 'center', gap: SPACING.Xxxxs },
  page: { paddingTop: SPACING.S },
});

/*
 * Lists the workouts that match the filters handed over in the route. The paged list fetches the
 * first page, and an effect then asks for the next one whenever the items change, so the list
 * fills without scrolling. The list is drawn as soon as there is one item; until then a panel
 * shows loading, failure or an empty result. The filter button pops back to the screen beneath.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ListFoot } from '@/components/lists/ListFoot';
import { usePagedList } from '@/components/lists/usePagedList';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { WorkoutListItemSubtextFormat } from '@/constants/enums';
import { Errors, ExploreWorkoutsText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, H2 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { SelectedFilterGroups } from '@/shell/contexts/WorkoutFilterContext';
import { HeaderButton } from '@/shell/header/HeaderButton';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import { getWorkoutsForSelectedFilter } from '../api/workoutFilters';
import { WorkoutListItem } from '../groups/WorkoutListItem';

/**
 * Params may be missing altogether. The screen then asks with an empty selection, that is, with no
 * filter chosen.
 */
export type FilteredWorkoutsParams = { selectedFilterGroups?: SelectedFilterGroups } | undefined;

/** The workouts that her filters leave. All of them come, one page after the other. */
export function FilteredWorkouts({ navigation, route }: ScreenProps<'FilteredWorkouts'>) {
  // Taken from the route and not from the filter context, so clearing the context doesn't alter
  // the list that is open.
  const selection = route.params?.selectedFilterGroups ?? {};
  // The first page is asked for without next; later calls pass on the marker of the page to come.
  const workouts = usePagedList(
    required((next?: string) => getWorkoutsForSelectedFilter(selection, next)),
  );
  const { items, count, failure, isLoading, reload, loadMore } = workouts;
  // As an effect event it calls the loadMore of the latest render without being a dependency.
  // Otherwise a new function on each render could start the effect again.
  const follow = useEffectEvent(loadMore);
  // Each page that arrives changes items and so requests the one after it. The chain rests when a
  // call leaves items as they are, and a failure breaks it, so that a broken connection isn't
  // asked again and again. Nothing is requested before the first page is there.
  useEffect(() => {
    if (items && !failure) follow();
  }, [items, failure]);
  // The initialiser runs once, so all rows keep the same onPress while page after page renders the
  // list anew.
  const [open] = useState(() => getCallbackToGoToWorkoutOverview(navigation));

  // A failure on a later page keeps the items on screen, and ListFoot gets the whole paging state
  // to deal with it. The panel is only for a list without items: it offers a reload after a
  // failure, but not when the search simply found nothing.
  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={ExploreWorkoutsText.EXPLORE}
          canGoBack
          backNavColor={PrimaryColour.Midnight}
        />
      }
    >
      <View style={styles.heading}>
        <H2 text={ExploreWorkoutsText.FILTER_APPLIED} style={Styles.flex} />
        <HeaderButton
          aria-label={ExploreWorkoutsText.FILTER_WORKOUTS}
          onPress={() => navigation.pop()}
        >
          <SvgIcons type={ICON_TYPE.Filter} />
        </HeaderButton>
      </View>
      {items?.length ? (
        <FlatList
          data={items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <WorkoutListItem
              workout={item}
              onPress={open}
              subtitleFormat={WorkoutListItemSubtextFormat.TRAINER_AND_CATEGORY}
              style={styles.row}
            />
          )}
          initialNumToRender={20}
          ListHeaderComponent={
            count === undefined ? null : <AppText text={`${count} Workouts`} style={styles.count} />
          }
          ListFooterComponent={<ListFoot {...workouts} />}
          contentContainerStyle={styles.list}
        />
      ) : (
        <LoadingErrorPanel
          loading={isLoading}
          errorMsg={failure ? Errors.GENERIC : Errors.SEARCH_WORKOUTS_EMPTY}
          onReload={failure && reload}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', paddingLeft: SPACING.S },
  count: { paddingHorizontal: SPACING.S, paddingBottom: SPACING.Xxs },
  row: { paddingHorizontal: SPACING.S },
  list: { paddingBottom: 80 },
});

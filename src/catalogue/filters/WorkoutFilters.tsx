/*
 * Lets the user pick filters and shows on the foot button what the choice leaves. The hook loads
 * the filters when the screen mounts and forgets them with the choice when it unmounts. A press in
 * a group goes to the hook, which updates the shared context and counts the matches; the button
 * then opens the list with the current choice. Without filters there is a panel in place of the
 * list, and no button.
 */
import { useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { FootButton } from '@/components/small/FootButton';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors, ExploreWorkoutsText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, LETTER_SPACING } from '@/design/text';
import { SPACING } from '@/design/theme';
import { HeaderButton } from '@/shell/header/HeaderButton';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { getFilterWorkoutsButtonProps } from '@/workout/rules/filterResults';
import { useWorkoutFilterContext } from './useWorkoutFilterContext';
import { WorkoutFilterGroup } from './WorkoutFilterGroup';

/** Narrows the catalogue down to what she is looking for. */
export function WorkoutFilters({ navigation }: ScreenProps<'WorkoutFilters'>) {
  // Call this once for the screen and pass its functions down. The refs that drop late answers
  // belong to this one call, so a second call elsewhere would not know of them.
  const filters = useWorkoutFilterContext();
  const { workoutFilters, selectedFilterGroups, filteredWorkoutsCount } = filters;

  // Effect events let the effect below run on mount alone and still reach the functions of the
  // latest render, with the filters and choices as they then are.
  const load = useEffectEvent(filters.checkToFetchFiltersOnLoad);
  const forget = useEffectEvent(filters.forgetFilters);
  useEffect(() => {
    load();
    // Runs on unmount, not when the result list opens on top, so coming back from the results
    // finds the choice as it was.
    return () => forget();
  }, []);

  // Clearing empties the choice but leaves the filters, so the list stays. The choice travels to
  // the result screen as a param, which keeps that screen independent of the context. If loading
  // ends without any filters, the panel shows the load error and its reload calls the same
  // function as the mount did.
  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navTitle={ExploreWorkoutsText.FILTER_WORKOUTS}
          bottomShadow
          headerLeft={
            <Touchable hitSlop={SPACING.Xxs} onPress={filters.clearFilters}>
              <AppText text={ExploreWorkoutsText.CLEAR_ALL} />
            </Touchable>
          }
          hideProfile
          headerRight={
            <HeaderButton aria-label="Close" onPress={() => navigation.pop()}>
              <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.S} />
            </HeaderButton>
          }
        />
      }
      foot={
        workoutFilters.length > 0 && (
          <FootButton
            {...getFilterWorkoutsButtonProps(
              filters.fetchingWorkoutsForSelectedFilters,
              selectedFilterGroups,
              filteredWorkoutsCount,
            )}
            letterSpacing={LETTER_SPACING.Medium}
            onPress={() => navigation.navigate('FilteredWorkouts', { selectedFilterGroups })}
          />
        )
      }
    >
      {workoutFilters.length > 0 ? (
        <FlatList
          data={workoutFilters}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => (
            <WorkoutFilterGroup filter={item} onFilterSelected={filters.onFilterSelectedCallback} />
          )}
          // Each group reads for itself what is chosen of it.
          extraData={selectedFilterGroups}
          contentContainerStyle={styles.list}
        />
      ) : (
        <LoadingErrorPanel
          loading={filters.fetchingFilterData}
          errorMsg={Errors.LOAD_WORKOUT_FILTER_ERROR}
          onReload={filters.checkToFetchFiltersOnLoad}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: SPACING.S } });

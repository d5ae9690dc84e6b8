/*
 * Lists the favourite workouts grouped by type and lets the user search them. Typed text lives in
 * `text`, and after a pause it becomes `asked`, which triggers the fetch. An answer is copied into
 * `found`, so the rows stay in place while the next search runs. The rows come from `found` during
 * a search and from the loaded favourites otherwise, and the failure and reload actions switch
 * with them.
 */
import { useEffect, useState } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { ListItem } from '@/components/rows/ListItem';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors } from '@/constants/texts';
import { FavouritesText } from '@/constants/texts/favouritesText';
import { styleVariables } from '@/design/styles';
import { H3 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { getTrainerDisplayName } from '@/helpers/trainers';
import { getAliasedSectionHeader } from '@/helpers/workoutTypes';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { findFavouriteWorkouts } from '@/workout/api/favourites';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import type { Workout } from '@/workout/types';
import { useLoadedFavourites } from '@/workout/useLoadedFavourites';
import { groupWorkoutsByType } from '../rules/groupWorkoutsByType';
import { FavouritesHeading } from './FavouritesHeading';

/** In milliseconds. */
const PAUSE = 500;

async function findFavourites(text: string) {
  // Nothing is requested for an empty text. The null data has the same shape as a real result, and
  // the check in the component passes over it.
  if (!text) return [null, { data: null }] as const;
  const result = await findFavouriteWorkouts(text);
  // Tracked only when a result came back, so a search that gave none is not counted.
  if (result[1]) {
    Analytics.track(analyticsEvent.SEARCH_FOR_WORKOUT, {
      'Screen Name': 'Favourites',
      'Search Text': text,
    });
  }
  return result;
}

/** The workouts that she has marked with a heart, by type. */
export function ViewAllFavourites({ navigation }: ScreenProps<'ViewAllFavourites'>) {
  const { favourites, failure, reload } = useLoadedFavourites();
  // Follows each key press, whereas `asked` changes only when a search is really due.
  const [text, setText] = useState('');
  const [asked, ask] = useState('');
  const search = useDebouncedSearch(ask, PAUSE);
  const answer = useFetched(findFavourites, asked);
  // It stays until the next answer, or until the field is empty.
  const [found, setFound] = useState<Workout[] | null>(null);
  // Setting state while rendering is allowed here because the comparison ends it: on the next pass
  // `found` is the same array and nothing is set.
  if (answer.data && answer.data !== found) setFound(answer.data);

  useEffect(() => Analytics.track('My Favourite Workouts Screen Active'), []);
  useOnDidFocus(navigation, 'dark-content', () =>
    Analytics.track('View All Favourite Workouts Active', {}, false, true, false),
  );

  // Typing "ab" schedules a search. Going back to "a" cancels what is pending but leaves the last
  // results on screen, and an empty field returns to the full list.
  const changeText = (changed: string) => {
    setText(changed);
    if (changed.length > 1) return search.search(changed);
    // Without this a search still waiting for its pause could fire after the field was emptied and
    // bring its results back.
    search.cancel();
    if (changed) return;
    // Both have to be reset: `asked` switches the list and the failure back to the favourites, and
    // a `found` left behind would flash up at the start of the next search.
    ask('');
    setFound(null);
  };

  // She may have taken a heart away since it was found.
  const isFavourite = ({ id }: Workout) => !favourites || favourites.some((one) => one.id === id);
  // During the first search nothing has been found yet, so the full list stays until the answer
  // comes.
  const shown = asked && found ? found.filter(isFavourite) : favourites;
  // Only the failure of the current source counts: a failed search replaces the list with the
  // error panel, and emptying the field leaves that failure behind.
  const hasFailed = asked ? answer.failure : failure;
  return (
    <Screen navigation={navigation} title={FavouritesText.FAVOURITES}>
      <FavouritesHeading
        text={text}
        onChangeText={changeText}
        isSearching={!!asked && answer.isLoading}
      />
      {shown && !hasFailed ? (
        <SectionList
          testID="allFavourites"
          sections={groupWorkoutsByType(shown)}
          keyExtractor={({ id }) => String(id)}
          renderSectionHeader={({ section }) => (
            <H3 text={getAliasedSectionHeader(section.title)} style={styles.heading} />
          )}
          renderItem={({ item }) => (
            <ListItem
              hideImage
              itemTitle={item.name}
              subLabel={getTrainerDisplayName(item.trainer)}
              isNew={item.is_new}
              onPress={() => getCallbackToGoToWorkoutOverview(navigation)(item)}
            />
          )}
          keyboardShouldPersistTaps="handled"
          initialNumToRender={10}
          maxToRenderPerBatch={10}
          contentContainerStyle={styles.list}
        />
      ) : (
        <LoadingErrorPanel
          loading={!hasFailed}
          errorMsg={Errors.GENERIC}
          onReload={asked ? answer.reload : reload}
        />
      )}
    </Screen>
  );
}

/**
 * The list leaves out the base padding that a heading adds itself, so the two together come to
 * `SPACING.S`.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: SPACING.S - styleVariables.paddingBase },
  // As the rows.
  heading: {
    paddingHorizontal: styleVariables.paddingBase,
    paddingVertical: SPACING.Xxxs,
    backgroundColor: PrimaryColour.White,
  },
});

/*
 * Shows what the catalogue has for the text in the route. The text must pass `isSearchable`, then
 * goes through the debounced search, and only then does `Results` mount and ask `findResults` for
 * pages. The items of all loaded pages are grouped under headings at each render, with the
 * trainers joined in. A press on a row opens content or a workout, by the type of the result.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { ListFoot } from '@/components/lists/ListFoot';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { usePagedList } from '@/components/lists/usePagedList';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { CONTENT_LIST_ITEM_TYPE as Kind } from '@/constants/contentModel';
import { Errors, ExploreWorkoutsText } from '@/constants/texts';
import { openContentItem } from '@/content/actions/openContentItem';
import { RegularListItem } from '@/content/items/views/RegularListItem';
import { Button } from '@/design/buttons';
import { AppText, FONT_SIZE, H2, H3 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { formatDifficultyString } from '@/helpers/programLabels';
import { useLoadedTrainers } from '@/programs/useLoadedTrainers';
import { NavBar } from '@/shell/header/NavBar';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import { getMinMaxTimeForWorkout } from '@/workout/rules/listTexts';
import { findResults } from './findResults';
import { type FoundItem, groupItemsByType, RESULT_TYPE } from './groupItemsByType';
import { isSearchable } from './isSearchable';

export type SearchResultsParams = { query: string };

/** In milliseconds. Who goes back at once to change a letter has not searched yet. */
const PAUSE = 500;

/** What there is for a text: programs, challenges and workouts. */
export function SearchResultsScreen({ navigation, route }: ScreenProps<'SearchResultsScreen'>) {
  const { query } = route.params;
  // Undefined until `setSearched` first gets a text. Till then the loading panel stands and
  // `Results` is not mounted, so nothing is requested.
  const [searched, setSearched] = useState<string>();
  const { search } = useDebouncedSearch(setSearched, PAUSE);
  // An effect event calls the newest `search` without being a dependency. The effect therefore
  // runs on mount and when `query` changes, and not whenever a render brings a new function.
  const begin = useEffectEvent(search);
  useEffect(() => begin(query), [query]);

  return (
    <Screen
      navigation={navigation}
      background={GraysColour.BleakGray}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={ExploreWorkoutsText.SEARCH}
          canGoBack
          circleBack
          hideBackText
          bottomShadow
        />
      }
    >
      {!isSearchable(query) ? (
        <NoResults navigation={navigation} />
      ) : searched === undefined ? (
        <LoadingErrorPanel loading />
      ) : (
        <Results query={searched} navigation={navigation} />
      )}
    </Screen>
  );
}

/**
 * Mounted only with a text that has been through the debounce, which is why it can start fetching
 * at once.
 */
function Results({ query, navigation }: { query: string; navigation: Navigation }) {
  const { trainers } = useLoadedTrainers();
  // `findResults` stands at module level, so the hook gets the same function at each render and
  // only `query` can change.
  const found = usePagedList(findResults, query);
  const { items, isLoading, isComplete, reload, listProps } = found;
  // No items means that the first page is still loading or has failed, and `isLoading` tells
  // which. An empty array is truthy, so a search without results goes on to the list below.
  if (!items) {
    return <LoadingErrorPanel loading={isLoading} errorMsg={Errors.GENERIC} onReload={reload} />;
  }

  // The place is a part of the key because only workouts are freed of duplicates: a program that
  // came on two pages would otherwise give the same key twice. The count and the note that nothing
  // was found wait for `isComplete`, as a further page could still change them. `listProps` comes
  // last, so what the hook sets wins over the props above it.
  return (
    <SectionList
      sections={groupItemsByType(items, trainers)}
      keyExtractor={({ type, id }, place) => `${type}-${id}-${place}`}
      renderSectionHeader={({ section }) => <H3 text={section.title} style={styles.heading} />}
      renderItem={({ item }) => <ResultRow result={item} navigation={navigation} />}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <>
          <H2 text={ExploreWorkoutsText.SEARCH_RESULTS} />
          {isComplete && (
            <AppText text={`${items.length} items`} color={GraysColour.OriginalGray} />
          )}
          {isComplete && !items.length && <NoResults navigation={navigation} />}
        </>
      }
      ListFooterComponent={<ListFoot {...found} />}
      {...listProps}
    />
  );
}

/**
 * The types that open as content. Workouts are left out on purpose of the lookup: a type that is
 * not here, or none at all, finds no kind, and `ResultRow` then takes the way to the workout
 * overview.
 */
const KINDS: Partial<Record<string, Kind>> = {
  [RESULT_TYPE.Program]: Kind.Guide,
  [RESULT_TYPE.GuideChallenge]: Kind.GuideChallenge,
  [RESULT_TYPE.CompetitionChallenge]: Kind.CompetitionChallenge,
};

type ResultRowProps = { result: FoundItem; navigation: Navigation };

function ResultRow({ result, navigation }: ResultRowProps) {
  const { name = '', image, difficulty, trainer, type } = result;
  const duration = getMinMaxTimeForWorkout(result.workout_length);
  // For a workout, `getCallbackToGoToWorkoutOverview` returns a function that still has to be
  // called, hence the second pair of brackets with the result.
  const open = () => {
    const itemType = KINDS[type ?? ''];
    if (itemType) openContentItem({ itemType, itemData: result }, navigation);
    else getCallbackToGoToWorkoutOverview(navigation)(result);
  };
  return (
    <View style={styles.row}>
      <RegularListItem
        item={{
          title: name,
          imageUrl: image,
          subtitle: [trainer?.first_name, duration && ` | ${duration}`].filter(Boolean).join(''),
          extraTitle: difficulty ? formatDifficultyString(difficulty) : undefined,
          onPress: open,
        }}
      />
    </View>
  );
}

/**
 * Serves two cases: a text too short to search for, and a finished search that found nothing. Its
 * button goes back to the screen before, where a new text can be typed.
 */
const NoResults = ({ navigation }: { navigation: Navigation }) => (
  <View style={styles.nothing}>
    <AppText
      text={ExploreWorkoutsText.SEARCH_NO_RESULTS_FOUND}
      fontSize={FONT_SIZE.M}
      textAlign="center"
    />
    <Button label={ExploreWorkoutsText.SEARCH_AGAIN} onPress={navigation.goBack} />
  </View>
);

const styles = StyleSheet.create({
  list: { padding: SPACING.S },
  heading: { marginTop: SPACING.M, marginBottom: SPACING.Xxs },
  row: { marginBottom: SPACING.Xs },
  nothing: { alignItems: 'center', gap: SPACING.M, padding: SPACING.M },
});

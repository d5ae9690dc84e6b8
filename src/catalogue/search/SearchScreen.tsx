/*
 * Lets the member browse sections or, once the field has focus, choose a recent search or type a
 * new one. `isSearching` switches the title, the cancel button and the body: focus turns it on,
 * `cancel` turns it off. A typed text is checked for its length, put in the history and then
 * handed to `SearchResultsScreen`, which does the searching. The history lives in the store, so
 * the list of recent searches follows each change to it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { RaisedTextInput } from '@/components/older/inputs/RaisedTextInput';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { ButtonText, Errors, ExploreWorkoutsText } from '@/constants/texts';
import { SectionsContent } from '@/content/sections/SectionsContent';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { SPACING } from '@/design/theme';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import { fetchWorkoutTabV2SearchScreen } from '../api/workoutsTab';
import { addWorkoutSearchHistory, clearAllWorkoutSearchHistory } from '../state/searchHistory';
import { useExploreSearchData } from '../state/useExploreSearchData';
import { isSearchable } from './isSearchable';
import { SearchHistoryItem } from './SearchHistoryItem';

/** A page to browse, until she begins to search. */
export function SearchScreen({ navigation }: ScreenProps<'SearchScreen'>) {
  const dispatch = useAppDispatch();
  const { data: page, failure, reload } = useFetched(required(fetchWorkoutTabV2SearchScreen));
  // Kept apart from `query`, because focus alone brings up the recent searches while the field is
  // still empty. Neither a submit nor a blur resets it, so who comes back from the results is
  // still searching, with her text in the field.
  const [isSearching, setSearching] = useState(false);
  const [query, setQuery] = useState('');
  // Needed for `cancel`: the native input holds the focus itself, and clearing the state does not
  // take it away.
  const field = useRef<TextInput>(null);

  // `push` adds a new results screen for each search, so back leads here again.
  const search = (text: string) => navigation.push('SearchResultsScreen', { query: text });
  const submit = () => {
    // A text that cannot be searched is neither remembered nor opened: "ab" has two letters and
    // stops here, "abs" has three and goes on.
    if (!isSearchable(query)) return;
    // Only typed texts come this way. One that is in the history already moves to its front.
    dispatch(addWorkoutSearchHistory(query));
    search(query);
  };
  // Shared by the cancel button and the hardware back key. The blur matters: with the focus left
  // in the field, the next press on it would bring no `onFocus`, and the recent searches would not
  // come up again.
  const cancel = () => {
    setSearching(false);
    setQuery('');
    field.current?.blur();
  };
  useHardwareBack(cancel, isSearching);

  // The order of the cases in the body counts. The loading panel stands only while there is
  // neither a page nor a failure. Searching is asked before the page, so the recent searches can
  // be used even if the sections failed to load, and the error with its reload shows only outside
  // a search.
  return (
    <Screen
      navigation={navigation}
      scroll={{ showsVerticalScrollIndicator: false }}
      style={styles.page}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={isSearching ? ExploreWorkoutsText.SEARCH : ExploreWorkoutsText.BROWSE}
          canGoBack
          circleBack
          hideBackText
          hideProfile
          headerRight={
            isSearching && (
              <Touchable hitSlop={SPACING.Xxs} onPress={cancel}>
                <AppText text={ButtonText.CANCEL} />
              </Touchable>
            )
          }
          headerRightStyle={styles.cancel}
        />
      }
    >
      <RaisedTextInput
        noShadow
        innerRef={field}
        testID="searchWorkoutsInput"
        placeholder={ExploreWorkoutsText.SEARCH_WORKOUTS}
        icon={<SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} />}
        returnKeyType="search"
        value={query}
        onFocus={() => setSearching(true)}
        onChangeText={setQuery}
        onSubmitEditing={submit}
        containerStyle={styles.field}
      />
      {!page && !failure ? (
        <LoadingErrorPanel loading />
      ) : isSearching ? (
        <RecentSearches
          onSearch={(text) => {
            // Puts the chosen text in the field too, so that it stands there on return. This way
            // goes past `submit`: the text keeps its place in the history, and its length is not
            // checked again.
            setQuery(text);
            search(text);
          }}
        />
      ) : page ? (
        <SectionsContent
          navigation={navigation}
          sections={page.sections}
          fromSearchScreen
          customBottomMarginSelector="mb-xxs"
          smallTitle
        />
      ) : (
        <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={reload} />
      )}
    </Screen>
  );
}

/**
 * With an empty history it draws nothing at all, so neither the heading nor the button to clear is
 * left standing alone. The text can serve as the key because the reducer keeps each text only
 * once.
 */
function RecentSearches({ onSearch }: { onSearch: (text: string) => void }) {
  const dispatch = useAppDispatch();
  const texts = useExploreSearchData();
  if (!texts.length) return null;
  return (
    <View style={styles.recent}>
      <View style={styles.heading}>
        <AppText
          accessibilityRole="header"
          text={ExploreWorkoutsText.SEARCH_RECENT_SEARCHES}
          fontSize={FONT_SIZE.M}
          weight={WEIGHT.SemiBold}
        />
        <Touchable hitSlop={SPACING.Xxs} onPress={() => dispatch(clearAllWorkoutSearchHistory())}>
          <AppText text={ExploreWorkoutsText.SEARCH_CLEAR_HISTORY} />
        </Touchable>
      </View>
      {texts.map((text) => (
        <SearchHistoryItem
          key={text}
          searchWorkoutsText={text}
          onSearchHistoryItemClick={onSearch}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: SPACING.Xxxs },
  cancel: { width: 'auto', paddingRight: SPACING.Xxxxs },
  field: { marginHorizontal: SPACING.S, marginBottom: SPACING.M },
  recent: { marginHorizontal: SPACING.S },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: SPACING.Xxxs,
  },
});

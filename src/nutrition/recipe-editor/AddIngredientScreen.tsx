/*
 * Lets the member search recipes and ingredients and put them into the recipe she is writing.
 * useAddList holds the text, the category, the switch and the items found, and useAddToRecipe
 * supplies what the rows do. Both get the same `track`, so the events they send through it carry
 * the recipe's name. The screen keeps no state of its own, and the basket at its foot leads back.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { RaisedTextInput } from '@/components/inputs/RaisedTextInput';
import { useEndReachedOnce } from '@/components/lists/useEndReachedOnce';
import { hidePickerIfVisible } from '@/components/pickers/activePicker';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { ToggleSwitch } from '@/components/small/ToggleSwitch';
import { Constants } from '@/constants/appConstants';
import { Errors, ExploreWorkoutsText, RecipeEditorText } from '@/constants/texts';
import { BUTTON_SIZE, ButtonHollow } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { idKeyExtractor } from '@/helpers/lists';
import { Analytics } from '@/services/analytics/Analytics';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import type { RootState } from '@/store/store';
import { AddItemButton } from '../parts/AddItemButton';
import { AddListItem } from './AddListItem';
import { RecipeBasket } from './RecipeBasket';
import { useAddList } from './useAddList';
import { useAddToRecipe } from './useAddToRecipe';

/** Where she picks what goes into her recipe. */
export function AddIngredientScreen({ navigation }: ScreenProps<'AddIngredient'>) {
  // The store itself and not a selector: the name is needed just when an event is sent, so a
  // change of the recipe does not render this screen again.
  const store = useStore<RootState>();
  // Reads the name at the moment of the call, so even a copy kept from an earlier render reports
  // the current one. `properties` are spread last and win: an event with its own 'Meal Name'
  // replaces this one.
  const track = (event: string, properties: object = {}) => {
    const { name } = store.getState().cyor.mealRecipe;
    Analytics.track(event, { 'Meal Name': name || 'None', ...properties });
  };
  // While `isFetching` is set, both category buttons are disabled, so they cannot start another
  // fetch. The button of the category that shows is disabled in any case.
  const list = useAddList(track);
  const { onAdd, onDelete } = useAddToRecipe(track);
  // Spread into the FlatList below, which is how its end leads to `loadMore`.
  const ending = useEndReachedOnce(list.loadMore, list.items);
  // Does nothing on mount: the function is returned as the cleanup, so a picker that is still open
  // is hidden when the screen goes.
  useEffect(() => hidePickerIfVisible, []);

  const onCreateIngredient = () => {
    track('Edit Ingredient Values Initiated', { 'Ingredient Name': 'None' });
    track('Create Ingredient Initiated');
    navigation.navigate('CreateEditIngredient', { edit: false });
  };

  // One panel for two places: alone when nothing is listed, or under the items when a later load
  // fails. It is `false` without a failure, which the footer turns into null.
  const failure = list.hasFailed && (
    <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={list.reload} />
  );

  // The order of the cases matters. A fetch hides the list behind a spinner, then a failure
  // without items shows the panel alone, and what is left is the list. So "no results" is not
  // shown for a failed search. With 25 items and a failed load of more, the 25 stay and the panel
  // comes below them. Taps are "handled" so that a row can be pressed while the keyboard is open;
  // otherwise the first tap would just close it.
  return (
    <Screen
      navigation={navigation}
      title={RecipeEditorText.ADD_INGREDIENT}
      foot={<RecipeBasket onPress={() => navigation.pop()} />}
    >
      <View style={styles.search}>
        <RaisedTextInput
          placeholder={RecipeEditorText.SEARCH}
          icon={<SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} />}
          value={list.text}
          onChangeText={list.type}
          onClearText={() => list.type('')}
          onSubmitEditing={list.submit}
          returnKeyType="search"
          loading={list.isFetching}
        />
        <View style={styles.categories}>
          {([Constants.recipes, Constants.ingredients] as const).map((category) => (
            <ButtonHollow
              key={category}
              label={category}
              size={BUTTON_SIZE.Medium}
              selected={category === list.category}
              textColor={category === list.category ? PrimaryColour.White : PrimaryColour.Midnight}
              outlineColor={PrimaryColour.Midnight}
              disabled={list.isFetching || category === list.category}
              onPress={() => list.showCategory(category)}
              style={styles.category}
            />
          ))}
        </View>
        <View style={styles.own}>
          <AppText text={RecipeEditorText.ownOnly(list.category)} />
          <ToggleSwitch
            aria-label={RecipeEditorText.ownOnly(list.category)}
            value={list.ownOnly}
            onValueChange={list.showOwnOnly}
          />
        </View>
        <AddItemButton text={RecipeEditorText.CREATE_INGREDIENT} onPress={onCreateIngredient} />
      </View>
      {list.isFetching ? (
        <LoadingSpinner />
      ) : (
        (!list.items.length && failure) || (
          <FlatList
            data={list.items}
            keyExtractor={idKeyExtractor}
            renderItem={({ item }) => <AddListItem item={item} onAdd={onAdd} onDelete={onDelete} />}
            initialNumToRender={25}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            {...ending}
            ListEmptyComponent={
              <AppText
                text={ExploreWorkoutsText.SEARCH_NO_RESULTS_FOUND}
                textAlign="center"
                color={GraysColour.OriginalGray}
                style={styles.empty}
              />
            }
            ListFooterComponent={list.isFetchingMore ? <LoadingSpinner /> : failure || null}
          />
        )
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  search: { gap: SPACING.Xxs, paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xxs },
  categories: { flexDirection: 'row', gap: SPACING.Xxs },
  category: { flex: 1 },
  own: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  empty: { padding: SPACING.M },
});

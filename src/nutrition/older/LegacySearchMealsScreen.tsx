import { useEffect, useEffectEvent } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { SearchThinIcon } from '@/components/icons';
import { RaisedTextInput } from '@/components/older/inputs';
import { HollowTagButton } from '@/components/small/HollowTagButton';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { RECIPE_BOOK_TABS_NAMES } from '@/constants/enums';
import { Errors, MealText } from '@/constants/texts';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { Analytics } from '@/services/analytics/Analytics';
import { type HandedOver, handOver, takeOver } from '@/shell/navigation/handOver';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import { addFavouriteMeal, removeFavouriteMeal } from '../api/older/meals';
import { isCreatedByUser } from '../rules/itemKinds';
import { nutritionMealOf } from '../rules/legacyMeals';
import type { LegacyMealPlanMeal } from '../state/LegacyMealPlanMeal';
import { ListItemMeal } from './ListItemMeal';
import { mealTypeName, mealTypes, searchHeaderName } from './mealTypes';
import { useLegacySearch } from './useLegacySearch';

export type LegacySearchMealsParams =
  | {
      /** The time of the day to begin with. */
      slot?: string;
      /** Begins with what she likes. */
      favourites?: boolean;
      /** She chooses a meal for the screen that she came from. */
      showAddButton?: boolean;
      /** Gets it, and what she made of it on the meal's own screen. */
      onSelectionMade?: HandedOver<(entry: LegacyMealPlanMeal, adjusted?: NutritionMeal) => void>;
    }
  | undefined;

type Entry = LegacyMealPlanMeal | undefined;

/** Finds the meals of the REST API. */
export function LegacySearchMealsScreen({ navigation, route }: ScreenProps<'SearchMeals'>) {
  const { slot, favourites, showAddButton = false, onSelectionMade } = route.params ?? {};
  const dispatch = useAppDispatch();
  const search = useLegacySearch(slot, favourites);
  const { results, status } = search;

  const report = useEffectEvent(() => {
    Analytics.track('View Meals', { 'Time Slot': slot ?? 'Search Meals' });
    Analytics.track('Search Meals Active', {}, false, true, false);
  });
  useEffect(() => report(), []);

  const choose = (entry: Entry, adjusted?: NutritionMeal) => {
    if (entry) takeOver(onSelectionMade)?.(entry, adjusted);
    navigation.pop();
  };
  const open = (_state: undefined, entry: Entry) => {
    if (!entry) return;
    navigation.push('Meal', {
      meal: nutritionMealOf(entry),
      onAddToPlan: showAddButton
        ? handOver((adjusted: NutritionMeal) => choose(entry, adjusted))
        : undefined,
    });
  };

  return (
    <Screen navigation={navigation} title={`Search ${searchHeaderName(slot)}`}>
      <RaisedTextInput
        placeholder={MealText.SEARCH_RECIPES}
        icon={<SearchThinIcon />}
        loading={status === 'searching'}
        value={search.searchText}
        onChangeText={search.setSearchText}
        onSubmitEditing={search.search}
        returnKeyType="search"
        containerStyle={styles.field}
      />
      <View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.tags}
        >
          <HollowTagButton
            tagText={RECIPE_BOOK_TABS_NAMES.Favourites}
            selected={search.filterFavourites}
            onPress={search.toggleFavourites}
          />
          {mealTypes.map((type) => (
            <HollowTagButton
              key={type}
              tagText={mealTypeName(type)}
              selected={type === search.filterSlot}
              onPress={() => search.toggleSlot(type)}
            />
          ))}
        </ScrollView>
      </View>
      <FlatList
        data={results}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <ListItemMeal
            mealItem={item}
            meal
            searchResult
            showAddButton={showAddButton}
            mealType={mealTypeName(item.time_slot)}
            itemTitle={item.meal.name}
            displayVerified={!isCreatedByUser(item.meal)}
            isFavourite={item.favourite}
            onPress={open}
            onAdd={choose}
            addFavouriteMeal={(entry) => entry && dispatch(addFavouriteMeal(entry))}
            removeFavouriteMeal={(entry) => entry && dispatch(removeFavouriteMeal(entry))}
            style={styles.row}
          />
        )}
        ListFooterComponent={
          status === 'failed' ? (
            <LoadingErrorPanel errorMsg={Errors.LOADING_RECIPES_FAILED} onReload={search.search} />
          ) : null
        }
        ListEmptyComponent={
          status === 'done' ? (
            <AppText
              text={MealText.NOTHING_FOUND}
              textAlign="center"
              color={GraysColour.OriginalGray}
            />
          ) : null
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: SPACING.S, marginVertical: SPACING.Xxs },
  row: { paddingHorizontal: SPACING.S },
  tags: { paddingHorizontal: SPACING.S, paddingBottom: SPACING.Xxs },
});

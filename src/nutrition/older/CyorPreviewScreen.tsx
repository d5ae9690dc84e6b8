import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { RaisedTextInput } from '@/components/older/inputs';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors, MealPlanText, MealText, NutritionText, RecipeEditorText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, H2, H3 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCyorPreviewData, searchMealsInCyorPreview } from '../api/older/ownMeals';
import { searchFilters } from '../api/older/searchFilters';
import { AddItemButton } from '../parts/AddItemButton';
import { nutritionMealOf } from '../rules/legacyMeals';
import { clearCyorPreview } from '../state/cyor/cyorReducer';
import type { LegacyMealPlanMeal } from '../state/LegacyMealPlanMeal';
import { PreviewRow } from './PreviewRow';

const routeOrigin = 'CyorPreview';

/** In milliseconds. */
const PAUSE_IN_TYPING = 500;

/** The recipes that she has written, as the REST API has them. A search finds the app's own too. */
export function CyorPreviewScreen({ navigation }: ScreenProps<'CyorPreview'>) {
  const dispatch = useAppDispatch();
  const meals = useAppSelector(({ cyor }) => cyor.cyorPreviewData);
  const isSearching = useAppSelector(({ cyor }) => cyor.searchMealsInPreview);
  const isOnline = useIsOnline();
  const hasFailed = useAppSelector(({ cyor }) => cyor.previewFailed) || !(meals.length || isOnline);
  const filters = useAppSelector(searchFilters, shallowEqual);
  const [searchText, setSearchText] = useState('');
  const [isLoading, setLoading] = useState(true);

  const find = async (text: string) => {
    Analytics.track('Search Initiated', { 'Screen Name': 'CYOR Preview' });
    TrackingServices.Mparticle.logContentSearchedEvent({
      search_text: text,
      search_location: routeOrigin,
      search_category: 'Created Recipe',
    });
    setLoading(true);
    await dispatch(searchMealsInCyorPreview({ searchText: text, ...filters }));
    setLoading(false);
  };
  const typing = useDebouncedSearch(find, PAUSE_IN_TYPING);
  const change = (text: string) => {
    setSearchText(text);
    typing.search(text);
  };

  const load = async () => {
    setLoading(true);
    await dispatch(getCyorPreviewData());
    setLoading(false);
    if (searchText) await find(searchText);
  };
  useEachVisit(() => {
    // The recipe editor has emptied the list. From a recipe that she had found she comes back to the others.
    if (hasFailed || !searchText || meals.length === 0) load();
  });
  useEffect(
    () => () => {
      dispatch(clearCyorPreview());
    },
    [dispatch],
  );

  const open = (entry: LegacyMealPlanMeal) =>
    navigation.navigate('Meal', { meal: nutritionMealOf(entry), routeOrigin });
  const create = () => navigation.navigate('CyorScreen', { editRecipe: false, routeOrigin });

  return (
    <Screen navigation={navigation} title={MealPlanText.SEARCH}>
      <View style={styles.head}>
        <RaisedTextInput
          placeholder={MealText.SEARCH_RECIPES}
          icon={<SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} />}
          loading={isSearching}
          value={searchText}
          onChangeText={change}
          onClearText={() => change('')}
          returnKeyType="search"
        />
        <H2 text={MealText.ADD_YOUR_OWN} />
        <AddItemButton text={RecipeEditorText.TITLE} onPress={create} />
      </View>
      {isSearching || (isLoading && !hasFailed && meals.length === 0) ? (
        <LoadingSpinner />
      ) : (
        <FlatList
          data={meals}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => <PreviewRow entry={item} onPress={open} />}
          ListHeaderComponent={
            searchText ? null : (
              <View style={styles.title}>
                <H3 text={MealText.RECENTLY_ADDED} />
                <AppText text={MealText.RECENTLY_CREATED} color={GraysColour.OriginalGray} />
              </View>
            )
          }
          ListFooterComponent={
            hasFailed ? (
              <LoadingErrorPanel errorMsg={Errors.LOADING_RECIPES_FAILED} onReload={load} />
            ) : !searchText && meals.length === 0 ? (
              <AppText
                text={NutritionText.NO_MEALS_ADDED}
                textAlign="center"
                color={GraysColour.OriginalGray}
              />
            ) : null
          }
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { gap: SPACING.Xs, paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xxs },
  title: { paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xxs },
});

import { useEffect, useEffectEvent } from 'react';
import { Animated, FlatList, StyleSheet, View } from 'react-native';
import { useEndReachedOnce } from '@/components/lists/useEndReachedOnce';
import { useHidingHeader } from '@/components/lists/useHidingHeader';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { NutritionCalendarType } from '@/constants/enums';
import { Errors, MealText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { LoadingCover } from '../parts/LoadingCover';
import { NutritionMealListItem } from '../parts/NutritionMealListItem';
import { getNutritionEatingTimeTitle } from '../rules/eatingTimes';
import { useFavouritesMeals } from '../useFavouritesMeals';
import { useMealPlans } from '../useMealPlans';
import { SearchMealsHeader } from './SearchMealsHeader';
import { useMealSearch } from './useMealSearch';

export type SearchMealsParams =
  | {
      /** The day of the plan that gets the meal, as 2025-03-01. */
      selectedDate?: string;
      /** The time of the day to begin with; with a day the one that gets the meal. */
      timeSlot?: string;
      /** Searched in place of the member's own diet. */
      dietTypeId?: string;
      /** The meal takes the place of what is planned for that time. */
      switchMeal?: boolean;
      /** The tab of the recipe book that is searched, in place of all recipes. */
      searchFor?: string;
    }
  | undefined;

/** Finds recipes by their names and times of the day, to look at or to plan at once. */
export function SearchMealsScreen({ navigation, route }: ScreenProps<'SearchMeals'>) {
  const { selectedDate, timeSlot, switchMeal } = route.params ?? {};
  const { isFavourite } = useFavouritesMeals();
  const { addMealToPlan, isLoading: isPlanning } = useMealPlans();
  const { meals, isLoading, loadMore, ...search } = useMealSearch(route.params);
  const { onScroll, ...ends } = useEndReachedOnce(loadMore, meals);
  const { header, scrolling } = useHidingHeader(onScroll);

  const report = useEffectEvent(() =>
    TrackingServices.Mparticle.logScreenEvent('SearchMeals', { sub_tab_name: timeSlot }),
  );
  useEffect(() => void report(), []);

  const open = (meal: NutritionMeal) =>
    navigation.navigate('Meal', {
      meal,
      ...(selectedDate && { selectedDate, timeSlot, switchMeal }),
    });
  const plan = (found: NutritionMeal) => {
    const meal = { ...found, isFavourite: isFavourite(found.id) };
    if (selectedDate) {
      const showPlan = () => {
        if (navigation.isFocused()) navigation.navigate('Nutrition');
      };
      addMealToPlan([selectedDate], meal, switchMeal, timeSlot, showPlan);
    } else {
      const type = NutritionCalendarType.ADD;
      navigation.navigate('AddMealCalendarView', { type, meals: [meal] });
    }
  };

  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={getNutritionEatingTimeTitle(search.titleSlot ?? '', true) ?? MealText.ALL_MEALS}
          canGoBack
          hideBackText
          hideProfile
          headerRight={<SvgIcons type={ICON_TYPE.Search} fill={GraysColour.GrayMedium} />}
        />
      }
      over={<LoadingCover isVisible={isPlanning} />}
    >
      <View style={styles.search}>
        <Animated.View {...header}>
          <SearchMealsHeader
            isSearchLoading={isLoading}
            onSearchTextChange={search.onSearchTextChange}
            onSearch={search.searchTyped}
            nutritionTags={search.tags}
            isSelected={search.isSelected}
            onTagPressed={search.onTagPressed}
          />
        </Animated.View>
        <FlatList
          data={meals}
          keyExtractor={({ id }) => id}
          initialNumToRender={10}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          renderItem={({ item }) => (
            <NutritionMealListItem
              item={item}
              iconType={ICON_TYPE.ExpandIcon}
              onPress={open}
              onIconPress={plan}
            />
          )}
          ListFooterComponent={
            <View style={styles.foot}>
              {isLoading ? (
                <LoadingSpinner />
              ) : search.hasFailed ? (
                <LoadingErrorPanel
                  errorMsg={Errors.LOADING_RECIPES_FAILED}
                  onReload={search.reload}
                />
              ) : (
                search.isEmpty && (
                  <AppText text={MealText.NOTHING_FOUND} color={GraysColour.OriginalGray} />
                )
              )}
            </View>
          }
          {...ends}
          {...scrolling}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  search: { flex: 1, overflow: 'hidden' },
  foot: { alignItems: 'center', minHeight: 80, paddingVertical: SPACING.M },
});

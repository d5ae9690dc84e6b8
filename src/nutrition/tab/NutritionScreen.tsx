/*
 * Shows the nutrition tab as two inner tabs, recipes and the meal plan, once the member has a
 * diet. `useDietSetup` tells whether she has one and sends her to choose it if not; until then
 * `UnloadedScreen` stands in place of the tabs. The shown tab is local state, changed by her own
 * tap, by a link's parameters, or by the setup when she declines it. Link parameters are cleared
 * once they have been followed, so the same link works a second time.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { TabLabel } from '@/components/older/TabLabel';
import { Tabs } from '@/components/older/Tabs';
import { MealPlanText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { HeaderButton } from '@/shell/header/HeaderButton';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch } from '@/store/hooks';
import { MealPlan } from '../meal-plan/MealPlan';
import { RecipesScreen } from '../recipes/RecipesScreen';
import { setNutritionActiveTab } from '../state/nutrition';
import { useDietSetup } from './useDietSetup';

/**
 * The position in this list is the tab index used everywhere below, including the `index` of a
 * link.
 */
const routes = [
  { key: 'recipes', title: MealPlanText.RECIPES },
  { key: 'mealPlan', title: MealPlanText.MEAL_PLAN },
] as const;

/**
 * Must stay the position of `mealPlan` in `routes`, since tracking, the header and the range
 * question compare with it.
 */
const MEAL_PLAN = 1;

export type NutritionParams =
  | {
      /** The tab that a link asks for. */
      index?: number;
      nutritionTab?: (typeof routes)[number]['key'];
      /** The day that the plan shows, as 2025-03-01. */
      selectedDate?: string;
      /** Whose recipes show in place of those of the member's own diet. */
      dietTypeId?: string;
    }
  | undefined;

/** The recipes for a member's diet, and her week of meals. */
export function NutritionScreen({ navigation, route: { params } }: ScreenProps<'Nutrition'>) {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  // Declining the setup sets the index directly, so it is neither tracked nor stored as a tab
  // change.
  const { hasDiet, failure, reload, askForRange } = useDietSetup(navigation, () => setIndex(0));
  const { index: linkedIndex, nutritionTab, selectedDate, dietTypeId } = params ?? {};

  useOnDidFocus(navigation, 'dark-content', () =>
    Analytics.track('Nutrition Tab Active', {}, true),
  );

  const onNutritionTabChanged = (chosen: number) => {
    const tab = routes[chosen];
    // Stops for an unknown tab as well as for the one already shown. A key that `followTab` cannot
    // find arrives as -1, for which `routes` has no entry.
    if (!tab || chosen === index) return;
    setIndex(chosen);
    dispatch(setNutritionActiveTab(tab.key));
    TrackingServices.Mparticle.logScreenEvent('Nutrition', { tab_name: tab.title });
    Analytics.track(chosen === MEAL_PLAN ? 'Nutrition Tab Active' : 'Recipe Tab Opened');
    // Comes last, after the tab has changed, so the question appears over the plan. Declining it
    // may lead back to the recipes.
    if (chosen === MEAL_PLAN) askForRange();
  };

  // What a tab was opened with counts once: she may turn away, and then be led there again.
  const followLink = useEffectEvent((linked: number) => {
    // An index outside the list is ignored, but the parameter is cleared all the same.
    if (routes[linked]) setIndex(linked);
    navigation.setParams({ index: undefined });
  });
  // Takes the same way as a tap, so this kind of link is tracked and may raise the range question.
  const followTab = useEffectEvent((key: string) => {
    onNutritionTabChanged(routes.findIndex((tab) => tab.key === key));
    navigation.setParams({ nutritionTab: undefined });
  });
  useEffect(() => {
    // Compares with undefined because 0 is a valid index, that of the recipes.
    if (linkedIndex !== undefined) followLink(linkedIndex);
  }, [linkedIndex]);
  useEffect(() => {
    // Waits for the diet, and the parameter stays until then. Otherwise the range question could
    // come up while she is still being sent to choose a diet.
    if (nutritionTab && hasDiet) followTab(nutritionTab);
  }, [nutritionTab, hasDiet]);

  const isPlanShown = index === MEAL_PLAN;
  const bar = (
    <NavBar
      navigation={navigation}
      appLogoHeader
      headerLeft={
        <HeaderButton
          aria-label={MealPlanText.RECIPE_BOOK}
          onPress={() => navigation.navigate('MyRecipeBook')}
        >
          <SvgIcons type={ICON_TYPE.ChefHat} />
        </HeaderButton>
      }
      hideProfile={!isPlanShown}
      showProfileImage={isPlanShown}
      headerRight={
        <HeaderButton
          aria-label={MealPlanText.SEARCH}
          onPress={() => navigation.navigate('SearchMeals')}
        >
          <SvgIcons type={ICON_TYPE.Search} />
        </HeaderButton>
      }
    />
  );
  // The bar is built before this point so that the header is the same with and without a diet.
  if (!hasDiet) {
    return <UnloadedScreen navigation={navigation} bar={bar} failure={failure} reload={reload} />;
  }

  return (
    <Screen navigation={navigation} bar={bar}>
      <Tabs
        navigationState={{ index, routes: [...routes] }}
        onIndexChange={onNutritionTabChanged}
        renderScene={({ key }) =>
          key === 'recipes' ? (
            <RecipesScreen navigation={navigation} dietTypeId={dietTypeId} />
          ) : (
            <MealPlan
              navigation={navigation}
              openedDate={selectedDate}
              isActivated={isPlanShown}
              askForRange={askForRange}
            />
          )
        }
        renderLabel={TabLabel}
        tabBarStyle={styles.tabs}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ tabs: { borderBottomWidth: 1 } });

/*
 * Shows the member's favourite recipes and her own ones as two tabs, with a search button in the
 * bar. The tabs and the button share one index, so a search is opened with the key of the tab that
 * shows.
 */
import { useState } from 'react';
import { TabLabel } from '@/components/older/TabLabel';
import { Tabs } from '@/components/older/Tabs';
import { RECIPE_BOOK_TABS_NAMES } from '@/constants/enums';
import { MealPlanText, MealText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { HeaderButton } from '@/shell/header/HeaderButton';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { CustomisedRecipes } from './CustomisedRecipes';
import { FavouriteRecipes } from './FavouriteRecipes';

/**
 * The name is title and key at once, so changing it also changes what the search screen is told.
 * Built outside the component, the array stays the same between renders.
 */
const routes = Object.values(RECIPE_BOOK_TABS_NAMES).map((name) => ({ key: name, title: name }));

/** The recipes that the member likes, and those that she has written. */
export function MyRecipeBookScreen({ navigation }: ScreenProps<'MyRecipeBook'>) {
  // Kept here and not further down because the bar needs it too.
  const [index, setIndex] = useState(0);

  // Whatever is not the favourites tab shows her own recipes, so a further name in
  // RECIPE_BOOK_TABS_NAMES would need its own case in renderScene.
  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={MealText.MY_RECIPES}
          canGoBack
          hideBackText
          hideProfile
          headerRight={
            <HeaderButton
              aria-label={MealPlanText.SEARCH}
              onPress={() => navigation.push('SearchMeals', { searchFor: routes[index]?.key })}
            >
              <SvgIcons type={ICON_TYPE.Search} />
            </HeaderButton>
          }
        />
      }
    >
      <Tabs
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        lazy
        renderScene={({ key }) =>
          key === RECIPE_BOOK_TABS_NAMES.Favourites ? (
            <FavouriteRecipes navigation={navigation} />
          ) : (
            <CustomisedRecipes navigation={navigation} />
          )
        }
        renderLabel={TabLabel}
      />
    </Screen>
  );
}

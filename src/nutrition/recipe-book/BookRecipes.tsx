import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { SPACING } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useFavouritesMeals } from '../useFavouritesMeals';
import { BookRecipe } from './BookRecipe';

type BookRecipesProps = {
  navigation: Navigation;
  recipes: readonly NutritionMeal[];
  header?: ReactElement;
  /** Shown when there are none. */
  empty: ReactElement;
};

/** Recipes of the member's book. */
export function BookRecipes({ navigation, recipes, header, empty }: BookRecipesProps) {
  const { favouriteMeals, toggleMealFavourite } = useFavouritesMeals();
  const hearts = favouriteMeals && new Set(favouriteMeals.map(({ id }) => id));
  const open = (meal: NutritionMeal) => navigation.navigate('Meal', { meal });

  return (
    <FlatList
      data={recipes}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      renderItem={({ item }) => (
        <BookRecipe
          item={item}
          isFavourite={hearts ? hearts.has(item.id) : !!item.isFavourite}
          onPress={open}
          onToggle={toggleMealFavourite}
        />
      )}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: SPACING.Xxs } });

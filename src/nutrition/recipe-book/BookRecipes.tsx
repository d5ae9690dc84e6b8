/*
 * Lists recipes in a FlatList that scrolls by itself. The header and footer stay when there are no
 * recipes, with `empty` standing between them.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { SPACING } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { BookRecipe } from './BookRecipe';

type BookRecipesProps = {
  navigation: Navigation;
  /**
   * Their ids serve as row keys, so a recipe must not be in here twice.
   */
  recipes: readonly NutritionMeal[];
  header?: ReactElement;
  /** Shown when there are none. */
  empty: ReactElement;
  footer?: ReactElement;
  /**
   * Handed on unchanged to the memoised rows: a function that stays the same between renders
   * spares them a new render.
   */
  onHeartPress?: () => void;
};

/** Recipes of the member's book. */
export const BookRecipes = ({
  navigation,
  recipes,
  header,
  empty,
  footer,
  onHeartPress,
}: BookRecipesProps) => (
  <FlatList
    data={recipes}
    keyExtractor={({ id }) => id}
    showsVerticalScrollIndicator={false}
    ListHeaderComponent={header}
    ListEmptyComponent={empty}
    ListFooterComponent={footer}
    renderItem={({ item }) => (
      <BookRecipe item={item} navigation={navigation} onHeartPress={onHeartPress} />
    )}
    contentContainerStyle={styles.list}
  />
);

const styles = StyleSheet.create({ list: { paddingVertical: SPACING.Xxs } });

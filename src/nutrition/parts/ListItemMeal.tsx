/*
 * Shows a meal's picture beside its title, with no press handler, and skips rendering again while
 * its props stay the same.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SPACING } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { MealPicture } from './MealPicture';
import { MealTitle } from './MealTitle';

/**
 * The time shown comes from `mealType` alone; the meal's own time is not read. An inline `style`
 * object is new on each render and would defeat the `memo`.
 */
type ListItemMealProps = {
  mealPlan: NutritionMeal;
  /** The time of the day that stands above its name. */
  mealType?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** A meal that is only shown. */
export const ListItemMeal = memo(function ListItemMeal({
  mealPlan: { imageUrl, name, isFavourite },
  mealType,
  style,
}: ListItemMealProps) {
  return (
    <View style={[styles.row, style]}>
      <MealPicture url={imageUrl} />
      <MealTitle slot={mealType} name={name} isFavourite={isFavourite} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    paddingVertical: SPACING.Xxxs,
  },
});

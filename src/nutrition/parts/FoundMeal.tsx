import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { RowFrame } from '@/components/rows/RowFrame';
import { GraysColour, SPACING } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { MealPicture } from './MealPicture';
import { MealTitle } from './MealTitle';

type FoundMealProps = {
  meal: NutritionMeal;
  onPress: () => void;
  /** At the end of the row. */
  button: ReactNode;
};

/** What rows of long lists of meals look like. */
export const FoundMeal = ({ meal, onPress, button }: FoundMealProps) => (
  <RowFrame
    activeOpacity={0.5}
    onPress={onPress}
    left={<MealPicture url={meal.imageUrl} size={84} />}
    buttons={button}
    style={styles.row}
  >
    <MealTitle slot={meal.timeSlot} name={meal.name} />
  </RowFrame>
);

const styles = StyleSheet.create({
  row: {
    marginHorizontal: SPACING.S,
    paddingHorizontal: 0,
    paddingVertical: SPACING.Xxxs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
});

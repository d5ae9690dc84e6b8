import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { RowFrame } from '@/components/rows/RowFrame';
import { type ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { MealPicture } from './MealPicture';
import { MealTitle } from './MealTitle';

type NutritionMealListItemProps = {
  item: NutritionMeal;
  iconType: ICON_TYPE;
  // Both are told the meal, so that all rows of a list can share them.
  onPress: (meal: NutritionMeal) => void;
  onIconPress: (meal: NutritionMeal) => void;
};

/** A meal that was found, with something to do with it at once. */
export const NutritionMealListItem = memo(function NutritionMealListItem({
  item,
  iconType,
  onPress,
  onIconPress,
}: NutritionMealListItemProps) {
  return (
    <RowFrame
      activeOpacity={0.5}
      onPress={() => onPress(item)}
      left={<MealPicture url={item.imageUrl} size={84} />}
      buttons={
        <Touchable
          aria-label={iconLabel(iconType)}
          hitSlop={8}
          onPress={() => onIconPress(item)}
          style={styles.button}
        >
          <SvgIcons type={iconType} width={18} height={18} fill={PrimaryColour.ActiveBlue} />
        </Touchable>
      }
      style={styles.row}
    >
      <MealTitle slot={item.timeSlot} name={item.name} />
    </RowFrame>
  );
});

const styles = StyleSheet.create({
  row: {
    marginHorizontal: SPACING.S,
    paddingHorizontal: 0,
    paddingVertical: SPACING.Xxxs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  button: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: PrimaryColour.ActiveBlue,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

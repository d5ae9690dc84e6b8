import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { type ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { FoundMeal } from './FoundMeal';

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
    <FoundMeal
      meal={item}
      onPress={() => onPress(item)}
      button={
        <Touchable
          aria-label={iconLabel(iconType)}
          hitSlop={8}
          onPress={() => onIconPress(item)}
          style={styles.button}
        >
          <SvgIcons type={iconType} width={18} height={18} fill={PrimaryColour.ActiveBlue} />
        </Touchable>
      }
    />
  );
});

const styles = StyleSheet.create({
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

/*
 * Draws one diet as a row with a radio mark, its name and, where it has them, a description and an
 * icon. It keeps no state: the parent says whether it is selected and learns of a press through
 * onPress.
 */
import { StyleSheet, View } from 'react-native';
import { type ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { NutritionDietType } from '@/helpers/nutritionRecords';

type SelectDietItemPanelProps = {
  item: NutritionDietType;
  isSelected: boolean;
  /**
   * Gets the whole diet, so the parent can pass a state setter directly.
   */
  onPress: (item: NutritionDietType) => void;
  bottomBorder?: boolean;
};

/** A diet that she may choose. */
export function SelectDietItemPanel({
  item,
  isSelected,
  onPress,
  bottomBorder,
}: SelectDietItemPanelProps) {
  const { type, description, icon } = item;
  // The double negations below turn an empty text into false; React Native can't render a bare
  // string outside a text element.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      activeOpacity={1}
      onPress={() => onPress(item)}
      style={[styles.row, bottomBorder && styles.border]}
    >
      <View style={[styles.mark, isSelected && styles.marked]}>
        {isSelected && <View style={styles.dot} />}
      </View>
      <View style={styles.text}>
        <AppText text={type} weight={WEIGHT.SemiBold} fontSize={FONT_SIZE.H4} />
        {!!description && (
          <AppText text={description} fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray} />
        )}
      </View>
      {!!icon && <SvgIcons type={icon as ICON_TYPE} />}
    </Touchable>
  );
}

/**
 * The ring is 20 wide with a border of 1, which leaves 18 inside; the dot of 14 thus has a gap of
 * 2 all round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs, paddingVertical: SPACING.Xs },
  border: { borderBottomWidth: 1, borderBottomColor: GraysColour.LighterGray },
  mark: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: GraysColour.OriginalGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  marked: { borderColor: PrimaryColour.ActiveBlue },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: PrimaryColour.ActiveBlue },
  text: { flex: 1, gap: 2 },
});

/*
 * Shows the preparation and cooking times side by side with a thin line between them.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MealText } from '@/constants/texts';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type NutritionPrepAndCookTimeProps = {
  /** In minutes, as is the other. */
  preparationTime?: number | null;
  cookingTime?: number | null;
  style?: StyleProp<ViewStyle>;
};

export const NutritionPrepAndCookTime = ({
  preparationTime,
  cookingTime,
  style,
}: NutritionPrepAndCookTimeProps) => (
  <View style={[styles.row, style]}>
    <Time label={MealText.PREP_TIME} minutes={preparationTime} />
    <View style={styles.line} />
    <Time label={MealText.COOK_TIME} minutes={cookingTime} />
  </View>
);

/**
 * `== null` catches null and undefined but lets 0 through, so a recipe without cooking shows its 0
 * minutes and only an unknown time becomes a dash. The inner text is nested so that label and
 * value flow as one.
 */
const Time = ({ label, minutes }: { label: string; minutes?: number | null }) => (
  <AppText fontSize={FONT_SIZE.S} textAlign="center" style={styles.time}>
    {label}
    <AppText text={minutes == null ? '–' : MealText.minutes(minutes)} weight={WEIGHT.Bold} />
  </AppText>
);

/**
 * Both times take an equal share of the width, which keeps the line in the middle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: SPACING.Xxs,
    borderRadius: 12,
    backgroundColor: GraysColour.BleakGray,
  },
  time: { flex: 1 },
  line: { width: 1, height: 16, backgroundColor: GraysColour.GrayMedium },
});

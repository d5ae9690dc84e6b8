/*
 * Shows two coloured panels side by side, the calories of a day and the range for them, both drawn
 * by one small component from a caption, a value and a colour.
 */
import { StyleSheet, View } from 'react-native';
import { MealPlanText } from '@/constants/texts';
import { AppText, FONT_SIZE, H4, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { NutritionCalorieRange } from '@/helpers/nutritionRecords';

/**
 * Without a range its panel shows 0 kcal; a range from 1400 to 1600 shows as 1400-1600 kcal.
 */
type CaloriePanelsProps = { total: number; range?: NutritionCalorieRange | null };

/** What the member's day comes to, beside what it should. */
export const CaloriePanels = ({ total, range }: CaloriePanelsProps) => (
  <View style={styles.row}>
    <Panel
      testID="totalCalories"
      caption={MealPlanText.TOTAL_CALORIES}
      value={total}
      colour={PrimaryColour.IceBlue}
    />
    <Panel
      caption={MealPlanText.CALORIE_RANGE}
      value={range ? `${range.from}-${range.to}` : 0}
      colour={PrimaryColour.WarmYellow}
    />
  </View>
);

type PanelProps = { testID?: string; caption: string; value: string | number; colour: string };

/**
 * The unit is nested in the heading, so that it shares the single line of the value.
 */
const Panel = ({ testID, caption, value, colour }: PanelProps) => (
  <View style={[styles.panel, { backgroundColor: colour }]}>
    <AppText
      text={caption}
      uppercase
      weight={WEIGHT.Bold}
      fontSize={FONT_SIZE.Xxs}
      letterSpacing={LETTER_SPACING.Low}
      color={GraysColour.OriginalGray}
    />
    <H4 testID={testID} accessibilityRole="text" numberOfLines={1}>
      {value}
      <AppText text=" kcal" fontSize={FONT_SIZE.S} weight={WEIGHT.SemiBold} />
    </H4>
  </View>
);

/**
 * Growth starts from the width of each panel's own content, since no basis is set: both get an
 * equal share of the spare room, and the wider one stays wider.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.Xxxs, padding: SPACING.S },
  panel: {
    // The longer text gets more room.
    flexGrow: 1,
    gap: SPACING.Xxxxs,
    padding: SPACING.Xxs,
    borderRadius: 16,
  },
});

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MealText } from '@/constants/texts';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type RecipeMacrosProps = {
  /** For how many the recipe is; what stands here is what one of them eats. */
  serving?: number | null;
  calories: string;
  carbs: string;
  fat: string;
  protein: string;
  style?: StyleProp<ViewStyle>;
};

export function RecipeMacros({ serving, style, ...amounts }: RecipeMacrosProps) {
  const isShared = (serving ?? 1) > 1;
  return (
    <View style={[styles.row, style]}>
      <RecipeMetadataItem label={MealText.CALORIES} amount={amounts.calories} isShared={isShared} />
      <RecipeMetadataItem label={MealText.FAT} amount={amounts.fat} isShared={isShared} />
      <RecipeMetadataItem label={MealText.CARBS} amount={amounts.carbs} isShared={isShared} />
      <RecipeMetadataItem
        label={MealText.PROTEIN}
        amount={amounts.protein}
        isShared={isShared}
        isLast
      />
    </View>
  );
}

type ItemProps = { label: string; amount: string; isShared: boolean; isLast?: boolean };

const RecipeMetadataItem = ({ label, amount, isShared, isLast }: ItemProps) => (
  <View style={[styles.item, !isLast && styles.line]}>
    <AppText text={label} {...captions} weight={WEIGHT.Bold} />
    {isShared && <AppText text={MealText.PER_PERSON} {...captions} fontSize={FONT_SIZE.Xxxs} />}
    <AppText text={amount} fontSize={FONT_SIZE.H3} weight={WEIGHT.Bold} style={styles.amount} />
  </View>
);

const captions = {
  uppercase: true,
  fontSize: FONT_SIZE.Xxs,
  letterSpacing: LETTER_SPACING.Low,
  color: GraysColour.OriginalGray,
} as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: SPACING.Xs },
  item: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  line: { borderRightWidth: 1, borderRightColor: GraysColour.LighterGray },
  amount: { marginTop: SPACING.Xxxxs },
});

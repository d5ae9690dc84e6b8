/*
 * Draws a row of four equally wide cells, in the order calories, fat, carbs and protein, with the
 * label above the amount. The amounts are shown as they come: nothing here divides by `serving`,
 * so they must already be for one serving. The count just decides whether "PER PERSON" is added: 4
 * adds it, while 1, null or no count does not.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText, FONT_SIZE, H3 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type RecipeMacrosProps = {
  /** For how many the recipe is. */
  serving?: number | null;
  /**
   * Ready to show, with any unit already in the text.
   */
  calories: string;
  carbs: string;
  fat: string;
  protein: string;
  style?: StyleProp<ViewStyle>;
};

/** What one serving holds. */
export const RecipeMacros = ({
  serving,
  calories,
  carbs,
  fat,
  protein,
  style,
}: RecipeMacrosProps) => (
  <View style={[styles.row, style]}>
    {Object.entries({ Calories: calories, Fat: fat, Carbs: carbs, Protein: protein }).map(
      ([label, amount], place) => (
        <View key={label} style={[styles.cell, place > 0 && styles.next]}>
          <AppText
            text={label}
            uppercase
            fontSize={FONT_SIZE.Xxs}
            color={GraysColour.OriginalGray}
          />
          {(serving ?? 1) > 1 && (
            <AppText text="PER PERSON" fontSize={FONT_SIZE.Xxxs} color={GraysColour.OriginalGray} />
          )}
          <H3 text={amount} />
        </View>
      ),
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: SPACING.Xxxxs },
  next: { borderLeftWidth: 1, borderLeftColor: GraysColour.LighterGray },
});

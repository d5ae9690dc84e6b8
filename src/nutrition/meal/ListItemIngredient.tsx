/*
 * Draws one line of a recipe, the name on the left and the amount in bold on the right. Where
 * there are alternatives, arrows stand on both sides of the name. The row does not know what they
 * lead to: it reports its index, and the parent answers with another title.
 */
import { StyleSheet, View } from 'react-native';
import { getSpacerStyles } from '@/components/small/getSpacerStyles';
import { CardText } from '@/constants/texts/cardText';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type ListItemIngredientProps = {
  /**
   * Shown as it is; the caller has already settled which alternative it names.
   */
  itemTitle: string;
  /** For the servings that the member has chosen: "120 g". */
  amountForServingSize?: string;
  /** The place in the recipe, which the arrows report. */
  index: number;
  /** Arrows lead to what can take the place of the ingredient. */
  hasAlternative?: boolean;
  /**
   * Arrows appear by `hasAlternative` alone; without a handler a press on them does nothing.
   */
  prevIngredient?: (index: number) => void;
  nextIngredient?: (index: number) => void;
};

export const ListItemIngredient = ({
  itemTitle,
  amountForServingSize,
  index,
  hasAlternative,
  prevIngredient,
  nextIngredient,
}: ListItemIngredientProps) => (
  <View style={[styles.row, getSpacerStyles('ph-s pv-xxs')]}>
    <View style={styles.name}>
      {hasAlternative && (
        <Arrow
          type={ICON_TYPE.ArrowLeft}
          label={CardText.PREVIOUS_ALTERNATIVE}
          onPress={() => prevIngredient?.(index)}
        />
      )}
      <AppText text={itemTitle} fontSize={FONT_SIZE.M} style={styles.title} />
      {hasAlternative && (
        <Arrow
          type={ICON_TYPE.ArrowRight}
          label={CardText.NEXT_ALTERNATIVE}
          onPress={() => nextIngredient?.(index)}
        />
      )}
    </View>
    <AppText text={amountForServingSize} fontSize={FONT_SIZE.M} weight={WEIGHT.Bold} />
  </View>
);

type ArrowProps = { type: ICON_TYPE; label: string; onPress: () => void };

/**
 * The icon has no text, so the label is what a screen reader can tell.
 */
const Arrow = ({ type, label, onPress }: ArrowProps) => (
  <Touchable aria-label={label} hitSlop={10} onPress={onPress}>
    <SvgIcons type={type} size={ICON_SIZE.S} />
  </Touchable>
);

/**
 * The name takes the width that the amount leaves, and the title may shrink within it, so a long
 * one wraps and leaves the right arrow in the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxs },
  title: { flexShrink: 1 },
});

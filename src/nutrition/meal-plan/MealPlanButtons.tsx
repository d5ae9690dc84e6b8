/*
 * Draws three icon buttons in a row: the server's choice of meals, the shopping list and the copy
 * of a day. The caller controls them through the handlers alone, as a button without one is
 * disabled.
 */
import { StyleSheet, View } from 'react-native';
import { MealPlanText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

type MealPlanButtonsProps = {
  /** Missing while her week is. */
  onDoItForMe?: () => void;
  /**
   * Required, unlike the others, so the shopping list can be opened even when the week has failed
   * to load.
   */
  onShoppingList: () => void;
  /** Missing for a day without meals too. */
  onDuplicate?: () => void;
};

/** What the member can do with a whole day. */
export const MealPlanButtons = ({
  onDoItForMe,
  onShoppingList,
  onDuplicate,
}: MealPlanButtonsProps) => (
  <View style={styles.row}>
    <PlanButton icon={ICON_TYPE.Wand} text={MealPlanText.DO_IT_FOR_ME} onPress={onDoItForMe} />
    <PlanButton icon={ICON_TYPE.List} text={MealPlanText.SHOPPING_LIST} onPress={onShoppingList} />
    <PlanButton icon={ICON_TYPE.Copy} text={MealPlanText.DUPLICATE_PLAN} onPress={onDuplicate} />
  </View>
);

type PlanButtonProps = { icon: ICON_TYPE; text: string; onPress?: () => void };

/**
 * A missing handler both blocks the press and turns the circle behind the icon grey; the caption
 * keeps its colour.
 */
const PlanButton = ({ icon, text, onPress }: PlanButtonProps) => (
  <Touchable onPress={onPress} disabled={!onPress} style={styles.button}>
    <View style={[styles.icon, !onPress && styles.disabled]}>
      <SvgIcons type={icon} fill={PrimaryColour.White} />
    </View>
    <AppText
      text={text}
      uppercase
      textAlign="center"
      weight={WEIGHT.Bold}
      fontSize={FONT_SIZE.Xxs}
      color={GraysColour.OriginalGray}
    />
  </Touchable>
);

/**
 * A radius of 26 is half of 52, which makes the icon's box a circle. The disabled style is listed
 * after the icon style, so its background wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: SPACING.S, paddingVertical: SPACING.M },
  button: { flex: 1, alignItems: 'center', gap: SPACING.Xxxs },
  icon: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PrimaryColour.Midnight,
  },
  disabled: { backgroundColor: GraysColour.GrayMedium },
});

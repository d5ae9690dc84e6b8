/*
 * Draws one row of what can go into a recipe: a press adds it, and a swipe offers to delete it if
 * it is the member's own. The subtitle does two jobs, as it also decides whether the row is drawn
 * at all. Deleting goes through an alert, while adding asks nothing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwipeableRow, SwipeableRowAction } from '@/components/small/SwipeableRow';
import type { MeasurementSystem } from '@/constants/enums';
import { AlertText, ButtonText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { Ingredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { alert } from '@/platform/alert';
import { useProfileData } from '@/services/profile/useProfileData';
import { GreenTickIcon } from '../parts/GreenTickIcon';
import {
  getMetaTextForUserIngredient,
  getMetaTextForVerifiedIngredient,
} from '../rules/ingredients';
import { isIngredient, isMealAsCyorIngredient, isUserCreatedIngredient } from '../rules/itemKinds';
import { getSubtitleForAddRecipeItemAsIngredient } from '../rules/mealTexts';

export type AddItem = Ingredient | NutritionMeal;

type AddListItemProps = {
  item: AddItem;
  /**
   * Told the item, as `onDelete` is, so one function can serve all rows and the memoised row can
   * skip renders while it stays the same.
   */
  onAdd: (item: AddItem) => void;
  /** She has confirmed it. */
  onDelete: (item: AddItem) => void;
};

/** Something that can go into a recipe. What is her own she can also delete for good. */
export const AddListItem = memo(({ item, onAdd, onDelete }: AddListItemProps) => {
  const { default_metric_unit } = useProfileData();
  const subtitle = subtitleOf(item, default_metric_unit);
  // Comes after the hook above, which has to run on each render. The test is for undefined, so a
  // subtitle that is merely blank still leaves a row to press.
  if (subtitle === undefined) return null;
  // Settles two things that exclude each other: her own items can be swiped and have no tick, the
  // others have the tick and no actions. Despite its name, the check is made for meals as well.
  const isOwn = isUserCreatedIngredient(item);

  // Cancel has no handler, so it just closes the alert and the item stays.
  const askToDelete = () =>
    alert(AlertText.DELETE_ITEM_GENERIC_HEADER, AlertText.DELETE_ITEM_GENERIC_DESCRIPTION, [
      { text: ButtonText.CANCEL, style: 'cancel' },
      { text: ButtonText.YES, onPress: () => onDelete(item) },
    ]);

  return (
    <SwipeableRow
      hasActions={isOwn}
      renderItem={() => (
        <Touchable onPress={() => onAdd(item)} style={styles.row}>
          <View style={styles.texts}>
            <View style={styles.title}>
              <AppText
                text={item.name}
                fontSize={FONT_SIZE.M}
                weight={WEIGHT.SemiBold}
                style={styles.name}
              />
              {!isOwn && <GreenTickIcon />}
            </View>
            <AppText text={subtitle} fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray} />
          </View>
          <SvgIcons type={ICON_TYPE.ExpandIcon} width={20} height={20} />
        </Touchable>
      )}
      renderActionItems={() => (
        <SwipeableRowAction aria-label={`Delete ${item.name}`} onPress={askToDelete}>
          <SvgIcons type={ICON_TYPE.Delete} fill={PrimaryColour.White} />
        </SwipeableRowAction>
      )}
    />
  );
});

/** Nothing for a kind of item that this version of the app does not know. */
function subtitleOf(item: AddItem, system?: MeasurementSystem) {
  // Ingredients are sorted out first, so the meal test below sees just the rest. Her own
  // ingredient gets its text without the unit system, and another ingredient gets it with the
  // system from her profile. A meal that passes the second test gets a meal's subtitle, and
  // anything else gives undefined, which hides the row.
  if (isIngredient(item)) {
    // The cast rests on the test above. Outside this branch it would hide a meal from the type
    // checker.
    const ingredient = item as Ingredient;
    return isUserCreatedIngredient(ingredient)
      ? getMetaTextForUserIngredient(ingredient)
      : getMetaTextForVerifiedIngredient(ingredient, system);
  }
  return isMealAsCyorIngredient(item)
    ? getSubtitleForAddRecipeItemAsIngredient(item as NutritionMeal)
    : undefined;
}

/**
 * The name may shrink, so a long one gives way and leaves room for the tick beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    paddingHorizontal: SPACING.S,
    paddingVertical: SPACING.Xxs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
    // It covers its actions.
    backgroundColor: PrimaryColour.White,
  },
  texts: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
  name: { flexShrink: 1 },
});

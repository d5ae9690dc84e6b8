/*
 * Shows a sheet at the foot of the screen with two actions for one entry of the recipe. A meal can
 * be opened up and an ingredient line can get another portion, and either can be removed. Nothing
 * is changed here: each action passes through `choose` from useSheetChoice, and the parent's
 * callback gets the entry.
 */
import { StyleSheet, View } from 'react-native';
import { useSheetChoice } from '@/components/photo/useSheetChoice';
import { PopupTitleHeader } from '@/components/popups/PopupTitleHeader';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { DeviceHeight } from '@/constants/appConstants';
import { ButtonText, RecipeEditorText } from '@/constants/texts';
import { ICON_TYPE } from '@/design/icons';
import { FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { MoreActionIconButton } from '../parts/MoreActionIconButton';
import { isMeal } from '../rules/itemKinds';
import type { RecipeEntry } from '../state/cyor/Cyor';

/**
 * One name for the wrapper and for useSheetChoice, so that the two cannot differ.
 */
const THEME = 'Create Your Recipe Edit Ingredient';

type EntryActionSheetProps = {
  /** What she has pressed; it stays while the sheet goes. */
  entry?: RecipeEntry;
  /**
   * The sheet hides by this flag and not by a missing `entry`, which would take the buttons away
   * while it is still in sight.
   */
  isVisible: boolean;
  onDismiss: () => void;
  /**
   * Gets ingredient lines only: the isMeal check in the sheet sends meals to onExpand.
   */
  onChangePortion: (line: MealIngredient) => void;
  onExpand: (meal: NutritionMeal) => void;
  /**
   * Gets either kind, but not its index. A parent that needs the place, as when an item is there
   * twice, has to remember it from the press.
   */
  onRemove: (entry: RecipeEntry) => void;
};

/** What can be done with a line of the recipe. */
export function EntryActionSheet({
  entry,
  isVisible,
  onDismiss,
  onChangePortion,
  onExpand,
  onRemove,
}: EntryActionSheetProps) {
  // `choose` and onModalHide come from the same call and belong together, so the wrapper needs
  // this onModalHide for the actions below.
  const { choose, onModalHide } = useSheetChoice(THEME, onDismiss);
  // Before her first press there is no entry. The sheet then has just its title, and isMeal is not
  // asked about undefined.
  return (
    <TrackingModalWrapper
      theme={THEME}
      isVisible={isVisible}
      onBackdropPress={onDismiss}
      onModalHide={onModalHide}
      atFoot
    >
      <View style={styles.sheet}>
        <PopupTitleHeader
          title={RecipeEditorText.TITLE}
          fontSize={FONT_SIZE.L}
          onClosePressed={onDismiss}
        />
        {entry && (
          <View style={styles.actions}>
            {isMeal(entry) ? (
              <MoreActionIconButton
                text={ButtonText.EDIT_INGREDIENT_VALUES}
                icon={ICON_TYPE.Edit}
                onPress={choose(ButtonText.EDIT_INGREDIENT_VALUES, () => onExpand(entry))}
              />
            ) : (
              <MoreActionIconButton
                text={ButtonText.CHANGE_INGREDIENT_PORTION_SIZE}
                icon={ICON_TYPE.Edit}
                onPress={choose(ButtonText.CHANGE_INGREDIENT_PORTION_SIZE, () =>
                  onChangePortion(entry),
                )}
              />
            )}
            <MoreActionIconButton
              text={
                isMeal(entry) ? RecipeEditorText.REMOVE_RECIPE : RecipeEditorText.REMOVE_INGREDIENT
              }
              icon={ICON_TYPE.Delete}
              textColor={PrimaryColour.FireOrange}
              iconFill={PrimaryColour.FireOrange}
              onPress={choose(ButtonText.DELETE, () => onRemove(entry))}
            />
          </View>
        )}
      </View>
    </TrackingModalWrapper>
  );
}

/**
 * The sheet is at least 0.4 of the device high, 320 of 800, however few actions it holds.
 */
const styles = StyleSheet.create({
  sheet: {
    minHeight: 0.4 * DeviceHeight,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
  actions: { paddingHorizontal: SPACING.M },
});

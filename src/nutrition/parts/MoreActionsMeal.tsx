/*
 * Shows a sheet of actions for one meal and reports the choices to analytics. The parent owns
 * everything that changes: whether the sheet is visible, which calories are selected and whether
 * the meal is a favourite. A press on an action runs through one small helper that logs it and
 * then calls the parent's handler, so the sheet changes and closes nothing by itself. Deleting a
 * recipe for good takes a second step, a system question, before the handler is called.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { AlertText, ButtonText, MealText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { ICON_TYPE } from '@/design/icons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import type { MealCalorieOption } from '../rules/mealVariations';
import { MoreActionIconButton } from './MoreActionIconButton';

type MoreActionsMealProps = {
  isVisible: boolean;
  /** The name of the sheet in analytics. */
  theme: string;
  /**
   * Called before the action itself, with the button's text, a fixed phrase for the answers to the
   * delete question, or a calorie range.
   */
  logMealMoreActionPopupOptionSelected: (option?: string) => void;
  onBackdropPress: () => void;
  /** She is done. */
  onSubmit: () => void;

  /**
   * The calories are shown on this flag alone. Without `calories` the heading and the hint stand
   * over an empty line.
   */
  showCalorieOptions?: boolean;
  calories?: readonly MealCalorieOption[];
  selectedCalorie?: MealCalorieOption;
  onCalorieOptionChange?: (option: MealCalorieOption) => void;

  isFavourite: boolean;
  addFavouriteMeal: () => void;
  removeFavouriteMeal: () => void;
  onEdit: () => void;

  /** It stands in the plan, where another can take its place. */
  isUserMealPlanMeal?: boolean;
  onSwap?: () => void;
  onTrash?: () => void;

  /** She has written it, and can delete it for good. */
  isUserCreatedMeal?: boolean;
  onDeleteUserMeal?: () => void;
};

/**
 * Spread into the two lines that take something away, so that text and icon get the same colour.
 */
const warning = { textColor: PrimaryColour.FireOrange, iconFill: PrimaryColour.FireOrange };

/** What the member can do with a meal. */
export function MoreActionsMeal({
  logMealMoreActionPopupOptionSelected: log,
  isFavourite,
  ...props
}: MoreActionsMealProps) {
  // Returns a handler and runs nothing while rendering. The log comes first, so the choice is
  // recorded even if the action then fails or is not given.
  const act = (option: string, action?: () => void) => () => {
    log(option);
    action?.();
  };
  // Also serves as the logged option, and so names what the press asks for: a meal that is a
  // favourite logs the removal.
  const favouriteText = isFavourite
    ? ButtonText.REMOVE_FROM_FAVOURITES
    : ButtonText.ADD_TO_FAVOURITES;

  // The line in the sheet logs its own text and opens this question; the answer is logged
  // separately. A confirmed deletion thus gives two entries, and only "Yes" reaches
  // `onDeleteUserMeal`.
  const askToDelete = () =>
    alert(AlertText.DELETE_ITEM_GENERIC_HEADER, AlertText.DELETE_ITEM_GENERIC_DESCRIPTION, [
      { text: ButtonText.CANCEL, style: 'cancel', onPress: act('Cancel Delete User Meal') },
      { text: ButtonText.YES, onPress: act('Confirm Delete User Meal', props.onDeleteUserMeal) },
    ]);

  return (
    <TrackingModalWrapper
      theme={props.theme}
      isVisible={props.isVisible}
      onBackdropPress={props.onBackdropPress}
      atFoot
    >
      <View style={styles.sheet}>
        {props.showCalorieOptions && <CalorieOptions {...props} log={log} />}
        <MoreActionIconButton
          text={favouriteText}
          icon={isFavourite ? ICON_TYPE.HeartFilled : ICON_TYPE.Heart}
          onPress={act(
            favouriteText,
            isFavourite ? props.removeFavouriteMeal : props.addFavouriteMeal,
          )}
        />
        <MoreActionIconButton
          text={ButtonText.EDIT_RECIPE}
          icon={ICON_TYPE.Edit}
          onPress={act(ButtonText.EDIT_RECIPE, props.onEdit)}
        />
        <MoreActionIconButton
          hide={!props.isUserMealPlanMeal}
          text={ButtonText.SWITCH_RECIPE}
          icon={ICON_TYPE.Switch}
          onPress={act(ButtonText.SWITCH_RECIPE, props.onSwap)}
        />
        <MoreActionIconButton
          {...warning}
          hide={!props.isUserMealPlanMeal}
          text={ButtonText.REMOVE_FROM_MEAL_PLAN}
          icon={ICON_TYPE.Delete}
          onPress={act(ButtonText.REMOVE_FROM_MEAL_PLAN, props.onTrash)}
        />
        <MoreActionIconButton
          {...warning}
          hide={!props.isUserCreatedMeal}
          text={ButtonText.DELETE_RECIPE}
          icon={ICON_TYPE.Delete}
          onPress={act(ButtonText.DELETE_RECIPE, askToDelete)}
        />
        <Button
          label={ButtonText.DONE}
          size={BUTTON_SIZE.Large}
          onPress={act(ButtonText.DONE, props.onSubmit)}
          style={styles.done}
        />
      </View>
    </TrackingModalWrapper>
  );
}

/**
 * `log` is added by hand because the sheet takes it out of its props under that name, so the
 * spread no longer carries it.
 */
type CalorieOptionsProps = Pick<
  MoreActionsMealProps,
  'calories' | 'selectedCalorie' | 'onCalorieOptionChange'
> & { log: (option?: string) => void };

const CalorieOptions = ({
  calories = [],
  selectedCalorie,
  onCalorieOptionChange,
  log,
}: CalorieOptionsProps) => (
  <View style={styles.options}>
    <AppText
      text={MealText.CALORIE_OPTIONS}
      accessibilityRole="header"
      fontSize={FONT_SIZE.L}
      weight={WEIGHT.SemiBold}
    />
    <AppText
      text={MealText.CALORIE_OPTIONS_HINT}
      fontSize={FONT_SIZE.S}
      color={GraysColour.OriginalGray}
    />
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.tags}
    >
      {calories.map((option) => {
        // A missing id counts the same as `null`, so a selected option without a variation matches
        // one whose id is `null`, while 7 against `null` does not match. The first check is needed
        // because with nothing selected the option without an id would otherwise look selected.
        const isSelected =
          !!selectedCalorie &&
          (selectedCalorie.variationId ?? null) === (option.variationId ?? null);
        const colour = isSelected ? PrimaryColour.ActiveBlue : GraysColour.OriginalGray;
        // The key falls back to an empty text, so at most one option of the list may lack an id.
        return (
          <ButtonHollow
            key={option.variationId ?? ''}
            aria-selected={isSelected}
            selected={isSelected}
            selectedFill={PrimaryColour.IceBlue}
            outlineColor={isSelected ? PrimaryColour.ActiveBlue : GraysColour.GrayMedium}
            onPress={() => {
              log(option.calorieRange);
              // The highlight moves only when the parent passes a new `selectedCalorie`.
              onCalorieOptionChange?.(option);
            }}
          >
            <AppText
              text={MealText.kcal(option.calories)}
              fontSize={FONT_SIZE.M}
              weight={WEIGHT.SemiBold}
              color={colour}
            />
          </ButtonHollow>
        );
      })}
    </ScrollView>
  </View>
);

/**
 * `flexGrow: 1` stretches the tags' container to at least the width of the scroll view, so that a
 * few tags stand in the middle while many can still be scrolled.
 */
const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: SPACING.S,
    paddingVertical: SPACING.M,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
  options: { alignItems: 'center', marginBottom: SPACING.Xxxs },
  tags: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: SPACING.Xxxs,
    paddingVertical: SPACING.Xs,
  },
  done: { marginTop: SPACING.M },
});

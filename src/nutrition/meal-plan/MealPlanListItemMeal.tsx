/*
 * Draws one time slot of a day, with a picture, a title and a button at the side. The planned meal
 * passes through a hook that also supplies its favourite state, and a pending version then
 * overrides its variation before the name and picture are taken from it. Swapping, removing and
 * choosing a version are handed to the parent, while favourites and editing go to the hook.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CompletionCorner } from '@/components/small/CompletionCorner';
import { MealPlanText } from '@/constants/texts';
import { ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { MealPicture } from '../parts/MealPicture';
import { MealTitle } from '../parts/MealTitle';
import { MoreActionsMeal } from '../parts/MoreActionsMeal';
import { eatenVersion, plannedOptions } from '../rules/dayTotal';
import { isUserCreatedMeal } from '../rules/itemKinds';
import type { MealCalorieOption } from '../rules/mealVariations';
import { useNutritionMeal } from '../useNutritionMeal';

type MealPlanListItemMealProps = {
  navigation: Navigation;
  date: string;
  mealType: string;
  /** Nothing is planned for an empty slot. */
  mealPlan?: NutritionMeal;
  /** A version that she has just chosen, until the server has answered. */
  pendingOption?: MealCalorieOption;
  onPress: () => void;
  onSwap: () => void;
  onTrash: (meal: NutritionMeal) => void;
  onCalorieOptionChange: (meal: NutritionMeal, option: MealCalorieOption) => void;
};

/** What the member eats at one time of her day. */
export function MealPlanListItemMeal({
  navigation,
  date,
  mealType,
  mealPlan,
  pendingOption,
  onPress,
  onSwap,
  onTrash,
  onCalorieOptionChange,
}: MealPlanListItemMealProps) {
  const [isOpen, setOpen] = useState(false);
  const planned = useNutritionMeal(mealPlan, navigation, true);
  const { meal, favourite } = planned;
  // The test is on the option and not on its id, because an option without an id means the recipe
  // itself. If v2 is planned and she chooses the recipe, the result is undefined; falling back
  // with ?? would bring v2 back.
  const variationId = pendingOption ? pendingOption.variationId : meal?.variationId;
  // Works on a copy, so the meal that the callbacks get keeps the variation it is planned with.
  // Undefined for an empty slot, which then shows an icon and the text for adding a meal.
  const shown = meal && eatenVersion({ ...meal, variationId });
  // A meal that she has made herself offers no versions, and an empty list hides that part of the
  // menu.
  const options = meal && !isUserCreatedMeal(meal) ? plannedOptions(meal) : [];

  // Closes the menu before the action runs, so that it is not left open over a page that the
  // action leads to. Versions and favourites are passed without it, and these handlers leave the
  // menu open.
  const closeAnd = (action: () => void) => () => {
    setOpen(false);
    action();
  };

  // In an empty slot the button at the side does the same as the rest of the row; with a meal it
  // opens the menu. The selected version is found by treating undefined and null as equal, since
  // both mean the recipe itself. Compared strictly, an option with undefined would not match a
  // meal with null, and nothing would be selected.
  return (
    <View testID={`planSlot-${mealType}`} style={styles.row}>
      <Touchable activeOpacity={0.7} onPress={onPress} style={styles.meal}>
        {shown ? (
          <MealPicture url={shown.imageUrl}>
            {meal.eaten && <CompletionCorner side={50} />}
          </MealPicture>
        ) : (
          <View style={styles.empty}>
            <SvgIcons type={ICON_TYPE.Nutrition} fill={GraysColour.GrayMedium} />
          </View>
        )}
        <MealTitle
          slot={mealType}
          name={shown?.name ?? MealPlanText.ADD_MEAL}
          isFavourite={favourite}
        />
      </Touchable>
      <Touchable
        aria-label={iconLabel(meal ? ICON_TYPE.Submenu : ICON_TYPE.ExpandIcon)}
        hitSlop={4}
        onPress={meal ? () => setOpen(true) : onPress}
        style={styles.button}
      >
        <SvgIcons
          type={meal ? ICON_TYPE.Submenu : ICON_TYPE.ExpandIcon}
          width={20}
          height={20}
          fill={meal ? GraysColour.OriginalGray : PrimaryColour.ActiveBlue}
        />
      </Touchable>
      {meal && (
        <MoreActionsMeal
          isVisible={isOpen}
          theme={planned.moreActionModalTheme}
          logMealMoreActionPopupOptionSelected={planned.logMealMoreActionPopupOptionSelected}
          onBackdropPress={() => setOpen(false)}
          onSubmit={() => setOpen(false)}
          showCalorieOptions={options.length > 0}
          calories={options}
          selectedCalorie={options.find(
            (option) => (option.variationId ?? null) === (variationId ?? null),
          )}
          onCalorieOptionChange={(option) => onCalorieOptionChange(meal, option)}
          isFavourite={favourite}
          addFavouriteMeal={planned.toggleFavourite}
          removeFavouriteMeal={planned.toggleFavourite}
          onEdit={closeAnd(() => planned.onEditMeal(date))}
          isUserMealPlanMeal
          onSwap={closeAnd(onSwap)}
          onTrash={closeAnd(() => onTrash(meal))}
        />
      )}
    </View>
  );
}

/**
 * The button measures 44 each way, and its hitSlop of 4 on each side makes 52 that can be pressed.
 * The part with the meal takes the rest of the width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACING.S },
  meal: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  empty: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: GraysColour.GrayMedium,
    backgroundColor: GraysColour.BleakGray,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

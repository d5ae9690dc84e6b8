/*
 * Shows one found meal as a row with its picture, name, calories, time and heart. A press on the
 * row hands the entry back to the parent, while the heart dispatches to the store itself. The
 * heart's state is read from the entry, so it changes when a new entry comes in.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FavouriteButton } from '@/components/small/FavouriteButton';
import { NewLabel } from '@/components/small/NewLabel';
import { MealText } from '@/constants/texts';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { useAppDispatch } from '@/store/hooks';
import { toggleFavouriteUserMeal } from '../api/older/hearts';
import { addFavouriteMeal, removeFavouriteMeal } from '../api/older/meals';
import { GreenTickIcon } from '../parts/GreenTickIcon';
import { MealRow } from '../parts/MealRow';
import type { LegacyMealPlanMeal } from '../state/LegacyMealPlanMeal';

/**
 * `onPress` receives the entry, so a list can share one function among its rows. A new function on
 * each render would undo the `memo`.
 */
type PreviewRowProps = {
  entry: LegacyMealPlanMeal;
  onPress: (entry: LegacyMealPlanMeal) => void;
};

/** A recipe of hers, or one of the app's own that a search has found. */
export const PreviewRow = memo(function PreviewRow({ entry, onPress }: PreviewRowProps) {
  // One flag decides both the route of the heart and the tick, which is left out for her own
  // recipes. Calories of 0 and a missing time drop out of the line together with their separator.
  const { id, meal, time_slot, favourite, isNew, isNotVerified: isOwn } = entry;
  const dispatch = useAppDispatch();
  // `value` is the state she wants, not the present one.
  const toggle = (value: boolean) => {
    if (isOwn) dispatch(toggleFavouriteUserMeal({ item: meal, value, mealPlanMeal: id }));
    else dispatch(value ? addFavouriteMeal(entry) : removeFavouriteMeal(entry));
  };

  return (
    <MealRow
      picture={meal.thumbnail}
      onPress={() => onPress(entry)}
      button={
        <FavouriteButton
          isFavourite={favourite}
          color={PrimaryColour.FireOrange}
          onToggle={toggle}
        />
      }
    >
      <AppText text={meal.name} weight={WEIGHT.SemiBold} fontSize={FONT_SIZE.M} />
      <View style={styles.line}>
        <AppText
          text={[meal.calories && MealText.kcal(meal.calories), time_slot?.toUpperCase()]
            .filter(Boolean)
            .join(' | ')}
          fontSize={FONT_SIZE.Xs}
          color={GraysColour.OriginalGray}
        />
        {!isOwn && <GreenTickIcon />}
      </View>
      {isNew && <NewLabel />}
    </MealRow>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
});

/*
 * Shows one recipe as a row that opens the 'Meal' screen, with a heart that dispatches the change
 * of favourite. The heart follows the store, so it is right wherever else the same recipe was
 * liked.
 */
import { memo } from 'react';
import { FavouriteButton } from '@/components/small/FavouriteButton';
import { PrimaryColour } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { toggleFavouriteMeal } from '../api/favouriteMeals';
import { FoundMeal } from '../parts/FoundMeal';

type BookRecipeProps = {
  item: NutritionMeal;
  navigation: Navigation;
  onHeartPress?: () => void;
};

/** A recipe of the member's book, with its heart. */
export const BookRecipe = memo(function BookRecipe({
  item,
  navigation,
  onHeartPress,
}: BookRecipeProps) {
  const dispatch = useAppDispatch();
  // Once the store has a list, it decides alone: a recipe missing from it gives false, which `??`
  // keeps even if the record says `isFavourite`. The record counts just while there is no list.
  const isFavourite = useAppSelector(
    ({ nutrition: { favouriteMeals } }) =>
      favouriteMeals?.some(({ id }) => id === item.id) ?? !!item.isFavourite,
  );
  return (
    <FoundMeal
      meal={item}
      onPress={() => navigation.navigate('Meal', { meal: item })}
      button={
        <FavouriteButton
          isFavourite={isFavourite}
          color={PrimaryColour.FireOrange}
          onToggle={() => {
            onHeartPress?.();
            // Takes the state from before the press.
            dispatch(toggleFavouriteMeal(item, isFavourite));
          }}
        />
      }
    />
  );
});

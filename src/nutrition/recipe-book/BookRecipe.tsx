import { memo } from 'react';
import { FavouriteButton } from '@/components/small/FavouriteButton';
import { PrimaryColour } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { FoundMeal } from '../parts/FoundMeal';

type BookRecipeProps = {
  item: NutritionMeal;
  isFavourite: boolean;
  // Both are told the recipe, so that all rows of a list can share them.
  onPress: (recipe: NutritionMeal) => void;
  onToggle: (recipe: NutritionMeal, isFavouriteNow: boolean) => void;
};

/** A recipe of the member's book, with its heart. */
export const BookRecipe = memo(function BookRecipe({
  item,
  isFavourite,
  onPress,
  onToggle,
}: BookRecipeProps) {
  return (
    <FoundMeal
      meal={item}
      onPress={() => onPress(item)}
      button={
        <FavouriteButton
          isFavourite={isFavourite}
          color={PrimaryColour.FireOrange}
          onToggle={() => onToggle(item, isFavourite)}
        />
      }
    />
  );
});

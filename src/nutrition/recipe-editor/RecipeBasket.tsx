/*
 * Draws a bar with the calories of the recipe, the number of its entries and a basket, and calls
 * onPress when it is touched. Both figures are worked out from the ingredients in the store at
 * each render, so they follow what is added or removed with no state of their own.
 */
import { StyleSheet, View } from 'react-native';
import { RecipeEditorText } from '@/constants/texts';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { useAppSelector } from '@/store/hooks';
import { getNutritionTotalsByIngredients } from '../rules/nutritionTotals';
import { BasketIcon } from './BasketIcon';

/** What is in the recipe so far. It leads back there. */
export function RecipeBasket({ onPress }: { onPress: () => void }) {
  // The list is selected as it is and summed up outside the selector. A selector that built a new
  // totals object would draw the bar again at each change in the store.
  const ingredients = useAppSelector(({ cyor }) => cyor.mealRecipe.ingredients);
  const { totalCalories } = getNutritionTotalsByIngredients(ingredients, true);
  // The number counts entries: a meal is one, whatever is in it, and an ingredient that is there
  // twice makes two.
  return (
    <Touchable activeOpacity={0.8} onPress={onPress} style={styles.basket}>
      <View>
        <AppText
          text={RecipeEditorText.ITEMS_ADDED}
          weight={WEIGHT.SemiBold}
          color={PrimaryColour.White}
        />
        <AppText
          text={RecipeEditorText.calories(totalCalories)}
          fontSize={FONT_SIZE.S}
          color={GraysColour.GrayMedium}
        />
      </View>
      <View style={styles.count}>
        <AppText
          text={ingredients.length}
          fontSize={FONT_SIZE.L}
          weight={WEIGHT.Bold}
          color={PrimaryColour.White}
        />
        <BasketIcon width={24} height={24} fill={PrimaryColour.White} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  basket: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    margin: SPACING.Xs,
    paddingHorizontal: SPACING.M,
    paddingVertical: SPACING.Xxs,
    borderRadius: 32,
    backgroundColor: PrimaryColour.Midnight,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxs },
});

/*
 * Lists the ingredients of a recipe with a selector for the servings below. The chosen number
 * lives here and goes into the amount of each ingredient, while the chosen alternatives belong to
 * the parent: an arrow reports the line and a direction through `onStep`, and the new choice comes
 * back in `selections`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { regex } from '@/constants/regex';
import { SPACING } from '@/design/theme';
import type { MealIngredient, NutritionMeal } from '@/helpers/nutritionRecords';
import { useProfileData } from '@/services/profile/useProfileData';
import { ServingSizeSelector } from '../parts/ServingSizeSelector';
import { type AlternativeSelection, shownIngredient } from '../rules/adjustedMeal';
import { formatIngredientAmount } from '../rules/amountTexts';
import { isMeal, isUserCreatedIngredient } from '../rules/itemKinds';
import { ListItemIngredient } from './ListItemIngredient';

type IngredientsProps = {
  ingredients: readonly (MealIngredient | NutritionMeal)[];
  /** For how many the recipe is written. */
  servingSize?: number | null;
  selections: readonly AlternativeSelection[];
  /** Without it the ingredients are only shown. */
  onStep?: (line: MealIngredient, step: 1 | -1) => void;
};

/** What goes into a recipe, for as many as the member cooks for. */
export function Ingredients({ ingredients, servingSize, selections, onStep }: IngredientsProps) {
  const { default_metric_unit: system } = useProfileData();
  // `||` makes null, undefined and 0 all begin at 1. The prop counts at the first render only;
  // after that the selector sets the number.
  const [quantity, setQuantity] = useState(servingSize || 1);

  return (
    <View>
      {ingredients.map((line, index) => {
        // A meal that is part of the recipe shows its name alone, without amount or arrows.
        if (isMeal(line)) {
          return <ListItemIngredient key={line.id} itemTitle={line.name} index={index} />;
        }
        const { ingredient, unit, amount } = line;
        const isOwn = isUserCreatedIngredient(ingredient);
        // Only the name follows the chosen alternative. Key, amount and unit stay those of the
        // line itself, so the row is not mounted anew when she steps on.
        const { name } = shownIngredient(ingredient, selections);
        return (
          <ListItemIngredient
            // biome-ignore lint/suspicious/noArrayIndexKey: a recipe may hold an ingredient twice.
            key={`${index} ${ingredient.id}`}
            itemTitle={isOwn ? name.replace(regex.ingredientNameSuffix, '').trim() : name}
            amountForServingSize={formatIngredientAmount(unit, amount, quantity, isOwn, system)}
            hasAlternative={!!onStep && !!ingredient.alternativeIngredients?.length}
            index={index}
            prevIngredient={() => onStep?.(line, -1)}
            nextIngredient={() => onStep?.(line, 1)}
          />
        );
      })}
      <ServingSizeSelector
        servingSize={quantity}
        onServingSizeUpdated={setQuantity}
        style={styles.servings}
      />
    </View>
  );
}

const styles = StyleSheet.create({ servings: { marginVertical: SPACING.M } });

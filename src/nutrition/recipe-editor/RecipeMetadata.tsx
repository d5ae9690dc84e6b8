import { RecipeMacros } from '../parts/RecipeMacros';
import { servingTotals } from '../rules/servingTotals';
import { useCreateYourMealRecipe } from '../useCreateYourMealRecipe';

/** What a serving of the recipe holds so far. */
export function RecipeMetadata() {
  const { mealRecipe } = useCreateYourMealRecipe();
  const { totalCalories, totalCarbs, totalFat, totalProtein } = servingTotals(mealRecipe);
  return (
    <RecipeMacros
      serving={mealRecipe.servingSize}
      calories={String(totalCalories)}
      carbs={`${totalCarbs}g`}
      fat={`${totalFat}g`}
      protein={`${totalProtein}g`}
    />
  );
}

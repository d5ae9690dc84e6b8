import { useAppSelector } from '@/store/hooks';
import { RecipeMacros } from '../parts/RecipeMacros';
import { servingTotals } from '../rules/servingTotals';

/** What a serving of the recipe holds so far. */
export function RecipeMetadata() {
  const ingredients = useAppSelector(({ cyor }) => cyor.mealRecipe.ingredients);
  const servingSize = useAppSelector(({ cyor }) => cyor.mealRecipe.servingSize);
  const { totalCalories, totalCarbs, totalFat, totalProtein } = servingTotals({
    ingredients,
    servingSize,
  });
  return (
    <RecipeMacros
      serving={servingSize}
      calories={String(totalCalories)}
      carbs={`${totalCarbs}g`}
      fat={`${totalFat}g`}
      protein={`${totalProtein}g`}
    />
  );
}

import { RecipeEditorText } from '@/constants/texts';
import { useCreateYourMealRecipe } from '../useCreateYourMealRecipe';
import { FloatingPlaceholderTextInput } from './FloatingPlaceholderTextInput';

/** Waits for the recipe, so that its label stands where the name leaves it. */
export function CreateYourRecipeNameInput() {
  const { cyorInitiated, mealRecipe, recipeNameChanged } = useCreateYourMealRecipe();
  return (
    cyorInitiated && (
      <FloatingPlaceholderTextInput
        label={RecipeEditorText.RECIPE_NAME}
        text={mealRecipe.name}
        onChangeText={recipeNameChanged}
      />
    )
  );
}

/*
 * Ties the name of the recipe in the store to a text field: what she types is dispatched as a
 * change of `name`, and the field shows what the store then holds.
 */
import { RecipeEditorText } from '@/constants/texts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { onCyorPropChanged } from '../state/cyor/recipe';
import { FloatingPlaceholderTextInput } from './FloatingPlaceholderTextInput';

/** Waits for the recipe, so that its label stands where the name leaves it. */
export function CreateYourRecipeNameInput() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ cyor }) => cyor.cyorInitiated);
  const name = useAppSelector(({ cyor }) => cyor.mealRecipe.name);
  // The field places its label once, at mount; a name that came later would make it glide up.
  return (
    isOpen && (
      <FloatingPlaceholderTextInput
        label={RecipeEditorText.RECIPE_NAME}
        text={name}
        onChangeText={(typed) => dispatch(onCyorPropChanged('name', typed))}
      />
    )
  );
}

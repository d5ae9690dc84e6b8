/*
 * Puts the pickers for the meal type and the diet type of the recipe side by side. Their values,
 * open states and press handlers come from one call of useCreateYourMealRecipe.
 */
import { StyleSheet, View } from 'react-native';
import { RecipeEditorText } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { useCreateYourMealRecipe } from '../useCreateYourMealRecipe';
import { PickerItemWithLabel } from './PickerItemWithLabel';

export function MealAndDietTypeSelector() {
  const editor = useCreateYourMealRecipe();
  // The label is also the placeholder, so an empty picker still tells what it is for. The diet is
  // an object, and its `type` is what shows.
  return (
    <View style={styles.row}>
      <PickerItemWithLabel
        label={RecipeEditorText.MEAL_TYPE}
        placeholderText={RecipeEditorText.MEAL_TYPE}
        itemValue={editor.mealRecipe.timeSlot}
        isPickerVisible={editor.isSelectingTimeSlot}
        onPress={editor.onSelectTimeSlot}
        style={styles.mealType}
      />
      <PickerItemWithLabel
        label={RecipeEditorText.DIET_TYPE}
        placeholderText={RecipeEditorText.DIET_TYPE}
        itemValue={editor.mealRecipe.dietType?.type}
        isPickerVisible={editor.isSelectingDietType}
        onPress={editor.onSelectDietType}
        style={styles.dietType}
      />
    </View>
  );
}

/**
 * Of 270 left beside the gap, the meal type gets 150 and the diet 120.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.Xxs },
  // "Snacks and desserts" needs more room than any diet.
  mealType: { flex: 5 },
  dietType: { flex: 4 },
});

/*
 * Puts the preparation time and the cooking time side by side, each as a heading over a picker
 * field. The minutes, the open states and the handlers come from one call of
 * useCreateYourMealRecipe, and Time turns the minutes into the text for PickerItemWithLabel.
 */
import { StyleSheet, View } from 'react-native';
import { RecipeEditorText } from '@/constants/texts';
import { AppText, FONT_SIZE } from '@/design/text';
import { SecondaryColour, SPACING } from '@/design/theme';
import { useCreateYourMealRecipe } from '../useCreateYourMealRecipe';
import { PickerItemWithLabel } from './PickerItemWithLabel';

export function PrepAndCookTimeSelector() {
  const editor = useCreateYourMealRecipe();
  const { preparationTime, cookingTime } = editor.mealRecipe;
  return (
    <View style={styles.row}>
      <Time
        heading={RecipeEditorText.PREP_TIME}
        minutes={preparationTime}
        isOpen={editor.isSelectingPrepTime}
        onPress={editor.onSelectPreparationTime}
      />
      <Time
        heading={RecipeEditorText.COOK_TIME}
        minutes={cookingTime}
        isOpen={editor.isSelectingCookingTime}
        onPress={editor.onSelectCookingTime}
      />
    </View>
  );
}

type TimeProps = {
  heading: string;
  minutes?: number | null;
  isOpen: boolean;
  onPress: () => void;
};

const Time = ({ heading, minutes, isOpen, onPress }: TimeProps) => {
  // A time of 0 is set and goes on as '0 MINS'. Null and undefined leave the placeholder.
  const isSet = typeof minutes === 'number';
  // The heading appears when the wheel is open or a time is set. Screen readers skip it, since the
  // field has the same words as its label.
  return (
    <View style={styles.column}>
      <AppText
        aria-hidden
        text={heading}
        fontSize={FONT_SIZE.Xs}
        textAlign="center"
        color={SecondaryColour.MidBlue}
        style={!(isOpen || isSet) && styles.unseen}
      />
      <PickerItemWithLabel
        label={heading}
        placeholderText="00 MINS"
        itemValue={isSet ? `${minutes} MINS` : undefined}
        isPickerVisible={isOpen}
        onPress={onPress}
        hideIcon
      />
    </View>
  );
};

/**
 * `unseen` works by opacity, so the heading keeps its room and the field does not jump when it
 * appears.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.Xxs },
  column: { flex: 1, gap: SPACING.Xxxxs },
  unseen: { opacity: 0 },
});

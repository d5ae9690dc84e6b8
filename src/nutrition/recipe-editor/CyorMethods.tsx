/*
 * Lets her write the steps of the recipe, one field for each, with a button below that adds
 * another. A field keeps just its focus; its text comes from the store, and a change goes back
 * there under the order of its step. CyorMethodScreen uses the same field with a label of its own
 * and keeps the first step.
 */
import { memo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { sizedByText } from '@/components/inputs/sizedByText';
import { ButtonText, RecipeEditorText } from '@/constants/texts';
import { BaseTextInput } from '@/design/BaseTextInput';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AddItemButton } from '../parts/AddItemButton';
import { MethodStepFrame } from '../parts/MethodStepFrame';
import type { MethodStep } from '../state/cyor/Cyor';
import { addMethodStep, deleteMethodItem, onMethodChanged } from '../state/cyor/recipe';

/** The method of the recipe in the editor. */
export function CyorMethods() {
  const dispatch = useAppDispatch();
  const steps = useAppSelector(({ cyor }) => cyor.mealRecipe.methodSteps);
  return (
    <View>
      {steps?.map((step) => (
        <MethodStepField key={step.order} step={step} />
      ))}
      <AddItemButton
        text={ButtonText.ADD_STEP}
        onPress={() => dispatch(addMethodStep())}
        style={styles.add}
      />
    </View>
  );
}

type MethodStepFieldProps = {
  step: MethodStep;
  /** In place of its number. */
  label?: string;
  /** It stays when it is empty. Otherwise Backspace takes it away. */
  isKept?: boolean;
};

/**
 * Memoised on the step object. As long as the reducer leaves the objects of the other steps alone,
 * a letter draws one field again and not the whole list.
 */
export const MethodStepField = memo(({ step, label, isKept }: MethodStepFieldProps) => {
  // A step may have no text yet. With undefined as its value the input would be uncontrolled and
  // could keep a text that the store does not have.
  const { order, text = '' } = step;
  const dispatch = useAppDispatch();
  const [isFocused, setFocused] = useState(false);
  return (
    <MethodStepFrame order={order} label={label} isActive={isFocused}>
      <BaseTextInput
        aria-label={`Step ${order + 1}`}
        multiline
        placeholder={RecipeEditorText.START_TYPING}
        placeholderTextColor={GraysColour.OriginalGray}
        value={text}
        onChangeText={(typed) => dispatch(onMethodChanged(order, typed))}
        onKeyPress={({ nativeEvent }) => {
          // The key comes before the change of text, so `text` is still what stood there before
          // it. With 'a' in the field the first Backspace empties it, and the second takes the
          // step away.
          if (nativeEvent.key !== 'Backspace' || text || isKept) return;
          // The next step moves into this field, and the key would go on with its text.
          Keyboard.dismiss();
          dispatch(deleteMethodItem({ order }));
        }}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.field}
      />
    </MethodStepFrame>
  );
});

const styles = StyleSheet.create({
  field: {
    fontFamily: 'RoreruzuvoZov-Regular',
    fontSize: 16,
    lineHeight: 22,
    padding: 0,
    color: PrimaryColour.Midnight,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...sizedByText,
  },
  add: { marginTop: SPACING.Xs },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonText } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { useAppDispatch } from '@/store/hooks';
import { AddItemButton } from '../AddItemButton';
import type { MethodStep } from '../state/cyor/Cyor';
import { addMethodStep, deleteMethodItem, onMethodChanged } from '../state/cyor/recipe';
import { RecipeMethodListItem } from './RecipeMethodListItem';

type RecipeMethodsProps = {
  methods?: readonly MethodStep[];
  /** The steps are those of the recipe in the editor. */
  editable?: boolean;
};

/** How a recipe is made, step by step. */
export function RecipeMethods({ methods = [], editable = false }: RecipeMethodsProps) {
  const dispatch = useAppDispatch();
  const [focused, setFocused] = useState<string>();

  const change = (order: number, text: string) => dispatch(onMethodChanged(order, text));
  const remove = (order: number) => dispatch(deleteMethodItem({ order }));
  const leave = () => setFocused(undefined);

  return (
    <View style={styles.list}>
      {methods.map((step) => (
        <RecipeMethodListItem
          key={step.order}
          item={step}
          inputId={`input-${step.order}`}
          isInputFocused={focused === `input-${step.order}`}
          editable={editable}
          onTextChanged={change}
          onDelete={remove}
          onInputFocus={setFocused}
          onBlur={leave}
        />
      ))}
      {editable && (
        <AddItemButton
          text={ButtonText.ADD_STEP}
          onPress={() => dispatch(addMethodStep())}
          style={styles.add}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xxxs },
  add: { marginTop: SPACING.Xs },
});

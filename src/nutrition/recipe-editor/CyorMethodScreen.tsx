/*
 * Shows the steps of the recipe in the store and saves them with a button at the foot. Each
 * MethodStepField writes to the store as she types, so this screen reads the steps and the unsaved
 * flag and holds no text itself. Saving tracks the step counts, dispatches saveRecipeMethods and
 * pops; unmounting dispatches clearUnsavedMethods.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { useKeyboardVisibility } from '@/components/hooks/useKeyboardVisibility';
import { FootButton } from '@/components/small/FootButton';
import { ButtonText, RecipeEditorText } from '@/constants/texts';
import { H2 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { Analytics } from '@/services/analytics/Analytics';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { clearUnsavedMethods, saveRecipeMethods } from '../state/cyor/recipe';
import { MethodStepField } from './CyorMethods';

export type CyorMethodParams = { editRecipe?: boolean } | undefined;

/**
 * Empty steps do not count: 'Chop', '' and 'Fry' give 2. A recipe without a list gives 0.
 */
const writtenSteps = ({ cyor }: RootState) =>
  (cyor.mealRecipe.methodSteps ?? []).filter(({ text }) => text).length;

/** The method of the recipe in the editor by itself. What she leaves unsaved is as it was before. */
export function CyorMethodScreen({ navigation, route }: ScreenProps<'CyorMethod'>) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const name = useAppSelector(({ cyor }) => cyor.mealRecipe.name);
  const steps = useAppSelector(({ cyor }) => cyor.mealRecipe.methodSteps);
  const hasUnsavedMethods = useAppSelector(({ cyor }) => cyor.hasUnsavedMethods);
  const { isKeyboardVisible } = useKeyboardVisibility();
  // Taken once, at mount. The store changes while she types, so this count could not be had any
  // more when she saves.
  const [before] = useState(() => writtenSteps(store.getState()));
  // The cleanup runs after a save as well as after going back, so `save` has to dispatch before it
  // pops.
  useEffect(
    () => () => {
      dispatch(clearUnsavedMethods());
    },
    [dispatch],
  );

  // The store is read at the press and not at the last render, so the count after includes the
  // latest text.
  const save = () => {
    Analytics.track('Recipe Method Saved', {
      'Recipe Name': name || 'None',
      'Verified Meal': route.params?.editRecipe ?? false,
      'Number Of Steps Before': before,
      'Number Of Steps After': writtenSteps(store.getState()),
    });
    dispatch(saveRecipeMethods());
    navigation.pop();
  };

  // The first step is kept, so Backspace in its empty field does not take it away and leave her
  // nothing to type in. Orders start at 0, and order 0 is labelled 'Step 1.'.
  return (
    <Screen
      navigation={navigation}
      title={RecipeEditorText.ADD_METHOD}
      scroll
      foot={
        // The keyboard of a field of many lines has no key that closes it.
        isKeyboardVisible ? (
          <FootButton label={ButtonText.DONE} onPress={Keyboard.dismiss} />
        ) : (
          <FootButton label={RecipeEditorText.SAVE} disabled={!hasUnsavedMethods} onPress={save} />
        )
      }
      style={styles.page}
    >
      <H2 text={name || RecipeEditorText.RECIPE_NAME} />
      <View>
        {steps?.map((step) => (
          <MethodStepField
            key={step.order}
            step={step}
            label={`Step ${step.order + 1}.`}
            isKept={step.order === 0}
          />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { padding: SPACING.S, gap: SPACING.S } });

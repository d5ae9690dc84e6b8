/*
 * Puts the recipe editor together: photo, name, types, times, ingredients, method, serving size
 * and the save button. The recipe itself is in the `cyor` part of the store, where the sections
 * read and change it. useRecipeEditor brings leaving, tracking, the change of photo and saving,
 * and useEntryActions connects a press on an ingredient's menu with the props of EntryActionSheet.
 * The screen's own state is just whether the photo is scrolled past and whether its chooser is
 * open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraOptionsSelector } from '@/components/photo/CameraOptionsSelector';
import { ButtonText, RecipeEditorText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { GraysColour, SPACING } from '@/design/theme';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppSelector } from '@/store/hooks';
import { RecipeTabs } from '../parts/RecipeTabs';
import { ServingSizeSelector } from '../parts/ServingSizeSelector';
import { useCreateYourMealRecipe } from '../useCreateYourMealRecipe';
import { CreateYourRecipeNameInput } from './CreateYourRecipeNameInput';
import { CyorIngredients } from './CyorIngredients';
import { CyorMethods } from './CyorMethods';
import { EntryActionSheet } from './EntryActionSheet';
import { MealAndDietTypeSelector } from './MealAndDietTypeSelector';
import { PrepAndCookTimeSelector } from './PrepAndCookTimeSelector';
import { RecipeMetadata } from './RecipeMetadata';
import { RecipePhoto } from './RecipePhoto';
import { useEntryActions } from './useEntryActions';
import { useRecipeEditor } from './useRecipeEditor';

export type CyorScreenParams =
  | {
      /** `meal` is to be edited; what is not her own becomes a copy. */
      editRecipe?: boolean;
      meal?: NutritionMeal;
      /** The day of the plan that she came from, and the time of that day. */
      selectedDate?: string;
      timeSlot?: string;
      routeOrigin?: string;
      /** The screen sets it with her first change. */
      isEdited?: boolean;
    }
  | undefined;

/** Where a member writes a recipe of her own. */
export function CyorScreen(props: ScreenProps<'CyorScreen'>) {
  const { navigation } = props;
  // `leave` takes the place of the bar's own way back: before a change it pops at once, after one
  // it asks her first.
  const { isSaving, leave, track, changePhoto, save } = useRecipeEditor(props);
  // Gets `track` from the editor, so what she does with an entry is tracked through the same
  // function.
  const { onIngredientAction, sheet } = useEntryActions(track);
  // Two fields are selected here and not the whole recipe, so these reads do not draw the whole
  // screen again for a letter in the name or in a step.
  const imageUrl = useAppSelector(({ cyor }) => cyor.mealRecipe.imageUrl);
  const ingredients = useAppSelector(({ cyor }) => cyor.mealRecipe.ingredients);
  const [isPastPhoto, setPastPhoto] = useState(false);
  // The photo opens the chooser and onDismiss closes it; her choice reaches changePhoto as
  // 'camera' or 'gallery'.
  const [isChoosingPhoto, setChoosingPhoto] = useState(false);

  // While it saves, a bare view over the page catches her touches and a spinner stands in place of
  // the button, so a second press cannot start another save.
  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar transparent={!isPastPhoto} canGoBack hideBackText circleBack customGoBack={leave} />
      }
      underBar
      scroll={{
        scrollEventThrottle: 16,
        // At 150 the bar is still transparent, at 151 it is not. Setting a state to the value it
        // has does not draw the screen again, so scrolling on one side of that mark costs little.
        onScroll: ({ nativeEvent }) => setPastPhoto(nativeEvent.contentOffset.y > 150),
      }}
      over={
        <>
          {isSaving && <View testID="saving" style={StyleSheet.absoluteFill} />}
          <EntryActionSheet {...sheet} />
          <CameraOptionsSelector
            isVisible={isChoosingPhoto}
            title={RecipeEditorText.ADD_MEAL_IMAGE}
            theme="Create Your Recipe Image"
            onDismiss={() => setChoosingPhoto(false)}
            onTakePhoto={() => changePhoto('camera')}
            onGallery={() => changePhoto('gallery')}
          />
        </>
      }
    >
      <RecipePhoto imageUrl={imageUrl} onChoose={() => setChoosingPhoto(true)} />
      <View style={styles.form}>
        <CreateYourRecipeNameInput />
        <MealAndDietTypeSelector />
        <RecipeMetadata />
        <View style={styles.line} />
        <PrepAndCookTimeSelector />
        <RecipeTabs
          ingredients={
            <CyorIngredients
              ingredients={ingredients}
              onIngredientAction={onIngredientAction}
              onAddIngredient={() => navigation.navigate('AddIngredient')}
            />
          }
          methods={<CyorMethods />}
        />
        <CreateYourMealServingSize />
        {isSaving ? (
          <LoadingSpinner />
        ) : (
          <Button
            label={ButtonText.SAVE_RECIPE}
            type={BUTTON_TYPE.Secondary}
            size={BUTTON_SIZE.Large}
            onPress={save}
          />
        )}
      </View>
    </Screen>
  );
}

/**
 * It stands by itself so that what the hook selects draws the serving size again and not the whole
 * screen.
 */
function CreateYourMealServingSize() {
  // A recipe without a serving size shows 1. A 0 would stay 0, as `??` replaces just null and
  // undefined.
  const { mealRecipe, onServingSizeUpdated } = useCreateYourMealRecipe();
  return (
    <ServingSizeSelector
      servingSize={mealRecipe.servingSize ?? 1}
      onServingSizeUpdated={onServingSizeUpdated}
    />
  );
}

const styles = StyleSheet.create({
  form: { padding: SPACING.S, gap: SPACING.S },
  line: { height: 1, backgroundColor: GraysColour.LighterGray },
});

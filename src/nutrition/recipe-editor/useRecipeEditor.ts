import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { choosePhoto } from '@/components/photo/choosePhoto';
import { hidePickerIfVisible } from '@/components/pickers/activePicker';
import { Errors, RecipeEditorText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { messagingService } from '@/platform/messagingService';
import type { PhotoSource } from '@/platform/photos';
import { Analytics } from '@/services/analytics/Analytics';
import { useProfileData } from '@/services/profile/useProfileData';
import { linkGate } from '@/shell/links/linkGate';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { getNutritionSettings } from '../api/nutritionSettings';
import { saveRecipe } from '../api/saveRecipe';
import { isUserCreatedMeal } from '../rules/itemKinds';
import { recipeForEditor } from '../rules/recipeForEditor';
import { validateRecipe } from '../rules/validateRecipe';
import { clearCyorData } from '../state/cyor/cyorReducer';
import { cyorInitiated, onCyorPropChanged } from '../state/cyor/recipe';
import { leaveRecipe } from './leaveRecipe';
import { PHOTO_SHAPE } from './RecipePhoto';

/**
 * Opens, saves and leaves the recipe of the editor. It reads the recipe only when it needs it, so that a letter draws the
 * field that it stands in.
 */
export function useRecipeEditor({ navigation, route }: ScreenProps<'CyorScreen'>) {
  const { editRecipe, meal, selectedDate, timeSlot, routeOrigin } = route.params ?? {};
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { default_metric_unit } = useProfileData();
  const startedEditing = useAppSelector(({ cyor }) => cyor.startedEditing);
  const isSaving = useAppSelector(({ cyor }) => cyor.creatingRecipe);

  const track = (event: string, properties: object = {}) => {
    const { name, dietType, timeSlot } = store.getState().cyor.mealRecipe;
    Analytics.track(event, {
      'Q&M Verified Meal': !!editRecipe && isUserCreatedMeal(meal),
      'Meal Name': name || 'None',
      'Meal Type': dietType,
      'Time Slot': timeSlot || 'None',
      'Route Origin': routeOrigin || 'None',
      ...properties,
    });
  };

  const edited = editRecipe ? meal : undefined;
  const open = useEffectEvent(() => {
    track('Create Recipe Initiated');
    dispatch(cyorInitiated(edited && recipeForEditor(edited, default_metric_unit)));
    // No recipe can be saved without one of the diets in them.
    dispatch(getNutritionSettings());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another meal begins anew.
  useEffect(() => {
    open();
    return () => {
      hidePickerIfVisible();
      dispatch(clearCyorData());
    };
  }, [dispatch, edited?.id]);

  // From then on links wait.
  useEffect(() => {
    if (startedEditing) navigation.setParams({ isEdited: true });
  }, [navigation, startedEditing]);

  const leave = () => {
    if (!isSaving) dispatch(leaveRecipe(() => navigation.pop()));
  };
  useHardwareBack(leave);

  return {
    isSaving,
    leave,
    track,

    changePhoto: async (from: PhotoSource) => {
      const photo = await choosePhoto(from, {
        crop: PHOTO_SHAPE,
        within: { width: 800, height: 900 },
      });
      if (!photo || !store.getState().cyor.cyorInitiated) return;
      track('Recipe Image Added');
      if (photo.wasHeic) Analytics.track('HEIC Image Conversion');
      dispatch(onCyorPropChanged('imageUrl', photo.image));
    },

    save: async () => {
      const missing = validateRecipe(store.getState().cyor.mealRecipe);
      if (missing) return alert(RecipeEditorText.INCOMPLETE, missing);
      const saved = await dispatch(saveRecipe());
      if (!saved) {
        // She is led out only when she leaves the recipe.
        const isOver = linkGate.hasSessionEnd();
        return alert(Errors.ERROR, isOver ? Errors.SESSION_EXPIRED : RecipeEditorText.NOT_SAVED);
      }

      track('Meal Saved');
      messagingService.logCustomEvent('Meal Saved', {
        'Meal Name': saved.name,
        'Time Slot': saved.timeSlot,
      });
      const show = () =>
        navigation.replace('Meal', { meal: saved, routeOrigin: 'CYOR', selectedDate, timeSlot });
      alert('', RecipeEditorText.SAVED, [{ text: RecipeEditorText.OK, onPress: show }], {
        cancelable: false,
      });
    },
  };
}

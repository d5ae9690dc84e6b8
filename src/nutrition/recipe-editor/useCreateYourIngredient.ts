import { useEffect, useState } from 'react';
import { hidePickerIfVisible } from '@/components/pickers/activePicker';
import { initializeAndActivatePicker } from '@/components/pickers/initializeAndActivatePicker';
import { useEventTrackingForModal } from '@/components/popups/useEventTrackingForModal';
import { Constants, CUSTOM_UNIT } from '@/constants/appConstants';
import { ButtonText, Errors, POPUP_THEME_ID, RecipeEditorText } from '@/constants/texts';
import { beUnitTypeFormat, feUnitTypeFormat } from '@/helpers/units';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { saveUserIngredient } from '../api/saveUserIngredient';
import { isValidDataForCreatingIngredient } from '../rules/ingredients';
import { setCustomMeasurementUnit } from '../state/nutritionSettings';
import { clearUserIngredient, ingredientPropChanged } from '../state/userIngredient';
import { pickAmount } from './pickAmount';

export const CUSTOM_UNIT_THEME = 'Create Custom Measurement Unit';

/** The ingredient that the member describes. It is empty again once the screen has closed. */
export function useCreateYourIngredient() {
  const dispatch = useAppDispatch();
  const { ingredient } = useAppSelector(({ userIngredient }) => userIngredient);
  const hers = useAppSelector(({ offlineData }) => offlineData.measurementUnits);
  const { onPopupOptionSelected } = useEventTrackingForModal(CUSTOM_UNIT_THEME);
  const [customUnit, setCustomUnit] = useState('');
  const [customUnitModalVisible, setCustomUnitModalVisible] = useState(false);
  const [isSaving, setSaving] = useState(false);

  useEffect(() => {
    Analytics.track('Edit Ingredient Screen Active');
    return () => {
      hidePickerIfVisible();
      dispatch(clearUserIngredient());
    };
  }, [dispatch]);

  const onIngredientPropChanged: typeof ingredientPropChanged = (prop, value) =>
    dispatch(ingredientPropChanged(prop, value));

  return {
    ingredient,
    isSaving,
    customUnit,
    customUnitModalVisible,
    onIngredientPropChanged,

    showMeasurementUnitPicker: () => {
      const { orphanUnits, qmarkSupportedUnits } = Constants;
      const units = [...hers, ...orphanUnits, ...qmarkSupportedUnits].map(feUnitTypeFormat);
      initializeAndActivatePicker(
        {
          pickerTitleText: RecipeEditorText.MEASURE_UNIT,
          pickerData: units,
          selectedValue: [feUnitTypeFormat(ingredient.measureUnit)],
          onPickerConfirm: ([unit]) => {
            if (unit === CUSTOM_UNIT) setCustomUnitModalVisible(true);
            else onIngredientPropChanged('measureUnit', String(unit));
          },
        },
        POPUP_THEME_ID.CreateIngredientMeasureUnitPicker,
      );
    },
    showMeasurementValuePicker: () =>
      pickAmount({
        amount: ingredient.measureValue,
        popupName: POPUP_THEME_ID.CreateIngredientMeasureValuePicker,
        onPicked: (value) => onIngredientPropChanged('measureValue', value),
      }),

    onCustomUnitChanged: setCustomUnit,
    onCustomUnitConfirmed: () => {
      onPopupOptionSelected(ButtonText.CONFIRM);
      if (!customUnit.trim()) return;
      dispatch(setCustomMeasurementUnit(customUnit.trim()));
      setCustomUnitModalVisible(false);
      setCustomUnit('');
    },
    closeCustomUnitModal: () => {
      onPopupOptionSelected(ButtonText.CANCEL);
      setCustomUnitModalVisible(false);
    },

    onSaveIngredient: async (onDone: () => void) => {
      const { message } = isValidDataForCreatingIngredient(ingredient);
      const missing = message + (ingredient.measureValue > 0 ? '' : RecipeEditorText.NO_VALUE);
      if (missing) return alert(RecipeEditorText.INCOMPLETE, missing);

      setSaving(true);
      const saved = await dispatch(saveUserIngredient());
      setSaving(false);
      if (!saved) return alert(Errors.ERROR, RecipeEditorText.INGREDIENT_NOT_SAVED);
      const { calories, fat, carbs, protein, ofWhichSaturatedFats, ofWhichSugars } =
        saved.nutritionInformation;
      Analytics.track('Ingredient Saved', {
        'Ingredient Name': saved.name,
        Measurement: beUnitTypeFormat(saved.unit),
        Calories: calories,
        Fat: fat,
        Carbohydrates: carbs,
        Protein: protein,
        'Saturated Fats': ofWhichSaturatedFats,
        'Of Which Sugars': ofWhichSugars,
      });
      alert('', RecipeEditorText.INGREDIENT_SAVED, [{ text: ButtonText.OK, onPress: onDone }], {
        cancelable: false,
      });
    },
  };
}

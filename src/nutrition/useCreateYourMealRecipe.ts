/*
 * Gives the recipe editor its fields and the functions that change them. Every change is
 * dispatched to the `cyor` state, from which the hook reads the recipe back. Time slot, diet type
 * and the two durations are chosen in pickers that all open through `pick`, which also remembers
 * which of them is open. The diet types are fetched first, so that picker opens only after an
 * answer has come.
 */
import { useState } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import type { PickerValue } from '@/components/pickers/activePicker';
import { initializeAndActivatePicker } from '@/components/pickers/initializeAndActivatePicker';
import { Errors, POPUP_THEME_ID } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { getNutritionSettings } from './api/nutritionSettings';
import {
  convertPickedCookPrepTimeToMinutes,
  DEFAULT_COOKING_HOUR_MINUTES_PICKER,
  getMinutesConvertedToCookPrepTimePicker,
} from './rules/cookPrepTime';
import { timeSlotToBEFormat } from './rules/eatingTimes';
import type { CyorMealRecipe } from './state/cyor/Cyor';
import {
  addMethodStep,
  deleteMethodItem,
  onCyorPropChanged,
  onMethodChanged,
} from './state/cyor/recipe';
import { useNutritionSettings } from './useNutritionSettings';

/** What members call the times of the day. Their recipes are stored with these words. */
const MEAL_TYPES = ['Breakfast', 'Lunch', 'Dinner', 'Snacks and Desserts', 'Post workout'];

/**
 * The fields chosen in a picker. One value of this type is enough for the four `isSelecting`
 * flags, as only one field is marked at a time.
 */
type PickedProp = 'timeSlot' | 'dietType' | 'preparationTime' | 'cookingTime';

/**
 * What differs from one picker to the next. `columns` holds one list for each wheel, and
 * `selected` the values to start from.
 */
type Picker = {
  title: string;
  columns: readonly (readonly PickerValue[])[];
  selected: readonly PickerValue[];
  popupName: string;
  onPicked: (values: PickerValue[]) => void;
};

/**
 * The recipe that the member writes, and how its fields change. Its method is left out: that changes with each letter,
 * and `CyorMethods` has it.
 */
export function useCreateYourMealRecipe() {
  const dispatch = useAppDispatch();
  // Needed for reading the state after a wait. Values from the selectors are those of the render
  // in which the function was made.
  const store = useStore<RootState>();
  // `withoutMethod` builds a new object on each call, so the default comparison by reference would
  // render anew after every store change. The shallow one compares field by field, and typing in
  // the method then changes nothing here.
  const mealRecipe = useAppSelector(withoutMethod, shallowEqual);
  const startedEditing = useAppSelector(({ cyor }) => cyor.startedEditing);
  const cyorInitiated = useAppSelector(({ cyor }) => cyor.cyorInitiated);
  const creatingRecipe = useAppSelector(({ cyor }) => cyor.creatingRecipe);
  const calories = useAppSelector(({ offlineData }) => offlineData.calories);
  const { calorieRange } = useNutritionSettings();
  const [picking, setPicking] = useState<PickedProp>();

  // The type parameter ties the value to its field, so that a diet type cannot be written into the
  // name, for instance.
  const change = <Prop extends keyof CyorMealRecipe>(prop: Prop, value: CyorMealRecipe[Prop]) => {
    dispatch(onCyorPropChanged(prop, value));
  };

  // Marks the field, then opens the picker. Both ways out, confirming and cancelling, take the
  // mark away.
  const pick = (prop: PickedProp, { title, columns, selected, popupName, onPicked }: Picker) => {
    setPicking(prop);
    initializeAndActivatePicker(
      {
        pickerTitleText: title,
        pickerData: columns,
        selectedValue: selected,
        onPickerConfirm: (values) => {
          setPicking(undefined);
          onPicked(values);
        },
        onPickerCancel: () => setPicking(undefined),
      },
      popupName,
    );
  };

  // Preparation and cooking time differ only in field, title and popup name. The recipe holds
  // minutes, which are converted for the wheels and back again.
  const pickTime = (prop: 'preparationTime' | 'cookingTime', title: string, popupName: string) =>
    pick(prop, {
      title,
      columns: DEFAULT_COOKING_HOUR_MINUTES_PICKER,
      selected: getMinutesConvertedToCookPrepTimePicker(mealRecipe[prop]),
      popupName,
      onPicked: (values) => {
        // Undefined means that no duration came out of the choice, and the old one stays. Zero
        // passes, which a plain truth test would have refused.
        const minutes = convertPickedCookPrepTimeToMinutes(values);
        // A dish may need no cooking.
        if (minutes !== undefined) change(prop, minutes);
      },
    });

  return {
    mealRecipe,
    startedEditing,
    cyorInitiated,
    creatingRecipe,
    /** Her target for a day. */
    calories,
    calorieRange,
    isSelectingTimeSlot: picking === 'timeSlot',
    isSelectingDietType: picking === 'dietType',
    isSelectingPrepTime: picking === 'preparationTime',
    isSelectingCookingTime: picking === 'cookingTime',

    recipeNameChanged: (name: string) => change('name', name),
    onServingSizeUpdated: (servings: number) => change('servingSize', servings),
    onAddMethodStep: () => {
      dispatch(addMethodStep());
    },
    onMethodChanged: (order: number, text: string) => {
      dispatch(onMethodChanged(order, text));
    },
    deleteMethodItem: (order: number) => {
      dispatch(deleteMethodItem({ order }));
    },

    onSelectTimeSlot: () => {
      // Both the stored slot and the offered names go through the same conversion before they are
      // compared, so a slot stored in another spelling can still be preselected.
      const slot = timeSlotToBEFormat(mealRecipe.timeSlot ?? '');
      pick('timeSlot', {
        title: 'Meal type',
        columns: [MEAL_TYPES],
        selected: MEAL_TYPES.filter((name) => timeSlotToBEFormat(name) === slot),
        popupName: POPUP_THEME_ID.CreateRecipeTimeSlot,
        // Stores the word as it was shown. `String` is there because a picker value need not be
        // typed as text.
        onPicked: ([name]) => change('timeSlot', String(name)),
      });
    },
    onSelectDietType: async () => {
      // Set before the request, so the field is marked while she waits. `pick` sets it again to
      // the same value.
      setPicking('dietType');
      const { availableDietTypes } = await dispatch(getNutritionSettings());
      // She may have left the editor.
      if (!store.getState().cyor.cyorInitiated) return;
      // An empty list would open a picker with nothing to choose, so the mark is taken away and an
      // error is shown.
      if (!availableDietTypes.length) {
        setPicking(undefined);
        alert(Errors.ERROR, Errors.GENERIC);
        return;
      }
      pick('dietType', {
        title: 'Diet type',
        columns: [availableDietTypes.map(({ type }) => type)],
        selected: [mealRecipe.dietType?.type ?? ''],
        popupName: POPUP_THEME_ID.CreateRecipeDietType,
        onPicked: ([name]) => {
          // The picker returns just the name, while the recipe keeps the whole diet type. A name
          // that is not in the list changes nothing.
          const dietType = availableDietTypes.find(({ type }) => type === name);
          if (dietType) change('dietType', dietType);
        },
      });
    },
    onSelectPreparationTime: () =>
      pickTime('preparationTime', 'Prep time', POPUP_THEME_ID.CreateRecipePrepTimePicker),
    onSelectCookingTime: () =>
      pickTime('cookingTime', 'Cooking time', POPUP_THEME_ID.CreateRecipeCookTimePicker),
  };
}

/**
 * Copies the recipe without its steps; the state itself is not touched. The other fields keep
 * their references, on which the shallow comparison in the hook relies.
 */
function withoutMethod({ cyor }: RootState) {
  const { methodSteps: _methodSteps, ...recipe } = cyor.mealRecipe;
  return recipe;
}

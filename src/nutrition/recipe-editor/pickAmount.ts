import { initializeAndActivatePicker } from '@/components/pickers/initializeAndActivatePicker';
import { Errors, RecipeEditorText } from '@/constants/texts';
import type { Ingredient, MealIngredient } from '@/helpers/nutritionRecords';
import { getAliasedUnit } from '@/helpers/units';
import { alert } from '@/platform/alert';
import { AMOUNT_COLUMNS, pickedAmount, placesOfAmount, unitName, unitsFor } from '../rules/amounts';

type AmountQuestion = {
  /** Where the wheel stands at first. */
  amount: number;
  /** By the names that members read. Without any she picks a number alone. */
  units?: readonly string[];
  unit?: string;
  /** In analytics. */
  popupName: string;
  onPicked: (amount: number, unit: string) => void;
};

/** Asks on a wheel how much it is. */
export const pickAmount = ({ amount, units, unit = '', popupName, onPicked }: AmountQuestion) =>
  initializeAndActivatePicker(
    {
      pickerTitleText: RecipeEditorText.MEASURE_VALUE,
      pickerData: units ? [...AMOUNT_COLUMNS, units] : AMOUNT_COLUMNS,
      selectedValue: [...placesOfAmount(amount), unit],
      onPickerConfirm: (values) => onPicked(pickedAmount(values), String(values[2] ?? '')),
    },
    popupName,
  );

type PortionQuestion = {
  ingredient: Ingredient;
  amount: number;
  unit: string;
  popupName: string;
  onPicked: (line: MealIngredient) => void;
};

/** Asks how much of an ingredient the recipe holds. Nothing of it is no answer. */
export const pickPortion = ({ ingredient, amount, unit, popupName, onPicked }: PortionQuestion) =>
  pickAmount({
    amount,
    units: unitsFor(ingredient),
    unit: unitName(unit),
    popupName,
    onPicked: (picked, name) => {
      if (name === 'None') return alert(Errors.ERROR, RecipeEditorText.NO_UNIT);
      if (picked > 0) onPicked({ ingredient, amount: picked, unit: getAliasedUnit(name) });
    },
  });

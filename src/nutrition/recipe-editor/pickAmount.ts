import { initializeAndActivatePicker } from '@/components/pickers/initializeAndActivatePicker';
import { getAliasedUnit } from '@/helpers/units';
import { AMOUNT_COLUMNS, pickedAmount, placesOfAmount } from '../rules/amounts';

type AmountQuestion = {
  /** Where the wheel stands at first. */
  amount: number;
  /** By the names that members read. Without any she picks a number alone. */
  units?: readonly string[];
  unit?: string;
  /** In analytics. */
  popupName: string;
  /** Gets the unit as recipes hold it. */
  onPicked: (amount: number, unit: string) => void;
};

/** Asks on a wheel how much it is. */
export const pickAmount = ({ amount, units, unit = '', popupName, onPicked }: AmountQuestion) =>
  initializeAndActivatePicker(
    {
      pickerTitleText: 'Measure Value',
      pickerData: units ? [...AMOUNT_COLUMNS, units] : AMOUNT_COLUMNS,
      selectedValue: [...placesOfAmount(amount), unit],
      onPickerConfirm: (values) =>
        onPicked(pickedAmount(values), getAliasedUnit(String(values[2] ?? ''))),
    },
    popupName,
  );

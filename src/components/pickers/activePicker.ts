import { observed } from '@/helpers/observed';

export type PickerValue = string | number;

export type PickerOptions = {
  /** The values of each column, or of the only one. */
  pickerData: readonly PickerValue[] | readonly (readonly PickerValue[])[];
  /** One for each column. */
  selectedValue?: readonly PickerValue[];
  pickerTitleText?: string;
  pickerConfirmBtnText?: string;
  pickerCancelBtnText?: string;
  /** Longer texts are cut after so many characters. */
  pickerTextEllipsisLen?: number;
  /** Both get the value of each column. */
  onPickerConfirm?: (values: PickerValue[]) => void;
  onPickerCancel?: (values: PickerValue[]) => void;
};
export type ActivePicker = { id: number; options: PickerOptions };

export const activePicker = observed<ActivePicker | undefined>(undefined);
let lastId = 0;

export const showPicker = (options: PickerOptions) => activePicker.set({ id: ++lastId, options });
export const hidePickerIfVisible = () => activePicker.set(undefined);

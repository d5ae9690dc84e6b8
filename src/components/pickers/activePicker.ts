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

let active: ActivePicker | null = null;
let lastId = 0;
const listeners = new Set<() => void>();

function setActive(picker: ActivePicker | null) {
  active = picker;
  for (const listener of listeners) listener();
}

export const getActivePicker = () => active;
export const showPicker = (options: PickerOptions) => setActive({ id: ++lastId, options });
export const hidePickerIfVisible = () => setActive(null);

export function onPickerChange(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

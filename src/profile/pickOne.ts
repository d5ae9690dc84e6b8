import { initializeAndActivatePicker } from '@/components/pickers/initializeAndActivatePicker';
import type { POPUP_THEME_ID } from '@/constants/texts';

type Wheel<Option> = {
  title: string;
  options: readonly Option[];
  /** What is chosen now. */
  current?: Option;
  popupName: POPUP_THEME_ID;
  onPick: (option: Option) => void;
};

/** Opens a wheel with one column, wide enough for whole sentences. */
export const pickOne = <Option extends string | number>({
  title,
  options,
  current,
  popupName,
  onPick,
}: Wheel<Option>) =>
  initializeAndActivatePicker(
    {
      pickerTitleText: title,
      pickerData: options,
      selectedValue: current === undefined ? [] : [current],
      pickerTextEllipsisLen: 30,
      onPickerConfirm: ([option]) => onPick(option as Option),
    },
    popupName,
  );

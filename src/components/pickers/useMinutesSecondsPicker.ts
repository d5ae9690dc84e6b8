import type { PickerValue } from './activePicker';
import { initializeAndActivatePicker } from './initializeAndActivatePicker';

const upTo = (count: number) => Array.from({ length: count }, (_, value) => value);

/** Lets the member pick a time, in seconds, of less than `minuteValues` minutes. */
export function useMinutesSecondsPicker(
  minuteValues: number,
  time: number,
  onChange: (time: number) => void,
  popupName: string,
) {
  const onPickerConfirm = (values: PickerValue[]) => {
    const [minutes = 0, seconds = 0] = values.map((value) => Number.parseInt(String(value), 10));
    onChange(60 * minutes + seconds);
  };
  const onEditTime = () =>
    initializeAndActivatePicker(
      {
        pickerData: [upTo(minuteValues), upTo(60)],
        selectedValue: [Math.floor(time / 60), time % 60],
        pickerTitleText: 'Select Minutes/seconds',
        onPickerConfirm,
      },
      popupName,
    );
  return { onEditTime };
}

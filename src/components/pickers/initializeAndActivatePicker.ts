import { ButtonText } from '@/constants/texts';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { type PickerOptions, showPicker } from './activePicker';

const DEFAULTS = {
  pickerTextEllipsisLen: 20,
  pickerConfirmBtnText: ButtonText.CONFIRM,
  pickerCancelBtnText: ButtonText.CANCEL,
};

/** Opens the wheel picker. `popupName` is its name in analytics, one of `POPUP_THEME_ID`. */
export function initializeAndActivatePicker(options: PickerOptions, popupName: string) {
  const { Mparticle } = TrackingServices;
  const pickerConfirmBtnText = options.pickerConfirmBtnText || DEFAULTS.pickerConfirmBtnText;
  const pickerCancelBtnText = options.pickerCancelBtnText || DEFAULTS.pickerCancelBtnText;
  const trackOption = (option: string) =>
    Mparticle.logPopupOptionSelected({ popup_name: popupName, popup_option: option });

  Mparticle.logPopupOpenEvent({ popup_name: popupName });
  showPicker({
    ...DEFAULTS,
    ...options,
    pickerConfirmBtnText,
    pickerCancelBtnText,
    onPickerConfirm: (values) => {
      trackOption(pickerConfirmBtnText);
      options.onPickerConfirm?.(values);
    },
    onPickerCancel: (values) => {
      trackOption(pickerCancelBtnText);
      options.onPickerCancel?.(values);
    },
  });
}

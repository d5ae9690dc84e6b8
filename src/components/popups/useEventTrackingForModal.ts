import { ButtonText } from '@/constants/texts';
import { TrackingServices } from '@/services/customerData/TrackingServices';

/** Tells the customer-data service when the pop-up `theme` opens and what the member chooses there. */
export function useEventTrackingForModal(
  theme: string,
  onConfirm?: () => void,
  confirmText?: string,
  onCancel?: () => void,
  cancelText?: string,
) {
  const onModalWillShow = () => {
    TrackingServices.Mparticle.logPopupOpenEvent({ popup_name: theme });
  };
  const onPopupOptionSelected = (option: string) => {
    TrackingServices.Mparticle.logPopupOptionSelected({ popup_name: theme, popup_option: option });
  };
  const onModalConfirmed = () => {
    if (!onConfirm) return;
    onPopupOptionSelected(confirmText || ButtonText.CONFIRM);
    onConfirm();
  };
  const onModalCancelled = () => {
    if (!onCancel) return;
    onPopupOptionSelected(cancelText || ButtonText.CANCEL);
    onCancel();
  };

  return { onModalWillShow, onPopupOptionSelected, onModalConfirmed, onModalCancelled };
}

import { AppModal, type AppModalProps } from './AppModal';
import { useEventTrackingForModal } from './useEventTrackingForModal';

type TrackingModalWrapperProps = AppModalProps & {
  /** The name of the pop-up in analytics. */
  theme: string;
};

export function TrackingModalWrapper({
  theme,
  onModalWillShow,
  ...props
}: TrackingModalWrapperProps) {
  const tracking = useEventTrackingForModal(theme);
  return (
    <AppModal
      aria-label={theme}
      {...props}
      onModalWillShow={() => {
        tracking.onModalWillShow();
        onModalWillShow?.();
      }}
    />
  );
}

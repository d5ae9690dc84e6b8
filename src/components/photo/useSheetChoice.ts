import { useRef } from 'react';
import { useEventTrackingForModal } from '@/components/popups/useEventTrackingForModal';

/** For a sheet of options: an option closes it, and does what it is for once the sheet has gone. */
export function useSheetChoice(theme: string, onDismiss: () => void) {
  const { onPopupOptionSelected } = useEventTrackingForModal(theme);
  const chosen = useRef<() => void>(undefined);

  return {
    choose: (option: string, action?: () => void) => () => {
      onPopupOptionSelected(option);
      chosen.current = action;
      onDismiss();
    },
    onModalHide: () => {
      const action = chosen.current;
      chosen.current = undefined;
      action?.();
    },
  };
}

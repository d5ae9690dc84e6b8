import type { ReactNode } from 'react';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import type { PopupTitleHeaderProps } from '@/components/popups/PopupTitleHeader';
import { GraysColour } from '@/design/theme';

type ProgramDisclaimerPopupProps = Pick<
  PopupTitleHeaderProps,
  'title' | 'onClosePressed' | 'closeBtnTestId' | 'hideCloseButton' | 'closeButtonColor'
> & { children?: ReactNode };

export const ProgramDisclaimerPopup = (props: ProgramDisclaimerPopupProps) => (
  <BottomPopupModal
    {...props}
    backgroundColor={GraysColour.BleakGray}
    noContentMargins
    showShadow
  />
);

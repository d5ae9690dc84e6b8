import type { ReactNode } from 'react';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import type { PopupTitleHeaderProps } from '@/components/popups/PopupTitleHeader';
import { FONT_SIZE } from '@/design/text';
import { GraysColour } from '@/design/theme';

type ProgramDisclaimerPopupProps = Pick<
  PopupTitleHeaderProps,
  'title' | 'onClosePressed' | 'closeBtnTestId' | 'hideCloseButton' | 'closeButtonColor'
> & { children?: ReactNode };

export const ProgramDisclaimerPopup = (props: ProgramDisclaimerPopupProps) => (
  <BottomPopupModal
    {...props}
    fontSize={FONT_SIZE.M}
    backgroundColor={GraysColour.BleakGray}
    noContentMargins
    showShadow
  />
);

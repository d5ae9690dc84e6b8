import { useEffect, useRef } from 'react';
import { BottomSheetHeader } from '@/components/popups/BottomSheetHeader';
import { type SheetHandle, TrackedBottomSheet } from '@/components/popups/TrackedBottomSheet';
import { OfflineSheetText } from '@/constants/texts';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';
import { NetworkConnectivityContent } from './NetworkConnectivityContent';

const HEIGHT = 200;

/** Tells the member that her device is offline. */
export function NetworkConnectivityModal({ isOpen }: { isOpen: boolean }) {
  const { hideNetworkConnectivityModal } = useNetworkConnectivity();
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.snapTo(isOpen ? 1 : 0), [isOpen]);

  return (
    <TrackedBottomSheet
      ref={sheet}
      theme={OfflineSheetText.POPUP_NAME}
      snapPoints={[0, HEIGHT]}
      renderHeader={() => <BottomSheetHeader />}
      renderContent={() => <NetworkConnectivityContent />}
      // She may also have dragged it shut.
      onCloseEnd={hideNetworkConnectivityModal}
    />
  );
}

import { TrackedBottomSheet } from '@/components/popups/TrackedBottomSheet';
import { OfflineSheetText } from '@/constants/texts';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';
import { NetworkConnectivityContent } from './NetworkConnectivityContent';
import { useBottomSheet } from './useBottomSheet';

const HEIGHT = 200;

/** Tells the member that her device is offline. */
export function NetworkConnectivityModal({ isOpen }: { isOpen: boolean }) {
  const { hideNetworkConnectivityModal } = useNetworkConnectivity();
  const { bottomSheetRef } = useBottomSheet(isOpen);

  return (
    <TrackedBottomSheet
      ref={bottomSheetRef}
      theme={OfflineSheetText.POPUP_NAME}
      snapPoints={[0, HEIGHT]}
      renderContent={() => <NetworkConnectivityContent />}
      // She may also have dragged it shut.
      onCloseEnd={hideNetworkConnectivityModal}
    />
  );
}

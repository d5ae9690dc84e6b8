import { StatusBar } from 'react-native';
import { AppModal } from '@/components/popups/AppModal';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { pallette, Styles } from '@/design/styles';

/** Covers the screen while something loads that must not be interrupted. */
export const LoadingModal = ({ isVisible }: { isVisible: boolean }) => (
  <AppModal
    isVisible={isVisible}
    backdropColor={pallette.brandNavyOpacityMedium}
    backdropOpacity={1}
  >
    <StatusBar barStyle="dark-content" />
    <LoadingSpinner logoStyle={Styles.loadingModalSpinner} />
  </AppModal>
);

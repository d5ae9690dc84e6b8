import { StatusBar, StyleSheet, View } from 'react-native';
import { AppModal } from '@/components/popups/AppModal';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { pallette, Styles } from '@/design/styles';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';

/** Covers the screen while something loads that must not be interrupted. */
export const LoadingModal = ({ isVisible, text }: { isVisible: boolean; text?: string }) => (
  <AppModal
    aria-label={text ?? 'Loading'}
    isVisible={isVisible}
    backdropColor={pallette.brandNavyOpacityMedium}
    backdropOpacity={1}
  >
    <StatusBar barStyle="dark-content" />
    {text ? (
      <View style={[Styles.lightbox, styles.box]}>
        <LoadingSpinner />
        <H3 text={text} textAlign="center" />
      </View>
    ) : (
      <LoadingSpinner logoStyle={Styles.loadingModalSpinner} />
    )}
  </AppModal>
);

const styles = StyleSheet.create({
  box: { alignSelf: 'center', gap: SPACING.Xs, padding: SPACING.S },
});

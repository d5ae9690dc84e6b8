import { StyleSheet, View } from 'react-native';
import { AppModal } from '@/components/popups/AppModal';
import { useEventTrackingForModal } from '@/components/popups/useEventTrackingForModal';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { pallette, Styles } from '@/design/styles';
import { AppText, H2 } from '@/design/text';
import { SPACING } from '@/design/theme';

type InfoModalProps = {
  isVisible: boolean;
  modalTitle?: string;
  modalText?: string;
  cancelText?: string;
  onCancel: () => void;
};

/** Explains how a group or a technique is done. */
export function InfoModal({
  isVisible,
  modalTitle,
  modalText,
  cancelText = 'CLOSE',
  onCancel,
}: InfoModalProps) {
  const name = modalTitle ? `${modalTitle} Info Modal` : 'Info Modal';
  const { onModalWillShow, onPopupOptionSelected } = useEventTrackingForModal(name);
  return (
    <AppModal
      aria-label={modalTitle}
      isVisible={isVisible}
      onModalWillShow={onModalWillShow}
      onBackdropPress={onCancel}
      backdropColor={pallette.brandNavyOpacityMedium}
      backdropOpacity={1}
    >
      <View style={[Styles.lightbox, styles.box]}>
        <H2 text={modalTitle} textAlign="center" />
        <AppText text={modalText} textAlign="center" />
        <Button
          label={cancelText}
          size={BUTTON_SIZE.Large}
          onPress={() => {
            onPopupOptionSelected(cancelText);
            onCancel();
          }}
        />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', gap: SPACING.Xs, padding: SPACING.S },
});

import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppModal, type AppModalProps } from '@/components/popups/AppModal';
import { PopupTitleHeader } from '@/components/popups/PopupTitleHeader';
import { useEventTrackingForModal } from '@/components/popups/useEventTrackingForModal';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { HTMLContent } from '@/design/legacy';
import { PrimaryColour, SPACING } from '@/design/theme';

type HTMLDescriptionModalProps = AppModalProps & {
  title?: string;
  description?: string;
  continueBtnText: string;
  onClosePressed: () => void;
  onContinue: () => void;
  /** The name of the pop-up in analytics. */
  theme: string;
};

/** Tells all about something that she may choose. */
export function HTMLDescriptionModal({
  title,
  description,
  continueBtnText,
  onClosePressed,
  onContinue,
  theme,
  ...modal
}: HTMLDescriptionModalProps) {
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pending.current), []);

  const goOn = () => {
    if (pending.current) return;
    onClosePressed();
    // The pop-up begins to close before the next screen comes.
    pending.current = setTimeout(() => {
      pending.current = undefined;
      onContinue();
    }, 250);
  };
  const { onModalWillShow, onModalConfirmed, onModalCancelled } = useEventTrackingForModal(
    theme,
    goOn,
    continueBtnText,
    onClosePressed,
  );

  return (
    <AppModal
      aria-label={title}
      animationOutTiming={500}
      {...modal}
      onModalWillShow={onModalWillShow}
      onBackdropPress={onModalCancelled}
      atFoot
    >
      <View style={styles.card}>
        <PopupTitleHeader title={title} onClosePressed={onModalCancelled} />
        <ScrollView style={styles.description}>
          <HTMLContent content={description} baseFontStyle={styles.text} />
        </ScrollView>
        <Button
          label={continueBtnText}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Large}
          onPress={onModalConfirmed}
          style={styles.button}
        />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  card: {
    maxHeight: '80%',
    borderTopLeftRadius: SPACING.S,
    borderTopRightRadius: SPACING.S,
    backgroundColor: PrimaryColour.White,
  },
  description: { flexGrow: 0, paddingHorizontal: SPACING.M },
  text: { fontSize: 14 },
  button: { margin: SPACING.M },
});

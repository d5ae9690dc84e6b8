import { StyleSheet, View } from 'react-native';
import { ButtonText } from '@/constants/texts';
import { ICON_SIZE, type ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, H2 } from '@/design/text';
import { AppModal } from './AppModal';
import { ConfirmModalButtons, type ConfirmModalButtonsProps } from './ConfirmModalButtons';
import { useEventTrackingForModal } from './useEventTrackingForModal';

export { ACTION_CONFIRM_MODAL_BTN_TYPES } from './ConfirmModalButtons';

type ActionConfirmModalProps = Pick<
  ConfirmModalButtonsProps,
  | 'onConfirm'
  | 'onDecline'
  | 'confirmText'
  | 'declineText'
  | 'actionInProgress'
  | 'buttonSize'
  | 'cancelActionButtonType'
> & {
  isVisible: boolean;
  /** The name of the pop-up in analytics. */
  theme: string;
  title?: string;
  hideTitle?: boolean;
  description?: string;
  /** Stands above the title. */
  iconHeader?: ICON_TYPE;
  /** For the phone's back key, which declines unless that would lose something. */
  onBack?: () => void;
};

/** Asks yes or no. It stays open until `isVisible` changes. */
export function ActionConfirmModal({
  isVisible,
  theme,
  title,
  hideTitle,
  description,
  iconHeader,
  onBack,
  onConfirm,
  onDecline,
  confirmText = ButtonText.CONFIRM,
  declineText = ButtonText.CANCEL,
  ...buttons
}: ActionConfirmModalProps) {
  const { onModalWillShow, onModalConfirmed, onModalCancelled } = useEventTrackingForModal(
    theme,
    onConfirm,
    confirmText,
    onDecline,
    declineText,
  );

  return (
    <AppModal
      aria-label={title ?? theme}
      isVisible={isVisible}
      onModalWillShow={onModalWillShow}
      onBackButtonPress={buttons.actionInProgress ? undefined : (onBack ?? onModalCancelled)}
    >
      <View testID="confirmationModal" style={[Styles.lightbox, styles.card]}>
        {iconHeader && (
          <View style={styles.icon}>
            <SvgIcons type={iconHeader} size={ICON_SIZE.L} />
          </View>
        )}
        {!hideTitle && <H2 text={title} textAlign="center" />}
        {description && (
          <AppText text={description} textAlign="center" style={styles.description} />
        )}
        <ConfirmModalButtons
          {...buttons}
          confirmText={confirmText}
          declineText={declineText}
          onConfirm={onModalConfirmed}
          onDecline={onModalCancelled}
          style={styles.buttons}
        />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', padding: 20 },
  icon: { alignSelf: 'center', marginBottom: 10 },
  description: { marginTop: 10 },
  buttons: { marginTop: 20 },
});

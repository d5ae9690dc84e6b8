import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonText } from '@/constants/texts';
import type { ValueOf } from '@/constants/valueOf';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText } from '@/design/text';
import { SPACING } from '@/design/theme';

/** How the button that declines looks. Without one of these it is outlined. */
export const ACTION_CONFIRM_MODAL_BTN_TYPES = { CancelUnderline: 0 } as const;
export type ACTION_CONFIRM_MODAL_BTN_TYPES = ValueOf<typeof ACTION_CONFIRM_MODAL_BTN_TYPES>;

export type ConfirmModalButtonsProps = {
  onConfirm: () => void;
  onDecline: () => void;
  confirmText?: string;
  declineText?: string;
  /** Hides the buttons while what was confirmed is being done. */
  actionInProgress?: boolean;
  buttonSize?: BUTTON_SIZE;
  cancelActionButtonType?: ACTION_CONFIRM_MODAL_BTN_TYPES;
  confirmTestID?: string;
  declineTestID?: string;
  style?: StyleProp<ViewStyle>;
};

export function ConfirmModalButtons({
  onConfirm,
  onDecline,
  confirmText = ButtonText.CONFIRM,
  declineText = ButtonText.CANCEL,
  actionInProgress,
  buttonSize = BUTTON_SIZE.Medium,
  cancelActionButtonType,
  confirmTestID = 'yesBtn',
  declineTestID = 'noBtn',
  style,
}: ConfirmModalButtonsProps) {
  if (actionInProgress) {
    return (
      <View style={style}>
        <LoadingSpinner style={styles.spinner} />
      </View>
    );
  }

  return (
    <View style={[styles.buttons, style]}>
      <Button label={confirmText} size={buttonSize} onPress={onConfirm} testID={confirmTestID} />
      {cancelActionButtonType === ACTION_CONFIRM_MODAL_BTN_TYPES.CancelUnderline ? (
        <AppText
          text={declineText}
          underline
          textAlign="center"
          onPress={onDecline}
          testID={declineTestID}
        />
      ) : (
        <ButtonHollow
          label={declineText}
          size={buttonSize}
          onPress={onDecline}
          testID={declineTestID}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: SPACING.Xxs },
  spinner: { marginVertical: 20 },
});

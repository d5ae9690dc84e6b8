/*
 * Asks a question that has two buttons for an answer, and runs `onConfirm` on OK alone.
 */
import { ButtonText, ThreadText } from '@/constants/texts';
import { alert } from '@/platform/alert';

export const confirmAction = (question: string, onConfirm: () => void) =>
  alert(
    '',
    question,
    [
      { text: ButtonText.CANCEL, style: 'cancel' },
      { text: ThreadText.OK, onPress: onConfirm },
    ],
    { cancelable: false },
  );

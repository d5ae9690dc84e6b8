import { ButtonText, CHALLENGE_TEXT } from '@/constants/texts';
import { alert } from '@/platform/alert';

export const askToQuit = (question: string, quit: () => void) =>
  alert(CHALLENGE_TEXT.ARE_YOU_SURE, question, [
    { text: ButtonText.NO, style: 'cancel' },
    { text: ButtonText.YES, style: 'destructive', onPress: quit },
  ]);

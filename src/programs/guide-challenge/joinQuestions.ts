import { ButtonTypes } from '@/constants/enums';
import { AlertText, ButtonText } from '@/constants/texts';
import type { ActionItem } from './MultipleActionModal';

/** What she is asked before she joins a challenge. */
export const joinQuestions = (hasChallenge: boolean, hasProgram: boolean): ActionItem[] => [
  ...(hasChallenge ? [swapChallenge] : []),
  ...(hasProgram ? [pauseProgram] : []),
];

const swapChallenge: ActionItem = {
  id: 1,
  title: AlertText.SWAP_CHALLENGE_TITLE,
  description: AlertText.SWAP_CHALLENGE_DESCRIPTION,
  actions: [
    { buttonText: ButtonText.CONFIRM, value: true },
    {
      buttonText: ButtonText.CANCEL,
      value: false,
      cancel: true,
      buttonType: ButtonTypes.SECONDARY,
    },
  ],
};

const pauseProgram: ActionItem = {
  id: 2,
  key: 'moveGuideWorkout',
  title: AlertText.PAUSE_GUIDE_TITLE,
  description: AlertText.PAUSE_GUIDE_DESCRIPTION,
  actions: [
    { buttonText: ButtonText.YES, value: true },
    { buttonText: ButtonText.NO, value: false, buttonType: ButtonTypes.SECONDARY },
  ],
};

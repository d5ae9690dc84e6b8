import { PARAGRAPH_DISPLAY_CONDITION_TYPE } from '@/constants/contentModel/challenges';
import { CHALLENGE_TEXT } from '@/constants/texts';
import { toDate } from '@/helpers/dates';
import type { Challenge } from '../types';

/** Where the member is in a challenge. */
export function standing({ status, startDate, endDate }: Challenge, now: number) {
  const hasStarted = now >= toDate(startDate).getTime();
  const isOver = now > toDate(endDate).getTime();
  const isEarned = status?.isBadgeEarned === true;
  const isSubscribed = status?.isSubscribed === true;
  return {
    hasStarted,
    isEarned,
    isSubscribed,
    isJoined: isSubscribed && !isEarned && !isOver,
    canJoin: !isSubscribed && !isEarned && !isOver,
    /** What she has to know before she quits. */
    quitQuestion: hasStarted ? CHALLENGE_TEXT.QUIT_NO_JOIN_TEXT : CHALLENGE_TEXT.QUIT_JOIN_TEXT,
  };
}

/** Whether a challenge has a page already. */
export const isOpen = ({ isEnabled, registrationStartDate }: Challenge, now: number) =>
  isEnabled === true && now >= toDate(registrationStartDate).getTime();

/** The texts for her, in their order. */
export function paragraphsFor({ paragraphs }: Challenge, isEarned: boolean) {
  const { ALWAYS, CHALLENGE_COMPLETED, CHALLENGE_NOT_COMPLETED } = PARAGRAPH_DISPLAY_CONDITION_TYPE;
  const shown = [ALWAYS, isEarned ? CHALLENGE_COMPLETED : CHALLENGE_NOT_COMPLETED] as string[];
  return (paragraphs ?? []).filter(({ displayCondition }) => shown.includes(displayCondition));
}

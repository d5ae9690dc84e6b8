import { PARAGRAPH_DISPLAY_CONDITION_TYPE } from '@/constants/contentModel/challenges';
import { CHALLENGE_TEXT } from '@/constants/texts';
import { ONE_HOUR } from '@/constants/time';
import { toDate } from '@/helpers/dates';
import type { Challenge } from '../types';

export type Standing = ReturnType<typeof standing>;

/** Where the member is in a challenge. */
export function standing(challenge: Challenge, now: number) {
  // A missing date is never reached.
  const at = (date?: string) => toDate(date ?? '').getTime();
  const { isBadgeEarned, isSubscribed, hasQuit } = challenge.status ?? {};
  const timeToStart = at(challenge.startDate) - now;
  const hasStarted = timeToStart <= 0;
  const isOver = now > at(challenge.endDate);
  const isEarned = isBadgeEarned === true;
  // Nobody is taken in late, or comes back to a challenge that runs.
  const isClosed = now >= at(challenge.registrationEndDate) || (hasStarted && hasQuit === true);
  return {
    hasStarted,
    daysToGo: Math.trunc(timeToStart / (24 * ONE_HOUR)),
    isEarned,
    isSubscribed: isSubscribed === true,
    isJoined: isSubscribed === true && !isEarned && !isOver,
    canJoin: !isSubscribed && !isEarned && !isOver && !isClosed,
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

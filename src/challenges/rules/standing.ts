import { PARAGRAPH_DISPLAY_CONDITION_TYPE } from '@/constants/contentModel/challenges';
import { CHALLENGE_TEXT } from '@/constants/texts';
import { ONE_HOUR } from '@/constants/time';
import { toDate } from '@/helpers/dates';
import type { Challenge } from '../types';

export type Standing = ReturnType<typeof standing>;

/** Where the member is in a challenge. */
export function standing(challenge: Challenge, now: number) {
  const { isBadgeEarned, isSubscribed, hasQuit } = challenge.status ?? {};
  const timeToStart = at(challenge.startDate) - now;
  const hasStarted = timeToStart <= 0;
  const isEarned = isBadgeEarned === true;
  const canBeEarned = !isEarned && now <= at(challenge.endDate);
  // Who quits a challenge that runs cannot join it again.
  const hasLeft = hasStarted && hasQuit === true;
  return {
    hasStarted,
    daysToGo: Math.trunc(timeToStart / (24 * ONE_HOUR)),
    isEarned,
    isSubscribed: isSubscribed === true,
    isJoined: canBeEarned && isSubscribed === true,
    canJoin: canBeEarned && !isSubscribed && !hasLeft,
    /** What she has to know before she quits. */
    quitQuestion: hasStarted ? CHALLENGE_TEXT.QUIT_NO_JOIN_TEXT : CHALLENGE_TEXT.QUIT_JOIN_TEXT,
  };
}

/** A date that is missing or wrong fails every comparison. */
const at = (date?: string) => toDate(date ?? '').getTime();

/** Whether a challenge has a page already. */
export const isOpen = ({ isEnabled, registrationStartDate }: Challenge, now: number) =>
  isEnabled === true && now >= at(registrationStartDate);

/** The texts for her, in their order. */
export function paragraphsFor({ paragraphs }: Challenge, isEarned: boolean) {
  const { ALWAYS, CHALLENGE_COMPLETED, CHALLENGE_NOT_COMPLETED } = PARAGRAPH_DISPLAY_CONDITION_TYPE;
  const shown = [ALWAYS, isEarned ? CHALLENGE_COMPLETED : CHALLENGE_NOT_COMPLETED] as string[];
  return (paragraphs ?? []).filter(({ displayCondition }) => shown.includes(displayCondition));
}

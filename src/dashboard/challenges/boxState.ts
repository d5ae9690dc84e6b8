import type { Challenge } from '@/challenges/types';
import { toDate } from '@/helpers/dates';

/** What decides about a box. */
export type BoxedChallenge = Partial<
  Pick<
    Challenge,
    | 'isEnabled'
    | 'registrationStartDate'
    | 'registrationEndDate'
    | 'startDate'
    | 'endDate'
    | 'status'
  >
>;

/**
 * How a challenge shows on the home screen; undefined when it does not. It is there from the opening of its registration
 * to its end: for all until the registration closes, then for those who take part.
 */
export function boxState(challenge: BoxedChallenge, now: number) {
  const { isEnabled, registrationStartDate, registrationEndDate, startDate, endDate } = challenge;
  // A date that is missing or wrong is never reached.
  const at = (date?: string) => toDate(date ?? '').getTime();
  const { hasQuit, isSubscribed, isBadgeEarned } = challenge.status ?? {};
  const isJoined = isSubscribed === true;
  const hasStarted = now >= at(startDate);

  const isOpen = now >= at(registrationStartDate) && now <= at(endDate);
  const isOver = isBadgeEarned || (hasStarted && hasQuit);
  const isLate = now >= at(registrationEndDate) && !isJoined;
  if (!isEnabled || !isOpen || isOver || isLate) return undefined;
  return { isJoined, hasStarted, canDismiss: hasStarted && !isJoined };
}

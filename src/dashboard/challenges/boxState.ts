import { isOpen, standing } from '@/challenges/rules/standing';
import type { Challenge } from '@/challenges/types';
import { toDate } from '@/helpers/dates';

/**
 * How a challenge shows on the home screen; undefined when it does not. It is there from the opening of its registration
 * to its end: for all until the registration closes, then for those who take part.
 */
export function boxState(challenge: Challenge, now: number) {
  const { hasStarted, isJoined, canJoin } = standing(challenge, now);
  const lastCall = challenge.registrationEndDate;
  const isLate = Boolean(lastCall && now >= toDate(lastCall).getTime());
  if (!isOpen(challenge, now) || !(isJoined || (canJoin && !isLate))) return undefined;
  return { isJoined, hasStarted, canDismiss: hasStarted && !isJoined };
}

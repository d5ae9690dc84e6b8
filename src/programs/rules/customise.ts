import { dayText, toDate } from '@/helpers/dates';
import { sameFrequency } from '@/helpers/workoutFrequency';
import type { Offers, UserGuide } from '../types';
import { shouldDisableFrequencySelector } from './frequencies';
import { isTrimesterAsDifficulty } from './phases';

/** Whether something is still to be chosen before a program can be set. */
export const shouldDisableCustomiseUserProgramBtn = (
  isPreNatal: boolean,
  fromSignup: boolean,
  frequencies: readonly string[],
  difficulties: readonly string[],
  difficulty?: string | null,
  frequency?: string | null,
  startDay?: Date | null,
) =>
  (difficulties.length > 0 && !difficulty) ||
  (frequencies.length > 0 && !frequency) ||
  (isPreNatal && !isTrimesterAsDifficulty(difficulty)) ||
  (fromSignup && !startDay);

/** The first day of her plan. One that has passed since she chose it gives way to today. */
export const todayOrLater = (chosen: string, now: number) =>
  dayText(Math.max(toDate(chosen).getTime(), now));

/** Whether a program takes the place of another. */
export const userIsChangingPlan = (
  fromSignup?: boolean,
  changePlan?: boolean,
  userGuide?: UserGuide | null,
) => (userGuide && !fromSignup ? true : !!changePlan);

/**
 * Which of the offered frequencies a difficulty leaves, and the one that is chosen: `wished`, or another where that is not
 * among them.
 */
export function frequencyChoice(
  frequencies: readonly string[],
  mapping: Offers | null | undefined,
  difficulty: string | null | undefined,
  wished: string | null,
) {
  const isRestricted = !!difficulty && Object.values(mapping ?? {}).some(Boolean);
  const left = isRestricted ? (mapping?.[difficulty] ?? []) : frequencies;
  const possible = frequencies.filter((key) => left.some((one) => sameFrequency(one, key)));
  const disabledFrequenciesForDifficulty = frequencies.filter((key) => !possible.includes(key));
  const disableFrequencySelector = shouldDisableFrequencySelector(mapping, difficulty);

  const [first = null] = possible;
  const mustMove = wished !== null && !possible.includes(wished);
  const isOnly = frequencies.length === 1 || (isRestricted && disableFrequencySelector);
  return {
    disableFrequencySelector,
    disabledFrequenciesForDifficulty,
    selectedFrequency: mustMove || isOnly ? first : wished,
  };
}

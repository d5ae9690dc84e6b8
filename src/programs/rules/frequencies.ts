import { getNumberForWorkoutFrequency } from '@/helpers/workoutFrequency';
import type { GuideChallenge, Offers } from '../types';

/** How often a week each of them means. */
export const getNumericalFrequencies = (frequencies: readonly string[]) =>
  frequencies.flatMap((frequency) => getNumberForWorkoutFrequency(frequency) || []);

/** "3-5", or "4" for a single one. */
export function getMinMaXFrequencyToDisplay(frequencies: readonly string[] = []) {
  const counts = getNumericalFrequencies(frequencies);
  if (counts.length < 2) return counts.join();
  return `${Math.min(...counts)}-${Math.max(...counts)}`;
}

export const formatFrequencyToDisplay = (frequency?: string | null) =>
  String(getNumberForWorkoutFrequency(frequency) ?? '');

export function getGuideChallengeFrequencyToDisplay(
  challenge?: Pick<
    GuideChallenge,
    'workout_frequency_display' | 'can_customise' | 'frequencies' | 'workout_frequency'
  > | null,
) {
  if (!challenge) return '';
  return (
    challenge.workout_frequency_display ??
    (challenge.can_customise
      ? getMinMaXFrequencyToDisplay(challenge.frequencies)
      : formatFrequencyToDisplay(challenge.workout_frequency))
  );
}

/** Whether a difficulty leaves no frequency to choose; without one, whether any of them does. */
export function shouldDisableFrequencySelector(
  mapping: Offers | null | undefined,
  difficulty?: string | null,
) {
  const offers = difficulty ? [mapping?.[difficulty]] : Object.values(mapping ?? {});
  return offers.some((frequencies) => frequencies?.length === 1);
}

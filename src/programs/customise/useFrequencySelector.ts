import { useState } from 'react';
import { frequencyChoice } from '../rules/customise';
import type { Offers } from '../types';

export type FrequencyState = ReturnType<typeof useFrequencySelector>;

/** How often a week she wants to train, as far as the difficulty leaves a choice. */
export function useFrequencySelector(
  frequencies: readonly string[] = [],
  difficulty?: string | null,
  mapping?: Offers | null,
) {
  const [wished, setSelectedFrequency] = useState<string | null>(null);
  const choice = frequencyChoice(frequencies, mapping, difficulty, wished);
  // A choice that had to move stays there, also when she goes back to the difficulty before.
  if (choice.selectedFrequency !== wished) setSelectedFrequency(choice.selectedFrequency);

  return { frequencies, setSelectedFrequency, ...choice };
}

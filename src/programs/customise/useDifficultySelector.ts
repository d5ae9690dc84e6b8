import { useState } from 'react';

export type DifficultyState = ReturnType<typeof useDifficultySelector>;

/** Which difficulty she has chosen, or trimester. A single difficulty is chosen from the start. */
export function useDifficultySelector(difficulties: readonly string[] = []) {
  const [chosen, setSelectedDifficulty] = useState<string | null>(null);
  const [only = null] = difficulties.length === 1 ? difficulties : [];
  return {
    difficulties,
    selectedDifficulty: chosen ?? only,
    setSelectedDifficulty,
  };
}

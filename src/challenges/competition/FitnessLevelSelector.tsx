import { useEffect, useEffectEvent } from 'react';
import { GuideText } from '@/constants/texts';
import { DifficultySelector } from '@/programs/customise/DifficultySelector';
import { useDifficultySelector } from '@/programs/customise/useDifficultySelector';

type FitnessLevelSelectorProps = {
  difficulties: readonly string[];
  /** Also told the one that is chosen from the start. */
  onPress: (difficulty: string) => void;
  title?: string;
  noBorder?: boolean;
};

export function FitnessLevelSelector({
  difficulties,
  onPress,
  title = GuideText.PREFERRED_DIFFICULTY,
  noBorder,
}: FitnessLevelSelectorProps) {
  const level = useDifficultySelector(difficulties);
  const { selectedDifficulty } = level;
  const tell = useEffectEvent(onPress);
  useEffect(() => {
    if (selectedDifficulty) tell(selectedDifficulty);
  }, [selectedDifficulty]);

  return <DifficultySelector {...level} title={title} noBorder={noBorder} />;
}

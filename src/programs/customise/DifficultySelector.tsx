import { GuideText, TrimesterFormattedText } from '@/constants/texts';
import { BUTTON_SIZE } from '@/design/buttons';
import { feUnitTypeFormat } from '@/helpers/units';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';
import { RoundEdgeSelectText } from './RoundEdgeSelectText';
import type { DifficultyState } from './useDifficultySelector';

type DifficultySelectorProps = Omit<DifficultyState, 'setSelectedDifficulty'> &
  ChoiceRowProps & {
    setSelectedDifficulty: (difficulty: string) => void;
    /** Of a program for pregnancy: she chooses one of them, and the difficulty is given. */
    trimesters?: readonly string[];
  };

export function DifficultySelector({
  difficulties,
  selectedDifficulty,
  setSelectedDifficulty,
  trimesters = [],
  title,
  ...row
}: DifficultySelectorProps) {
  const isGiven = trimesters.length > 0;
  const chip = (key: string, isSelected: boolean, onPress?: () => void) => (
    <RoundEdgeSelectText
      key={key}
      testID={key}
      text={trimesterNames.get(key) ?? feUnitTypeFormat(key)}
      size={BUTTON_SIZE.Small}
      isSelected={isSelected}
      onPress={onPress}
    />
  );
  const choice = (key: string) =>
    chip(key, key === selectedDifficulty, () => setSelectedDifficulty(key));

  return (
    <>
      {difficulties.length > 0 && (
        <ChoiceRow {...row} title={isGiven ? GuideText.FITNESS_LEVEL : title}>
          {isGiven ? difficulties.map((key) => chip(key, true)) : difficulties.map(choice)}
        </ChoiceRow>
      )}
      {isGiven && (
        <ChoiceRow {...row} title={title}>
          {trimesters.map(choice)}
        </ChoiceRow>
      )}
    </>
  );
}

const trimesterNames = new Map<string, string>(Object.entries(TrimesterFormattedText));

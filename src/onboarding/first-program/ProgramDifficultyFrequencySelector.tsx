import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { ButtonText, GuideText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { SPACING } from '@/design/theme';
import { DifficultySelector } from '@/programs/customise/DifficultySelector';
import { FrequencySelector } from '@/programs/customise/FrequencySelector';
import { isTrimesterAsDifficulty } from '@/programs/rules/phases';
import type { Offers } from '@/programs/types';
import { offeredKeys } from '../rules/firstProgram';
import { chosenFrequency, frequenciesOf } from '../rules/levelChoice';

type ProgramDifficultyFrequencySelectorProps = {
  difficultyMapping: Offers | null;
  /** Of a program for pregnancy: she chooses a trimester in place of a level. */
  trimesterMapping?: Offers | null;
  /** What she has told the survey. */
  selectedFitnessLevel?: string;
  isBusy?: boolean;
  onCloseClick: () => void;
  onContinueClick: (level: string, frequency: string) => void;
};

/** Asks how hard and how often a week she wants to train. */
export function ProgramDifficultyFrequencySelector({
  difficultyMapping,
  trimesterMapping,
  selectedFitnessLevel = '',
  isBusy,
  onCloseClick,
  onContinueClick,
}: ProgramDifficultyFrequencySelectorProps) {
  const levels = offeredKeys(difficultyMapping);
  const trimesters = offeredKeys(trimesterMapping);
  const hasTrimesters = trimesters.length > 0;
  const [level, setLevel] = useState<string | null>(() => {
    const [only = null] = levels.length === 1 ? levels : [];
    return levels.includes(selectedFitnessLevel) ? selectedFitnessLevel : only;
  });
  const [wished, setWished] = useState<string | null>(null);

  const isChosen = !!level && (!hasTrimesters || isTrimesterAsDifficulty(level));
  const options = frequenciesOf(
    hasTrimesters ? trimesterMapping : difficultyMapping,
    isChosen ? level : null,
  );
  const frequency = chosenFrequency(options, wished);
  const choose = (key: string) => {
    setLevel(key);
    // What she could not have with the new level is no wish any more.
    setWished(frequency);
  };

  return (
    <BottomPopupModal
      title={GuideText.CUSTOMISE_PROGRAM}
      onClosePressed={onCloseClick}
      noContentMargins
      showShadow
    >
      <DifficultySelector
        title={hasTrimesters ? GuideText.TRIMESTER : GuideText.FITNESS_LEVEL}
        difficulties={levels}
        trimesters={trimesters}
        selectedDifficulty={level}
        setSelectedDifficulty={choose}
        smallLabel
        style={styles.row}
      />
      <FrequencySelector
        title={GuideText.WORKOUT_DAYS_PER_WEEK}
        frequencies={options.frequencies}
        disableFrequencySelector={false}
        disabledFrequenciesForDifficulty={options.disabled}
        selectedFrequency={frequency && options.disabled.includes(frequency) ? null : frequency}
        setSelectedFrequency={setWished}
        smallLabel
        noBorder
        style={styles.row}
      />
      <Button
        testID="programSelectorContinueBtn"
        label={ButtonText.CONTINUE}
        type={BUTTON_TYPE.Secondary}
        size={BUTTON_SIZE.Large}
        disabled={!isChosen || !frequency || isBusy}
        onPress={() => level && frequency && onContinueClick(level, frequency)}
        style={styles.button}
      />
    </BottomPopupModal>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: SPACING.M },
  button: { marginHorizontal: SPACING.M, marginVertical: SPACING.Xxs },
});

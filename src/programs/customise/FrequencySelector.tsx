import { splitFirstLowLineToNum } from '@/helpers/workoutFrequency';
import { CharCircleSmall } from './CharCircleSmall';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';
import type { FrequencyState } from './useFrequencySelector';

type FrequencySelectorProps = FrequencyState & ChoiceRowProps;

export const FrequencySelector = ({
  frequencies,
  disableFrequencySelector,
  disabledFrequenciesForDifficulty,
  selectedFrequency,
  setSelectedFrequency,
  ...row
}: FrequencySelectorProps) =>
  frequencies.length > 0 && (
    <ChoiceRow {...row}>
      {frequencies.map((key) => (
        <CharCircleSmall
          key={key}
          testID={key}
          char={splitFirstLowLineToNum(key) ?? ''}
          isSelected={key === selectedFrequency}
          disabled={disableFrequencySelector || disabledFrequenciesForDifficulty.includes(key)}
          onPress={() => setSelectedFrequency(key)}
        />
      ))}
    </ChoiceRow>
  );

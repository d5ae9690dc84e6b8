import { useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useMinutesSecondsPicker } from '@/components/pickers/useMinutesSecondsPicker';
import { POPUP_THEME_ID } from '@/constants/texts';
import { BaseTextInput } from '@/design/BaseTextInput';
import { AppText } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { Format } from '@/helpers/durations';
import type { RoundsCardModel } from '../../rules/DeckModel';
import { isDigits } from '../../rules/typedNumbers';
import { usePlayer } from '../../usePlayer';
import { useTestIDs } from '../useCardPlace';
import { EditLink } from './EditLink';
import { ResultCard } from './ResultCard';
import { digits, ResultDisc } from './ResultDisc';

/** Up to an hour, and its seconds. */
const MINUTES = 61;

/** The end of a group: how many rounds of a circuit she has done, or how long all rounds took. */
export function RoundsCompletedCard({ card }: { card: RoundsCardModel }) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const field = useRef<TextInput>(null);
  const { onEditTime } = useMinutesSecondsPicker(
    MINUTES,
    card.seconds,
    (seconds) => player.enter({ seconds }),
    POPUP_THEME_ID.WorkoutGroupCompleteTimePicker,
  );
  const editRounds = () => {
    player.enter({ rounds: '' });
    field.current?.focus();
  };
  const isCircuit = card.asks === 'rounds';

  return (
    <ResultCard
      testID="roundsCompletedCard"
      name={card.name}
      summary={card.summary}
      canConfirm={card.canConfirm}
      canGoBack={false}
      confirmTestID="confirmRoundsBtn"
    >
      <ResultDisc>
        {isCircuit ? (
          <BaseTextInput
            ref={field}
            testID={nameFor('roundsCompletedInput')}
            aria-label={card.summary}
            placeholder="0"
            placeholderTextColor={GraysColour.OriginalGray}
            keyboardType="numeric"
            returnKeyType="done"
            maxLength={6}
            value={card.rounds}
            onChangeText={(text) => player.enter({ rounds: isDigits(text) ? text : '' })}
            style={styles.rounds}
          />
        ) : (
          <AppText text={Format.timeForDisplay(card.seconds)} style={digits} />
        )}
      </ResultDisc>
      <EditLink onPress={isCircuit ? editRounds : onEditTime} />
    </ResultCard>
  );
}

const styles = StyleSheet.create({
  rounds: {
    ...digits,
    padding: 0,
    width: '100%',
    height: '100%',
    borderRadius: 1000,
    outlineColor: PrimaryColour.ActiveBlue,
  },
});

import { StyleSheet, View } from 'react-native';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { H2 } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { Card } from '../rules/DeckModel';
import { usePlayer } from '../usePlayer';
import { CardFrame } from './CardFrame';

/** Holds the place of a card that is still to come, so that a workout runs to its end. */
export function PlainCard({ card }: { card: Card }) {
  const player = usePlayer();
  const goOn = () => {
    if (card.kind === 'finisherChoice') return player.chooseFinisher();
    if (card.kind === 'benchmarkReps') player.enter({ reps: '5', weight: '60' });
    if (card.kind === 'rounds') player.enter({ rounds: '2', seconds: 90 });
    player.confirm();
  };
  return (
    <CardFrame strip={<H2 text={card.kind} />}>
      <View style={styles.content}>
        <H2 text={card.kind} />
        <Button label={ButtonText.CONFIRM} size={BUTTON_SIZE.Large} onPress={goOn} hPadding />
        {card.kind === 'finisherChoice' && (
          <Button label={ButtonText.COMPLETE_WORKOUT} onPress={player.completeWorkout} hPadding />
        )}
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING.S },
});

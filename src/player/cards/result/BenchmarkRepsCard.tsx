import { StyleSheet, View } from 'react-native';
import { PlayerText } from '@/constants/texts';
import { BaseTextInput, type BaseTextInputProps } from '@/design/BaseTextInput';
import { AppText, FONT_SIZE, H3, WEIGHT } from '@/design/text';
import { FACE } from '@/design/text/typeScale';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { BenchmarkRepsCardModel } from '../../rules/DeckModel';
import { isBenchmarkWeight, isDigits } from '../../rules/typedNumbers';
import { usePlayer } from '../../usePlayer';
import { CARD_HEIGHT } from '../upNextGeometry';
import { useTestIDs } from '../useCardPlace';
import { RepMaxEstimate } from './RepMaxEstimate';
import { ResultCard } from './ResultCard';

/** Less on a small phone. */
const FIELD_HEIGHT = Math.min(80, CARD_HEIGHT / 7);

/** How often she has done it, and with which weight. One of the two may come from the plan. */
export function BenchmarkRepsCard({ card }: { card: BenchmarkRepsCardModel }) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const { repsAs, reps, weight, unit, estimate } = card;
  const isFixed = repsAs === 'fixed';

  return (
    <ResultCard
      testID="benchmarkRepsCard"
      name={card.name}
      canConfirm={card.canConfirm}
      confirmTestID="confirmBenchmarkRepsBtn"
    >
      {repsAs === 'heading' ? (
        <H3 text={PlayerText.reps(reps)} />
      ) : (
        <ResultField
          testID={nameFor('benchmarkRepsInput')}
          label={PlayerText.RECORD_REPS}
          value={reps}
          maxLength={6}
          editable={!isFixed}
          onChangeText={(text) => isDigits(text) && player.enter({ reps: text })}
        />
      )}
      <ResultField
        testID={nameFor('benchmarkWeightInput')}
        label={PlayerText.RECORD_WEIGHT}
        unit={unit}
        value={weight}
        // Three digits, and with a separator one behind it.
        maxLength={/[.,]/.test(weight) ? 5 : 4}
        onChangeText={(text) => isBenchmarkWeight(text) && player.enter({ weight: text })}
      />
      {estimate !== null && <RepMaxEstimate estimate={estimate} unit={unit} />}
    </ResultCard>
  );
}

type ResultFieldProps = BaseTextInputProps & { label: string; unit?: string };

const ResultField = ({ label, unit, ...field }: ResultFieldProps) => (
  <View style={[styles.field, field.editable === false && styles.fixed]}>
    <AppText text={label} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} />
    <View style={styles.box}>
      <BaseTextInput
        aria-label={label}
        placeholder="0"
        placeholderTextColor={GraysColour.OriginalGray}
        keyboardType="numeric"
        returnKeyType="done"
        {...field}
        style={styles.input}
      />
      {unit && <AppText text={unit} weight={WEIGHT.SemiBold} style={styles.unit} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  field: { alignItems: 'center', gap: SPACING.Xxxxs },
  fixed: { opacity: 0.5 },
  box: {
    width: 220,
    height: FIELD_HEIGHT,
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: PrimaryColour.IceBlue,
  },
  input: {
    height: '100%',
    padding: 0,
    borderRadius: 16,
    textAlign: 'center',
    color: PrimaryColour.Midnight,
    fontFamily: FACE.Bold,
    fontSize: FIELD_HEIGHT / 2,
    outlineColor: PrimaryColour.ActiveBlue,
  },
  unit: { position: 'absolute', right: SPACING.Xs, pointerEvents: 'none' },
});

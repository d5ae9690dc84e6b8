import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/components/older/inputs';
import { WeightTrackerText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { canEditRepsForWorkoutExercise } from '@/workout/rules/benchmarkCards';
import type { WeightTrackerCardModel } from '../../rules/DeckModel';
import { CardFields } from '../CardFields';
import { columns, hasReps, SetRow } from './SetRow';
import { useLoggedExercise } from './useLoggedExercise';

/** The sets of an exercise, to write down what she does, and a note. */
export function WeightTracker({ card }: { card: WeightTrackerCardModel }) {
  const log = useLoggedExercise(card);
  const [first] = log.sets;
  const result = first && hasReps(first) ? WeightTrackerText.REPS : WeightTrackerText.TIME;

  return (
    <CardFields style={styles.content}>
      <View style={columns.row}>
        <Heading text={WeightTrackerText.SET} style={columns.set} />
        <Heading text={WeightTrackerText.WEIGHT} style={columns.weight} />
        <View style={columns.unit} />
        <Heading text={result} style={columns.result} />
        <View style={columns.remove} />
      </View>
      {log.sets.map((set, index) => (
        <SetRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a set is its place.
          key={index}
          set={set}
          index={index}
          log={log}
          canEditReps={canEditRepsForWorkoutExercise(card.workoutExercise)}
        />
      ))}
      <Button
        testID="addSetBtn"
        label={WeightTrackerText.ADD_SETS}
        size={BUTTON_SIZE.Medium}
        onPress={log.addSet}
        hPadding
        style={styles.add}
      />
      <TextInput
        placeholder={WeightTrackerText.ADD_NOTES}
        aria-label={WeightTrackerText.ADD_NOTES}
        multiline
        useAutoGrowing
        textAlignVertical="top"
        value={log.note}
        onChangeText={log.setNote}
        style={styles.note}
      />
    </CardFields>
  );
}

const Heading = ({ text, style }: { text: string; style: object }) => (
  <AppText
    text={text}
    fontSize={FONT_SIZE.Xs}
    weight={WEIGHT.Bold}
    color={GraysColour.OriginalGray}
    style={style}
  />
);

const styles = StyleSheet.create({
  content: { gap: SPACING.Xxxs, padding: SPACING.Xs },
  add: { alignSelf: 'center', marginTop: SPACING.Xxxs },
  note: {
    minHeight: 64,
    marginTop: SPACING.Xxxs,
    paddingLeft: SPACING.Xxs,
    paddingRight: SPACING.Xxs,
    letterSpacing: 0,
    borderWidth: 0,
    borderBottomWidth: 0,
    borderRadius: 12,
    backgroundColor: GraysColour.BleakGray,
  },
});

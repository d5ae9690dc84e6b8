import { format } from 'date-fns/format';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PenIcon } from '@/components/icons';
import { WeightTrackerText } from '@/constants/texts';
import { MedalIcon } from '@/design/icons';
import { AppText, FONT_SIZE, H4, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import type { ExerciseHistoryEntry } from '../state/exerciseHistory';

const { ActiveBlue, Midnight, White } = PrimaryColour;

/** What she did of an exercise in one workout. Her personal best stands out. */
export const WeightTrackerListItemHistory = memo(function WeightTrackerListItemHistory({
  data: { workout, sessionId, sets, notes, personalBest },
}: {
  data: ExerciseHistoryEntry;
}) {
  const color = personalBest ? White : undefined;
  const pale = personalBest ? White : GraysColour.OriginalGray;
  return (
    <View style={styles.entry}>
      <View style={[styles.card, personalBest && styles.best]}>
        {workout && <H4 text={workout.name} color={color} />}
        <View style={styles.row}>
          <AppText text={dateOf(sessionId)} fontSize={FONT_SIZE.S} color={pale} />
          {personalBest && (
            <View style={styles.badge}>
              <MedalIcon />
              <AppText text={WeightTrackerText.PB} weight={WEIGHT.Bold} color={White} />
            </View>
          )}
        </View>
        <SetRow
          cells={[WeightTrackerText.SET, WeightTrackerText.WEIGHT, WeightTrackerText.REPS]}
          color={pale}
          isHeading
        />
        {sets?.map(({ weight, unit, reps }, index) => (
          <SetRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a set is its place.
            key={index}
            cells={[index + 1, `${weight ?? 0}${unit ?? ''}`, reps ?? 0]}
            color={color}
          />
        ))}
      </View>
      {typeof notes === 'string' && notes !== '' && (
        <View style={styles.note}>
          <PenIcon />
          <AppText text={notes} fontSize={FONT_SIZE.S} style={styles.noteText} />
        </View>
      )}
    </View>
  );
});

/** The moment at which the session began; a server may name it otherwise. */
function dateOf(sessionId = '') {
  const date = toDate(sessionId);
  return Number.isNaN(date.getTime()) ? '' : format(date, 'MM/dd/yyyy, H:mm');
}

type SetRowProps = {
  cells: [set: string | number, weight: string, reps: string | number];
  color?: string;
  isHeading?: boolean;
};

const SetRow = ({ cells, color, isHeading }: SetRowProps) => (
  <View style={styles.row}>
    {cells.map((text, column) => (
      <AppText
        // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place.
        key={column}
        text={text}
        fontSize={isHeading ? FONT_SIZE.Xs : FONT_SIZE.R}
        weight={isHeading ? WEIGHT.Bold : undefined}
        color={color}
        style={column === 1 ? styles.wide : styles.narrow}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  entry: { marginBottom: 10 },
  card: {
    gap: SPACING.Xxxxs,
    padding: SPACING.Xs,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: ActiveBlue,
    backgroundColor: White,
  },
  best: { borderColor: Midnight, backgroundColor: Midnight },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  badge: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
  narrow: { width: 56 },
  wide: { flex: 1 },
  note: {
    flexDirection: 'row',
    gap: SPACING.Xxxs,
    marginTop: SPACING.Xxxxs,
    padding: SPACING.Xxs,
    borderRadius: 12,
    backgroundColor: GraysColour.BleakGray,
  },
  noteText: { flex: 1 },
});

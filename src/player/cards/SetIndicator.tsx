import { StyleSheet, View } from 'react-native';
import { PlayerText } from '@/constants/texts';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { evenRowLength } from '@/helpers/lists';
import { CARD_WIDTH } from './upNextGeometry';

const CELL = 32;
const GAP = 6;
const STEP = CELL + GAP;
/** Beside the label. */
const ROOM = CARD_WIDTH - 2 * SPACING.Xxs - 44;

const MOST_IN_ROW = Math.floor((ROOM + GAP) / STEP);

type SetIndicatorProps = {
  count: number;
  /** The set in progress, from 0. */
  active: number;
};

/** The sets of an exercise in a row: those that are done, the one in progress, and those to come. */
export const SetIndicator = ({ count, active }: SetIndicatorProps) => (
  <View
    accessible
    role="img"
    aria-label={PlayerText.setOf(Math.min(active + 1, count), count)}
    style={styles.row}
  >
    <IndicatorLabel text={PlayerText.SET} />
    <View style={[styles.cells, { width: evenRowLength(count, MOST_IN_ROW) * STEP }]}>
      {Array.from({ length: count }, (_, set) => (
        <IndicatorCell
          // biome-ignore lint/suspicious/noArrayIndexKey: a set is its place.
          key={set}
          number={set + 1}
          isDone={set < active}
          isRinged={set <= active}
        />
      ))}
    </View>
  </View>
);

/** The round of a group. */
export const RoundIndicator = ({ round, testID }: { round: number; testID?: string }) => (
  <View style={styles.row} testID={testID}>
    <IndicatorLabel text={PlayerText.ROUND} />
    <IndicatorCell number={round + 1} isDone isRinged />
  </View>
);

const IndicatorLabel = ({ text }: { text: string }) => (
  <AppText
    text={text}
    fontSize={FONT_SIZE.M}
    weight={WEIGHT.SemiBold}
    letterSpacing={LETTER_SPACING.Low}
    color={GraysColour.OriginalGray}
  />
);

type CellProps = { number: number; isDone: boolean; isRinged: boolean };

const IndicatorCell = ({ number, isDone, isRinged }: CellProps) => (
  <View style={[styles.cell, isRinged && styles.ringed, isDone && styles.done]}>
    <AppText
      text={number}
      fontSize={FONT_SIZE.M}
      weight={WEIGHT.SemiBold}
      color={isDone ? PrimaryColour.White : GraysColour.OriginalGray}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: GAP },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginRight: -GAP },
  cell: {
    width: CELL,
    height: CELL,
    borderRadius: CELL / 2,
    borderWidth: 1.5,
    borderColor: GraysColour.GrayMedium,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ringed: { borderColor: SecondaryColour.Turquoise },
  done: { backgroundColor: SecondaryColour.Turquoise },
});

/*
 * Shows the dates of a week between two arrows. It keeps no week of its own: a press only calls
 * `onBack` or `onForward`, and the label changes when the caller passes another `week`. The arrows
 * hold nothing but icons, so their `aria-label` is what names them to a screen reader.
 */
import { StyleSheet, View } from 'react-native';
import { PlannerText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { getFormattedStartAndEndDate } from '@/helpers/weeks';
import type { PlannerWeek } from '../api/plannerWeek';

type DateSelectorProps = { week: PlannerWeek; onBack: () => void; onForward: () => void };

/** Names the week, between the ways to its neighbours. */
export const DateSelector = ({ week, onBack, onForward }: DateSelectorProps) => (
  <View style={styles.row}>
    <Touchable aria-label={PlannerText.PREVIOUS_WEEK} onPress={onBack} style={styles.arrow}>
      <SvgIcons type={ICON_TYPE.ArrowLeft} size={ICON_SIZE.S} />
    </Touchable>
    <AppText
      text={getFormattedStartAndEndDate({ date: week.weekStartDate }, { date: week.weekEndDate })}
      textAlign="center"
      color={GraysColour.OriginalGray}
      style={styles.label}
    />
    <Touchable aria-label={PlannerText.NEXT_WEEK} onPress={onForward} style={styles.arrow}>
      <SvgIcons type={ICON_TYPE.ArrowRight} size={ICON_SIZE.S} />
    </Touchable>
  </View>
);

/**
 * Both arrows have the same width and the label takes the rest, which keeps the dates in the
 * middle of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACING.Xxxs },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1 },
});

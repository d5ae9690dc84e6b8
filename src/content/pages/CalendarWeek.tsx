/*
 * Draws one week of a calendar page: title, subtitle, and a white card for each day with its date
 * and description. CalendarWeek walks through the days, CalendarWeekDay draws one, and dayName
 * turns its date into text. Nothing here keeps state.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { StyleSheet, View } from 'react-native';
import { Styles } from '@/design/styles';
import { AppText, BetterTimes, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import { present } from '@/helpers/lists';
import type { DayOfCalendar, WeekOfCalendar } from '../api/getCalendarScreen';

/**
 * The index serves for spacing alone: the first week, at 0, gets no margin above it, and later
 * ones do.
 */
type CalendarWeekProps = { weekItem: WeekOfCalendar; index: number; ink: string };

export const CalendarWeek = ({ weekItem, index, ink }: CalendarWeekProps) => (
  <View style={[styles.week, index > 0 && styles.next]}>
    <ZaravovadiText
      text={weekItem.title}
      accessibilityRole="header"
      fontSize={FONT_SIZE.H4}
      color={ink}
      textAlign="center"
    />
    <BetterTimes
      text={weekItem.subtitle}
      fontSize={FONT_SIZE.Mh1}
      color={PrimaryColour.FireOrange}
      textAlign="center"
      style={styles.subtitle}
    />
    {present(weekItem.days).map((day, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a date may stand there twice, or be missing
      <CalendarWeekDay key={place} weekDayItem={day} />
    ))}
  </View>
);

/** "Jun 3rd"; nothing for a date that nobody can read. */
function dayName(date: string | null) {
  const day = toDate(date ?? '');
  // The check has to come first, because format throws a RangeError on an invalid date and would
  // take the whole screen down. A readable 21 November becomes "Nov 21st".
  return isValid(day) ? format(day, 'MMM do') : '';
}

/**
 * A day without a readable date still gets its card, with the date column left blank and the
 * description in its usual place.
 */
export const CalendarWeekDay = ({
  weekDayItem: { date, description },
}: {
  weekDayItem: DayOfCalendar;
}) => (
  <View style={styles.day}>
    <AppText
      text={dayName(date)}
      weight={WEIGHT.SemiBold}
      color={PrimaryColour.ActiveBlue}
      style={styles.date}
    />
    <AppText text={description} style={Styles.flex} />
  </View>
);

/**
 * The fixed width of the date makes the descriptions start at the same line from card to card,
 * however long the date is.
 */
const styles = StyleSheet.create({
  week: { paddingHorizontal: 15 },
  next: { marginTop: SPACING.M },
  // Overlaps the title.
  subtitle: { marginTop: -14, marginBottom: SPACING.M },
  day: {
    ...Styles.shadowBlackDark,
    flexDirection: 'row',
    gap: SPACING.Xxs,
    marginBottom: SPACING.Xxxs,
    padding: SPACING.Xxs,
    borderRadius: 5,
    backgroundColor: PrimaryColour.White,
  },
  date: { width: 62 },
});

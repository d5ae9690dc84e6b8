/*
 * Shows the month calendar with day cells of its own. The chosen day is state of the page: a press
 * replaces it, and it returns through markedDates to the cell that draws it as selected.
 */
import { addDays } from 'date-fns/addDays';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthCalendar } from '@/components/pickers/MonthCalendar';
import { CalendarDayActive, Milestone } from '@/components/small/dayCells';
import { SPACING } from '@/design/theme';
import { dayText } from '@/helpers/dates';

/**
 * Derived from the calendar, so the cell follows its props; NonNullable takes away the undefined
 * of an optional prop.
 */
type DayProps = ComponentProps<NonNullable<ComponentProps<typeof MonthCalendar>['dayComponent']>>;

const Day = ({ date, state, marking }: DayProps) =>
  marking?.selected ? (
    <CalendarDayActive day={date?.day ?? ''} />
  ) : (
    <Milestone day={date?.day ?? ''} state={state === 'disabled' ? 'disabled' : ''} />
  );

export function Page() {
  // Two days ahead, so the selection doesn't cover today. The text must have the form of
  // dateString, as both become keys of markedDates.
  const [chosen, choose] = useState(dayText(addDays(Date.now(), 2)));
  return (
    <View style={styles.page}>
      <MonthCalendar
        dayComponent={Day}
        markedDates={{ [chosen]: { selected: true } }}
        onDayPress={({ dateString }) => choose(dateString)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: SPACING.Xxs } });

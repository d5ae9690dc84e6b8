import { format } from 'date-fns/format';
import { useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { ButtonText } from '@/constants/texts';
import { Button } from '@/design/buttons';
import { PrimaryColour, SPACING } from '@/design/theme';
import { range } from '@/helpers/lists';
import { Touchable } from '../Touchable';
import { Wheel } from '../Wheel';
import { type CalendarDay, reach, toCalendarDay, turnTo } from './calendarDay';
import { BoldNavyMText } from './texts';

type DatePickerProps = {
  /** The date it opens with. */
  date: Date;
  /** Later days are not offered. */
  latest?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

const yearsBack = 110;
const monthName = (month: number) => format(new Date(2000, month), 'MMMM');

/** A sheet with wheels for a day. It is open for as long as it is drawn. */
export function DatePicker({ date, latest, onConfirm, onCancel }: DatePickerProps) {
  const [today] = useState(() => new Date());
  const last = toCalendarDay(latest ?? today);
  const [picked, setPicked] = useState(() => turnTo(toCalendarDay(date), {}, last));
  const turn = (change: Partial<CalendarDay>) => setPicked((day) => turnTo(day, change, last));
  const { months, days } = reach(picked, last);
  const firstYear = Math.min(last.year - yearsBack, date.getFullYear());

  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <Pressable aria-hidden style={styles.backdrop} onPress={onCancel} />
      <View style={styles.sheet}>
        <View style={styles.wheels}>
          <Wheel
            label="Month"
            options={range(months).map(monthName)}
            selected={picked.month}
            onSelect={(month) => turn({ month })}
          />
          <Wheel
            label="Day"
            options={range(days).map((index) => String(index + 1))}
            selected={picked.day - 1}
            onSelect={(index) => turn({ day: index + 1 })}
          />
          <Wheel
            label="Year"
            options={range(last.year - firstYear + 1).map((index) => String(firstYear + index))}
            selected={picked.year - firstYear}
            onSelect={(index) => turn({ year: firstYear + index })}
          />
        </View>
        <View style={styles.actions}>
          <Touchable onPress={onCancel} style={styles.cancel}>
            <BoldNavyMText>{ButtonText.CANCEL}</BoldNavyMText>
          </Touchable>
          <Button
            label={ButtonText.CONFIRM}
            onPress={() => onConfirm(new Date(picked.year, picked.month, picked.day))}
          />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: `${PrimaryColour.Midnight}80` },
  sheet: {
    backgroundColor: PrimaryColour.White,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    marginTop: -24,
    padding: SPACING.S,
    paddingBottom: SPACING.L,
    gap: SPACING.S,
  },
  wheels: { flexDirection: 'row' },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cancel: { padding: SPACING.Xxs },
});

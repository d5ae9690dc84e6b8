import { format } from 'date-fns/format';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { ButtonText } from '@/constants/texts';
import { Button } from '@/design/buttons';
import { PrimaryColour, SPACING } from '@/design/theme';
import { range } from '@/helpers/lists';
import { useViewChange } from '@/platform/useViewChange';
import { Touchable } from '../Touchable';
import { Wheel } from '../Wheel';
import { BoldNavyMText } from './texts';

type DatePickerProps = {
  /** The day it opens with. */
  date: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

const yearsBack = 110;
const monthName = (month: number) => format(new Date(2000, month), 'MMMM');

/** A sheet with wheels for a day up to today. It is open for as long as it is drawn. */
export function DatePicker({ date, onConfirm, onCancel }: DatePickerProps) {
  useViewChange();
  const [today] = useState(() => new Date());
  const [year, setYear] = useState(Math.min(date.getFullYear(), today.getFullYear()));
  const [month, setMonth] = useState(date.getMonth());
  // As she has set it: from January 31 by way of February she comes to March 31.
  const [day, setDay] = useState(date.getDate());
  const days = getDaysInMonth(new Date(year, month));
  const picked = new Date(year, month, Math.min(day, days));
  const firstYear = Math.min(today.getFullYear() - yearsBack, year);

  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <Pressable aria-hidden tabIndex={-1} style={styles.backdrop} onPress={onCancel} />
      <View style={styles.sheet}>
        <View style={styles.wheels}>
          <Wheel
            label="Month"
            options={range(12).map(monthName)}
            selected={month}
            onSelect={setMonth}
          />
          <Wheel
            label="Day"
            options={range(days).map((index) => String(index + 1))}
            selected={picked.getDate() - 1}
            onSelect={(index) => setDay(index + 1)}
          />
          <Wheel
            label="Year"
            options={range(today.getFullYear() - firstYear + 1).map((index) =>
              String(firstYear + index),
            )}
            selected={year - firstYear}
            onSelect={(index) => setYear(firstYear + index)}
          />
        </View>
        <View style={styles.actions}>
          <Touchable onPress={onCancel} style={styles.cancel}>
            <BoldNavyMText>{ButtonText.CANCEL}</BoldNavyMText>
          </Touchable>
          <Button
            label={ButtonText.CONFIRM}
            disabled={picked > today}
            onPress={() => onConfirm(picked)}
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

/*
 * Shows a title above a row of days with an arrow at either end. It holds no state of its own: the
 * chosen day comes in as a date text, and presses on days and arrows go out through the callbacks,
 * so the owner decides which week and day are shown next.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { CalendarDay } from '@/components/small/dayCells';
import { MealPlanText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { FONT_SIZE, ZaravovadiText } from '@/design/text';
import { SPACING } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import type { WeekDayEntry } from '@/helpers/weeks';

type WeekPickerProps = {
  titleWeek: string;
  weekDays: readonly WeekDayEntry[];
  /**
   * Compared as text with the `date` of each entry, so it must be written the same way. If it lies
   * outside the week, no day is marked.
   */
  selectedDay: string;
  selectDay: (date: string) => void;
  handleLeftPress: () => void;
  handleRightPress: () => void;
};

/** The days of a week, between the ways to its neighbours. */
export const WeekPicker = ({
  titleWeek,
  weekDays,
  selectedDay,
  selectDay,
  handleLeftPress,
  handleRightPress,
}: WeekPickerProps) => (
  <View style={styles.picker}>
    <ZaravovadiText
      text={titleWeek}
      accessibilityRole="header"
      uppercase
      fontSize={FONT_SIZE.M}
      textAlign="center"
    />
    <View style={styles.row}>
      <Arrow
        icon={ICON_TYPE.ArrowLeft}
        name={MealPlanText.PREVIOUS_WEEK}
        onPress={handleLeftPress}
      />
      {weekDays.map(({ date, day }) => {
        const isActive = date === selectedDay;
        // The cell shows just the first character of `day`, so the label gives the date in full,
        // as "Wednesday 8 May". The chosen day is disabled and cannot be chosen again. The touch
        // area grows only up and down, to keep out of the neighbouring days.
        return (
          <Touchable
            key={date}
            aria-label={format(toDate(date), 'EEEE d MMMM')}
            aria-selected={isActive}
            hitSlop={{ top: 8, bottom: 8 }}
            disabled={isActive}
            onPress={() => selectDay(date)}
          >
            <CalendarDay day={day.charAt(0)} isActive={isActive} style={styles.day} />
          </Touchable>
        );
      })}
      <Arrow icon={ICON_TYPE.ArrowRight} name={MealPlanText.NEXT_WEEK} onPress={handleRightPress} />
    </View>
  </View>
);

type ArrowProps = { icon: ICON_TYPE; name: string; onPress: () => void };

/**
 * With the slop of 8 on each side the 32 by 36 button takes touches on 48 by 52.
 */
const Arrow = ({ icon, name, onPress }: ArrowProps) => (
  <Touchable aria-label={name} hitSlop={8} onPress={onPress} style={styles.arrow}>
    <SvgIcons type={icon} size={ICON_SIZE.S} />
  </Touchable>
);

const styles = StyleSheet.create({
  picker: { gap: SPACING.Xxs, paddingTop: SPACING.S, paddingHorizontal: SPACING.Xxxs },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  day: { marginHorizontal: 0 },
  arrow: { width: 32, height: 36, alignItems: 'center', justifyContent: 'center' },
});

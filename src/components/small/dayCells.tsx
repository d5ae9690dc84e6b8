import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { getColorForType } from '@/design/workoutTypeColours';

type DayProps = {
  day: number | string;
  /** "Mon", shown above the day with `showDay`. */
  name?: string;
  showDay?: boolean;
};

type MilestoneProps = DayProps & {
  state?: 'disabled' | 'today' | '';
  /** The type of workout whose colour the outline takes when `outlineColor` is empty. */
  colorTheme?: string | null;
  outlineColor?: string;
};

/** A day of a calendar. */
export const Milestone = ({
  state,
  colorTheme,
  outlineColor = PrimaryColour.ActiveBlue,
  ...day
}: MilestoneProps) => (
  <DayCell
    {...day}
    style={[
      state === 'disabled' && Styles.calendarDayDisabled,
      { borderWidth: 1, borderColor: outlineColor || getColorForType(colorTheme) },
    ]}
  />
);

/** The day of a calendar that is chosen. */
export const CalendarDayActive = ({ day, name, showDay }: DayProps & { colorTheme?: string }) => (
  <DayCell
    day={day}
    name={name}
    showDay={showDay}
    nameColor={PrimaryColour.ActiveBlue}
    dayColor={PrimaryColour.White}
    style={styles.active}
  />
);

type DayCellProps = DayProps & {
  nameColor?: string;
  dayColor?: string;
  style: StyleProp<ViewStyle>;
};

const DayCell = ({ day, name, showDay, nameColor, dayColor, style }: DayCellProps) => (
  <View>
    {showDay && (
      <View style={Styles.calendarBorder}>
        <AppText
          text={name}
          uppercase
          textAlign="center"
          fontSize={FONT_SIZE.Xs}
          weight={WEIGHT.SemiBold}
          color={nameColor}
        />
      </View>
    )}
    <View style={[Styles.calendarDay, style]}>
      <AppText text={day} color={dayColor} />
    </View>
  </View>
);

const styles = StyleSheet.create({ active: { backgroundColor: PrimaryColour.ActiveBlue } });

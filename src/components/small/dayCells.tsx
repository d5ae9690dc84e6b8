import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { getColorForType } from '@/design/workoutTypeColours';

type DayProps = {
  day: number | string;
  /** "Mon", shown above the day with `showDay`. */
  name?: string;
  showDay?: boolean;
};

type MilestoneProps = DayProps & {
  state?: 'disabled' | 'today' | '';
  /** The type of workout whose colour fills the day when `outlineColor` is empty. */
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
      outlineColor
        ? { borderWidth: 1, borderColor: outlineColor }
        : { backgroundColor: getColorForType(colorTheme) },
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

type CalendarDayProps = DayProps & {
  isActive?: boolean;
  isDisabled?: boolean;
  color?: string;
  /** Of an active day. */
  activeColor?: string;
  backgroundColor?: string;
  outlineColor?: string;
  fontSize?: FONT_SIZE;
  style?: StyleProp<ViewStyle>;
};

/** A day of the meal plan. */
export const CalendarDay = ({
  day,
  name,
  showDay,
  isActive,
  isDisabled,
  color = PrimaryColour.Midnight,
  activeColor = PrimaryColour.White,
  backgroundColor = GraysColour.BleakGray,
  outlineColor,
  fontSize = FONT_SIZE.S,
  style,
}: CalendarDayProps) => (
  <DayCell
    day={day}
    name={name}
    showDay={showDay && !!name}
    nameColor={color}
    nameSize={fontSize}
    nameStyle={{ borderColor: outlineColor }}
    dayColor={isActive ? activeColor : color}
    daySize={fontSize}
    dayWeight={WEIGHT.SemiBold}
    style={[
      { backgroundColor, borderColor: outlineColor },
      style,
      isActive && Styles.calendarActiveDay,
      isDisabled && [Styles.calendarDisabledDay, styles.faded],
    ]}
  />
);

type DayCellProps = DayProps & {
  nameColor?: string;
  nameSize?: FONT_SIZE;
  nameStyle?: StyleProp<ViewStyle>;
  dayColor?: string;
  daySize?: FONT_SIZE;
  dayWeight?: WEIGHT;
  style: StyleProp<ViewStyle>;
};

const DayCell = ({
  day,
  name,
  showDay,
  nameColor,
  nameSize = FONT_SIZE.Xs,
  nameStyle,
  dayColor,
  daySize,
  dayWeight,
  style,
}: DayCellProps) => (
  <View>
    {showDay && (
      <View style={[Styles.calendarBorder, nameStyle]}>
        <AppText
          text={name}
          uppercase
          textAlign="center"
          fontSize={nameSize}
          weight={WEIGHT.SemiBold}
          color={nameColor}
        />
      </View>
    )}
    <View style={[Styles.calendarDay, style]}>
      <AppText text={day} color={dayColor} fontSize={daySize} weight={dayWeight} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  active: { backgroundColor: PrimaryColour.ActiveBlue },
  faded: { opacity: 0.3 },
});

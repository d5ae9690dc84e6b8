import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { WeekDays } from '@/constants/enums';
import { PrimaryColour } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import { getDayNameFromNum, getUserWeekDays } from '@/helpers/weeks';
import { DOT, WeeklyPlannerDayMarker } from './WeeklyPlannerDayMarker';

type WeeklyPlannerMilestoneProps = {
  userWeekStartDay: number | undefined;
  /** Missing until the week is there: its dots are grey. */
  isWorkoutOnDay: Partial<Record<WeekDays, true>> | undefined;
  /** As 2025-03-01. */
  today: string;
  style?: StyleProp<ViewStyle>;
};

/** The days of her week along a line. */
export const WeeklyPlannerMilestone = ({
  userWeekStartDay,
  isWorkoutOnDay,
  today,
  style,
}: WeeklyPlannerMilestoneProps) => (
  <View style={style}>
    {userWeekStartDay !== undefined && <View style={styles.axis} />}
    <View style={styles.days}>
      {getUserWeekDays(userWeekStartDay).map((name) => (
        <WeeklyPlannerDayMarker
          key={name}
          title={name}
          coming={!isWorkoutOnDay}
          workout={isWorkoutOnDay?.[name]}
          today={name === getDayNameFromNum(toDate(today).getDay())}
          fillTheme={PrimaryColour.Midnight}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  axis: {
    position: 'absolute',
    top: DOT.top + DOT.size / 2 - 1,
    left: 10,
    right: 10,
    height: 2,
    backgroundColor: PrimaryColour.Midnight,
  },
  days: { flexDirection: 'row', justifyContent: 'space-between' },
});

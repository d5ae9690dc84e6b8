import { StyleSheet, View } from 'react-native';
import { DashboardText } from '@/constants/texts';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { plannerWeekOf } from '@/planner/api/plannerWeek';
import { MissingWeek } from '@/planner/MissingWeek';
import { useToday } from '@/planner/useToday';
import { useIsWeekMissing, useWeekEntries } from '@/planner/useWeekEntries';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppSelector } from '@/store/hooks';
import { orderPlannerWorkoutsCompletedFirst } from '@/workout/rules/planner';
import { ComingCard } from '../PictureCard';
import { programFirst } from './programFirst';
import { RestDayCard } from './RestDayCard';
import { TodaysWorkout } from './TodaysWorkout';

/** What stands for today, also what she has taken out of the planner. */
export function TodaysWorkouts({ navigation }: { navigation: Navigation }) {
  const { week_start_day } = useProfileData();
  const today = useToday();
  const week = plannerWeekOf(today, week_start_day);
  const planned = useWeekEntries(week);
  const isMissing = useIsWeekMissing(week);
  // Far from this week the planner lets go of it, but not of today.
  const known = useAppSelector(({ weeklyPlanner }) => weeklyPlanner.workoutsForToday);
  const entries = (planned ?? known ?? []).filter(({ date }) => date === today);

  return (
    <View style={styles.section}>
      <H3 text={DashboardText.TODAYS_WORKOUTS} />
      {entries.length === 0 &&
        (isMissing ? <MissingWeek week={week} /> : planned ? <RestDayCard /> : <ComingCard />)}
      {programFirst(orderPlannerWorkoutsCompletedFirst(entries)).map((entry) => (
        <TodaysWorkout key={entry.id} navigation={navigation} plannerWorkout={entry} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.Xxs, marginHorizontal: SPACING.S },
});

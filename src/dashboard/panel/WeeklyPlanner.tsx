import { StyleSheet } from 'react-native';
import { NavigationScreens } from '@/constants/routes';
import { Touchable } from '@/design/Touchable';
import { SPACING } from '@/design/theme';
import { plannerWeekOf } from '@/planner/api/plannerWeek';
import { useToday } from '@/planner/useToday';
import { useWeekEntries } from '@/planner/useWeekEntries';
import { useWeekLoad } from '@/planner/useWeekLoad';
import { useUserGuide } from '@/programs/state/useUserGuide';
import { useUserGuideChallenge } from '@/programs/state/useUserGuideChallenge';
import { Analytics } from '@/services/analytics/Analytics';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { booleanDayMapFromItemDate, filterPlannerWorkoutsToOrder } from '@/workout/rules/planner';
import { WeeklyPlannerCard } from './WeeklyPlannerCard';

/** Her week at a glance. It leads to the planner. */
export function WeeklyPlanner({ navigation }: { navigation: Navigation }) {
  const { week_start_day } = useProfileData();
  const today = useToday();
  const week = plannerWeekOf(today, week_start_day);
  const entries = useWeekEntries(week);

  const program = useUserGuide();
  const challenge = useUserGuideChallenge();
  useWeekLoad(week, [today, program?.id, program?.guide.id, challenge?.id].join(' '));

  const open = () => {
    Analytics.track('Open Weekly Planner');
    navigation.navigate(NavigationScreens.PLANNER);
  };
  return (
    <Touchable testID="weekOverviewPanel" activeOpacity={0.8} onPress={open} style={styles.panel}>
      <WeeklyPlannerCard
        userWeekStartDay={week_start_day === null ? 0 : week_start_day}
        guideWorkouts={entries && filterPlannerWorkoutsToOrder(entries)}
        isWorkoutOnDay={entries && booleanDayMapFromItemDate(entries)}
        today={today}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ panel: { marginHorizontal: SPACING.S } });

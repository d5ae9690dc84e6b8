import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOnDidFocus } from '@/components/small/useOnDidFocus';
import { NavigationScreens } from '@/constants/routes';
import { Touchable } from '@/design/Touchable';
import { SPACING } from '@/design/theme';
import { useUserGuide } from '@/programs/state/useUserGuide';
import { useUserGuideChallenge } from '@/programs/state/useUserGuideChallenge';
import { Analytics } from '@/services/analytics/Analytics';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { booleanDayMapFromItemDate, filterPlannerWorkoutsToOrder } from '@/workout/rules/planner';
import { loadPlannerWeek } from '../api/loadPlannerWeek';
import { plannerWeekOf } from '../api/plannerWeek';
import { useToday } from '../useToday';
import { useWeekEntries } from '../useWeekEntries';
import { WeeklyPlannerCard } from './WeeklyPlannerCard';

/** Her week at a glance. It leads to the planner. */
export function WeeklyPlanner({ navigation }: { navigation: Navigation }) {
  const dispatch = useAppDispatch();
  const { week_start_day } = useProfileData();
  const today = useToday(navigation);
  const { weekStartDate, weekEndDate } = plannerWeekOf(today, week_start_day);
  const entries = useWeekEntries({ weekStartDate, weekEndDate }) ?? [];

  const userGuide = useUserGuide();
  const challenge = useUserGuideChallenge();
  const [visits, setVisits] = useState(0);
  useOnDidFocus(navigation, 'dark-content', () => setVisits(visits + 1));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may have changed what is planned.
  useEffect(() => {
    if (visits > 0) dispatch(loadPlannerWeek({ weekStartDate, weekEndDate }));
  }, [
    dispatch,
    visits,
    today,
    weekStartDate,
    weekEndDate,
    userGuide?.id,
    userGuide?.guide.id,
    challenge,
  ]);

  const open = () => {
    Analytics.track('Open Weekly Planner');
    navigation.navigate(NavigationScreens.PLANNER);
  };
  return (
    <Touchable testID="weekOverviewPanel" activeOpacity={0.8} onPress={open} style={styles.panel}>
      <WeeklyPlannerCard
        userWeekStartDay={week_start_day}
        guideWorkouts={filterPlannerWorkoutsToOrder(entries)}
        isWorkoutOnDay={booleanDayMapFromItemDate(entries)}
        today={today}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ panel: { marginHorizontal: SPACING.S } });

import { addDays } from 'date-fns/addDays';
import { useEffect } from 'react';
import { useIsSeen } from '@/components/hooks/useIsSeen';
import { DashboardText } from '@/constants/texts';
import { toDate } from '@/helpers/dates';
import { getWeeklyPlanner } from '@/planner/api/loadPlannerWeek';
import { plannerWeekOf } from '@/planner/api/plannerWeek';
import { useToday } from '@/planner/useToday';
import { useIsWeekMissing, useWeekEntries } from '@/planner/useWeekEntries';
import { useProfileData } from '@/services/profile/useProfileData';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUpcomingWorkoutTagLine } from './getUpcomingWorkoutTagLine';

/** When her next workout is. With none left in this week it stands in the next one, which is loaded then. */
export function useUpcoming() {
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const { week_start_day } = useProfileData();
  const next = plannerWeekOf(addDays(toDate(useToday()), 7), week_start_day);
  const { weekStartDate, weekEndDate } = next;
  const entries = useWeekEntries(next);
  const isMissing = useIsWeekMissing(next);
  const isLoading = useAppSelector(({ weeklyPlanner }) => weeklyPlanner.isLoading);
  const upcoming = useAppSelector(({ weeklyPlanner }) =>
    getUpcomingWorkoutTagLine(weeklyPlanner, Date.now()),
  );

  const isUnclear = upcoming === DashboardText.NO_UPCOMING_WORKOUTS && !entries && !isMissing;
  const canLoad = isUnclear && isSeen && !isLoading;
  useEffect(() => {
    if (canLoad) dispatch(getWeeklyPlanner(weekStartDate, weekEndDate));
  }, [dispatch, canLoad, weekStartDate, weekEndDate]);

  return isUnclear ? undefined : upcoming;
}

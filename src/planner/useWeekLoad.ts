import { useEffect } from 'react';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useIsSeen } from '@/components/hooks/useIsSeen';
import { useProfileData } from '@/services/profile/useProfileData';
import { useAppDispatch } from '@/store/hooks';
import { loadPlannerWeek } from './api/loadPlannerWeek';
import type { PlannerWeek } from './api/plannerWeek';
import { useWeekEntries } from './useWeekEntries';

/**
 * Loads a week of her planner whenever she comes to the screen, and when the connection, the week or `reason` changes
 * meanwhile. A covered screen is silent: the planner keeps only weeks near the last one.
 */
export function useWeekLoad(week: PlannerWeek, reason = '') {
  const { weekStartDate, weekEndDate } = week;
  const dispatch = useAppDispatch();
  const { id: member } = useProfileData();
  const isSeen = useIsSeen();
  const isOnline = useIsOnline();
  const isKnown = useWeekEntries(week) !== undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new reason loads it again, and so does a connection.
  useEffect(() => {
    // Without a connection only a week that is missing is worth a try, which then says so.
    const isWorthIt = isOnline || !isKnown;
    if (isSeen && member && isWorthIt) dispatch(loadPlannerWeek({ weekStartDate, weekEndDate }));
  }, [dispatch, member, isSeen, isOnline, weekStartDate, weekEndDate, reason]);
}

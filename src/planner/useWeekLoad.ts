import { useEffect } from 'react';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useIsSeen } from '@/components/hooks/useIsSeen';
import { useProfileData } from '@/services/profile/useProfileData';
import { useAppDispatch } from '@/store/hooks';
import { loadPlannerWeek } from './api/loadPlannerWeek';
import type { PlannerWeek } from './api/plannerWeek';

/**
 * Loads a week of her planner whenever she comes to the screen, and when the connection, the week or `reason` changes
 * meanwhile. A covered screen is silent: the planner keeps only weeks near the last one.
 */
export function useWeekLoad({ weekStartDate, weekEndDate }: PlannerWeek, reason = '') {
  const dispatch = useAppDispatch();
  const { id: member } = useProfileData();
  const isSeen = useIsSeen();
  const isOnline = useIsOnline();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new reason loads it again, and so does a connection.
  useEffect(() => {
    if (isSeen && member) dispatch(loadPlannerWeek({ weekStartDate, weekEndDate }));
  }, [dispatch, member, isSeen, isOnline, weekStartDate, weekEndDate, reason]);
}

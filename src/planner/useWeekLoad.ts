import { useEffect, useState } from 'react';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { loadPlannerWeek } from './api/loadPlannerWeek';
import type { PlannerWeek } from './api/plannerWeek';

/**
 * Loads a week of her planner each time the screen is shown, and when the week or `reason` changes meanwhile. A covered
 * screen is silent: the planner keeps only weeks near the last one.
 */
export function useWeekLoad(
  navigation: Navigation,
  { weekStartDate, weekEndDate }: PlannerWeek,
  reason = '',
) {
  const dispatch = useAppDispatch();
  const { id: member } = useProfileData();
  const [visits, setVisits] = useState(0);
  useOnDidFocus(navigation, 'dark-content', () => setVisits(visits + 1));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new reason loads it again.
  useEffect(() => {
    if (visits === 0 || !member || !navigation.isFocused()) return;
    dispatch(loadPlannerWeek({ weekStartDate, weekEndDate }));
  }, [dispatch, navigation, member, visits, weekStartDate, weekEndDate, reason]);
}

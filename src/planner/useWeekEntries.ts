import { useAppSelector } from '@/store/hooks';
import type { PlannerWeek } from './api/plannerWeek';
import { weekIndex } from './state/weeklyPlanner';

/** What is planned in a week, hidden workouts included; undefined until it is loaded. */
export const useWeekEntries = ({ weekStartDate, weekEndDate }: PlannerWeek) =>
  useAppSelector(({ weeklyPlanner }) => weeklyPlanner.weeks[weekIndex(weekStartDate, weekEndDate)]);

/** Whether there is nothing to show of a week, since it could not be loaded. */
export const useIsWeekMissing = ({ weekStartDate, weekEndDate }: PlannerWeek) => {
  const index = weekIndex(weekStartDate, weekEndDate);
  return useAppSelector(
    ({ weeklyPlanner }) => !weeklyPlanner.weeks[index] && weeklyPlanner.failedWeek === index,
  );
};

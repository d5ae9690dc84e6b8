import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/store/hooks';
import { isOnItsDay } from '@/workout/rules/planner';
import type { PlannerWeek } from '../api/plannerWeek';
import { weekIndex } from '../state/weeklyPlanner';

/** What is planned on a day of a week. It stays the same list while nothing changes. */
export const useDayEntries = ({ weekStartDate, weekEndDate }: PlannerWeek, day: string) =>
  useAppSelector(
    ({ weeklyPlanner }) =>
      (weeklyPlanner.weeks[weekIndex(weekStartDate, weekEndDate)] ?? []).filter(
        (entry) => entry.date === day && isOnItsDay(entry),
      ),
    shallowEqual,
  );

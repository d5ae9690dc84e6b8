import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/store/hooks';
import type { PlannerWeek } from '../api/plannerWeek';
import { weekIndex } from '../state/weeklyPlanner';

/** What is planned on a day of a week, hidden workouts included. It stays the same list while nothing changes. */
export const useDayEntries = ({ weekStartDate, weekEndDate }: PlannerWeek, day: string) =>
  useAppSelector(
    ({ weeklyPlanner }) =>
      (weeklyPlanner.weeks[weekIndex(weekStartDate, weekEndDate)] ?? []).filter(
        ({ date }) => date === day,
      ),
    shallowEqual,
  );

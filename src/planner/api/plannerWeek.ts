import type { Moment } from '@/helpers/dates';
import { getCurrentWeekDays, type StartDay } from '@/helpers/weeks';
import type { PlannerEntry } from '../state/weeklyPlanner';

/** The first and the last day of a week of her planner, as 2025-03-01. */
export type PlannerWeek = Omit<PlannerEntry, 'id'>;

/** The week that holds a day, or today. It begins on the weekday of her profile. */
export function plannerWeekOf(day: Moment | null | undefined, startDay: StartDay): PlannerWeek {
  const days = getCurrentWeekDays(day, startDay);
  return { weekStartDate: days[0]?.date ?? '', weekEndDate: days[6]?.date ?? '' };
}

import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { DashboardText } from '@/constants/texts';
import { dayText, toDate } from '@/helpers/dates';
import type { WeeklyPlanner } from '@/planner/state/weeklyPlanner';

const { NEXT_WORKOUT, NEXT_WORKOUT_TOMORROW, NO_UPCOMING_WORKOUTS } = DashboardText;

/** When her next workout is, as far as her planner is loaded. */
export function getUpcomingWorkoutTagLine(
  planner: Pick<WeeklyPlanner, 'weeks'> | undefined,
  now: number,
) {
  if (!planner) return '';
  const days = Object.values(planner.weeks)
    .flat()
    .flatMap(({ date, hide_workout }) => (date && !hide_workout ? [date] : []));
  if (days.includes(dayText(addDays(now, 1)))) return NEXT_WORKOUT_TOMORROW;

  // A day counts as coming until its first moment in Greenwich.
  const [next] = days.filter((day) => Date.parse(day) > now).sort();
  return next ? `${NEXT_WORKOUT} ${format(toDate(next), 'EEEE')}` : NO_UPCOMING_WORKOUTS;
}

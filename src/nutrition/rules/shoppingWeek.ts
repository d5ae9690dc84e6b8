import { addDays } from 'date-fns/addDays';
import { type Moment, toDate } from '@/helpers/dates';

/**
 * Monday and Sunday of the week that she shops for. On a Sunday that is already the coming week. The server reads their
 * dates in UTC, so both are moments that have the same date there as here.
 */
export function shoppingWeek(moment: Moment) {
  const date = toDate(moment);
  const monday = addDays(date, 1 - date.getDay());
  return { startDate: midday(monday), endDate: midday(addDays(monday, 6)) };
}

/** Half-way between noon here and noon in UTC. */
function midday(day: Date) {
  const noon = new Date(day);
  noon.setHours(12, 0, 0, 0);
  noon.setMinutes(-noon.getTimezoneOffset() / 2);
  return noon;
}

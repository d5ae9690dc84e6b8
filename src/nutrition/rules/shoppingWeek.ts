import { addDays } from 'date-fns/addDays';
import { type Moment, toDate } from '@/helpers/dates';

/**
 * Monday and Sunday of the week that she shops for, at the time of day of the given moment. On a Sunday that is already
 * the coming week.
 */
export function shoppingWeek(moment: Moment) {
  const date = toDate(moment);
  const startDate = addDays(date, 1 - date.getDay());
  return { startDate, endDate: addDays(startDate, 6) };
}

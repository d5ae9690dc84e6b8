import { addDays } from 'date-fns/addDays';
import { differenceInMilliseconds } from 'date-fns/differenceInMilliseconds';
import { formatISO } from 'date-fns/formatISO';
import { parseISO } from 'date-fns/parseISO';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfISOWeek } from 'date-fns/startOfISOWeek';

/** A date, milliseconds, or an ISO text. A text without a time is the start of a local day. */
export type Moment = Date | number | string;

export const toDate = (moment: Moment) =>
  typeof moment === 'string' ? parseISO(moment) : new Date(moment);

/** The local day as YYYY-MM-DD. */
export const dayText = (moment: Moment) => formatISO(toDate(moment), { representation: 'date' });

/** Monday and Sunday of a date's week. */
export function startAndEndOfWeek(date: Moment) {
  const monday = startOfISOWeek(toDate(date));
  return { weekStart: dayText(monday), weekEnd: dayText(addDays(monday, 6)) };
}

/** Whether a date lies between two days, both included. */
export function isInWeek(date: Moment | null | undefined, weekStart: Moment, weekEnd: Moment) {
  if (!date) return false;
  const day = startOfDay(toDate(date));
  return day >= startOfDay(toDate(weekStart)) && day <= startOfDay(toDate(weekEnd));
}

/** The time between two moments in units of so many seconds, rounded up. */
export function getTimeDiff(a?: Moment | null, b?: Moment | null, unitInSeconds = 60) {
  if (a == null || b == null) return 0;
  const milliseconds = Math.abs(differenceInMilliseconds(toDate(a), toDate(b)));
  return Math.ceil(milliseconds / 1000 / (unitInSeconds || 60));
}

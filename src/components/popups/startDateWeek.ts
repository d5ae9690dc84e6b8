import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfDay } from 'date-fns/startOfDay';
import { type Moment, toDate } from '@/helpers/dates';
import { range } from '@/helpers/lists';

type Opening = { start: Date; initDate?: Moment; isDateSelector?: boolean; now: number };

/** The first day shown when the sheet opens: it ends on the marked day, or the week that was shown last stays. */
export function firstDayShown({ start, initDate, isDateSelector, now }: Opening) {
  if (isDateSelector) return addDays(toDate(initDate ?? now), -6);
  // The app may have been open since another day, on which nothing can start any more.
  return start < startOfDay(now) ? new Date(now) : start;
}

type Week = {
  /** The first of its seven days. */
  start: Date;
  /** The day that is marked, and the last that `noFutureWeek` leaves. */
  initDate?: Moment;
  noFutureWeek?: boolean;
  now: number;
};

/** What the sheet for a start date shows of a week. */
export function startDateWeek({ start, initDate, noFutureWeek, now }: Week) {
  const label = (date: Date) => format(date, 'do MMMM');
  return {
    days: range(7).map((place) => addDays(start, place)),
    label: `${label(start)} - ${label(addDays(start, 6))}`,
    canGoBack: !isSameDay(start, now),
    canGoForward: !noFutureWeek || addDays(start, 7) < toDate(initDate ?? now),
  };
}

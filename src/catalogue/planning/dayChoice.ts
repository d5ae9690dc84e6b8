import { addDays } from 'date-fns/addDays';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { dayText, toDate } from '@/helpers/dates';
import { range } from '@/helpers/lists';

// Days are texts as 2025-03-01, months as 2025-03.

export const monthOf = (day: string) => day.slice(0, 7);

/** The days of a month that can still be planned; none for one that has passed. */
export function daysAhead(month: string, today: string) {
  if (month < monthOf(today)) return null;
  const first = month === monthOf(today) ? today : `${month}-01`;
  return { first, last: dayText(endOfMonth(toDate(first))) };
}

function daysOf(month: string) {
  const start = toDate(`${month}-01`);
  return eachDayOfInterval({ start, end: endOfMonth(start) }).map(dayText);
}

type DayMark = { selected?: true; locked?: true; disableTouchEvent?: true };
const LOCKED = { locked: true, disableTouchEvent: true } as const;

/**
 * The marked days of the calendar. What is planned already stays. Until that is known of the month that it shows, none of
 * its days can be chosen.
 */
export const marksOf = (
  chosen: readonly string[],
  planned: Record<string, readonly string[]>,
  shown?: string,
): Record<string, DayMark> =>
  Object.fromEntries([
    ...(shown && !planned[shown] ? daysOf(shown) : []).map((day) => [day, LOCKED]),
    ...chosen.map((day) => [day, { selected: true }]),
    ...Object.values(planned)
      .flat()
      .map((day) => [day, { selected: true, ...LOCKED }]),
  ]);

/** What is chosen after a press: for a challenge the pressed day with those that follow, else each day by itself. */
export function pressDay(chosen: readonly string[], day: string, challengeDays?: number) {
  if (challengeDays)
    return range(challengeDays).map((later) => dayText(addDays(toDate(day), later)));
  return chosen.includes(day) ? chosen.filter((other) => other !== day) : [...chosen, day];
}

import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { getISODay } from 'date-fns/getISODay';
import { WeekDays } from '@/constants/enums';
import { dayText, type Moment, startAndEndOfWeek, toDate } from './dates';
import { range } from './lists';

// A member's weeks begin on the day that her profile names: 1 to 6 are Monday to Saturday, and
// Sunday is 0 or 7, depending on who wrote it. Without a day they begin on Monday, but null counts as 0.

/** A day of a displayed week; `date` as 2025-03-01. */
export type WeekDayEntry = { id: number; date: string; day: string };

export type StartDay = number | null | undefined;

const DAYS = Object.values(WeekDays);

/** Sunday is 0. */
export const getDayNameFromNum = (day: number): WeekDays => DAYS[day] ?? WeekDays.MON;

export function getDayNumFromName(name: string) {
  const day = DAYS.indexOf(name as WeekDays);
  return day < 0 ? 1 : day;
}

/** The first day of the week that holds a date, or today. */
export function getWeekStartDate(date: Moment | null | undefined, startDay: StartDay) {
  const day = toDate(date ?? Date.now());
  const start = startDay === undefined || Number.isNaN(Number(startDay)) ? 1 : Number(startDay);
  return dayText(addDays(day, -((getISODay(day) - start + 7) % 7)));
}

/** Seven days from a date on. */
export const getWeekDays = (startDate: Moment): WeekDayEntry[] =>
  range(7).map((id) => {
    const date = addDays(toDate(startDate), id);
    return { id, date: dayText(date), day: getDayNameFromNum(date.getDay()) };
  });

/** The days of the week that holds a date, or today. */
export const getCurrentWeekDays = (date?: Moment | null, startDay?: StartDay) =>
  getWeekDays(getWeekStartDate(date, startDay));

/** The names of a week's days. */
export const getUserWeekDays = (startDay: unknown) =>
  typeof startDay === 'number' ? range(7).map((id) => getDayNameFromNum((startDay + id) % 7)) : [];

/** "28th - 3rd August"; without days that of the current week from Monday on. */
export function getFormattedStartAndEndDate(
  first?: Pick<WeekDayEntry, 'date'> | null,
  last?: Pick<WeekDayEntry, 'date'> | null,
) {
  const { weekStart, weekEnd } = startAndEndOfWeek(Date.now());
  const [start, end] = first && last ? [first.date, last.date] : [weekStart, weekEnd];
  return `${format(toDate(start), 'do')} - ${format(toDate(end), 'do MMMM')}`;
}

/** Whether a date lies before the member's next week begins. */
export const isUserWorkoutDateWithinNextWeek = (
  date: Moment | null | undefined,
  startDay: StartDay,
) => !!date && toDate(date) < addDays(toDate(getWeekStartDate(Date.now(), startDay)), 7);

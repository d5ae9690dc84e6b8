/** `month` counts from 0, as in `Date`. */
export type CalendarDay = { year: number; month: number; day: number };

export const toCalendarDay = (date: Date): CalendarDay => ({
  year: date.getFullYear(),
  month: date.getMonth(),
  day: date.getDate(),
});

/** The months of the year and the days of the month that can be picked, up to the latest day. */
export function reach({ year, month }: CalendarDay, latest: CalendarDay) {
  const isLastYear = year >= latest.year;
  const months = isLastYear ? latest.month + 1 : 12;
  const isLastMonth = isLastYear && month >= latest.month;
  const days = isLastMonth ? latest.day : new Date(year, month + 1, 0).getDate();
  return { months, days };
}

/** The same day in another month or year, or the nearest that can be picked: 31 January turns to 28 February. */
export function turnTo(day: CalendarDay, change: Partial<CalendarDay>, latest: CalendarDay) {
  const turned = { ...day, ...change };
  turned.month = Math.min(turned.month, reach(turned, latest).months - 1);
  turned.day = Math.min(turned.day, reach(turned, latest).days);
  return turned;
}

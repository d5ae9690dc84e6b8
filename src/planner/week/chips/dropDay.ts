/** A day of the planner, and where its row begins in the window. */
export type DayRow = { date: string; top: number };

/** The day on which a workout is dropped. Below the last row it is still the last day. */
export const dropDay = (rows: readonly DayRow[], y: number) =>
  rows.findLast(({ top }) => y > top)?.date;

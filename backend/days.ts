/*
 * Does sums with calendar days kept as texts, going through Date only inside each function.
 */
import { timeNow } from './clock';

/** Days are texts as 2025-03-01, in the time zone of this machine. */
export function day(moment: Date | number = timeNow()) {
  const date = new Date(moment);
  const two = (part: number) => String(part).padStart(2, '0');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

export function addDays(from: string, count: number) {
  const [year = 0, month = 1, date = 1] = from.split('-').map(Number);
  // Date carries overflow on: 2025-02-27 plus 3 is 30 February, so 2025-03-02. Noon keeps a clock
  // change from shifting the day.
  return day(new Date(year, month - 1, date + count, 12));
}

export const daysBetween = (from: string, until: string) =>
  Math.round((Date.parse(until) - Date.parse(from)) / 86_400_000);

export const laterOf = (one: string, other: string) => (one.localeCompare(other) > 0 ? one : other);

/** 0 is Monday. */
export const weekday = (of: string) => (new Date(`${of}T12:00`).getDay() + 6) % 7;

/**
 * 2025-03-01 is a Saturday, weekday 5, which gives 2025-02-24.
 */
export const mondayOf = (of: string) => addDays(of, -weekday(of));

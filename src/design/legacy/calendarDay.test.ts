/*
 * Checks `turnTo` against a fixed today, so the results don't depend on when the tests run.
 */
import { turnTo } from './calendarDay';

const today = { year: 2026, month: 4, day: 12 };

// In the "past today" row both limits apply: month 10 drops to 4, then day 30 to 12.
test.each([
  ['to a shorter month', { year: 2001, month: 0, day: 31 }, { month: 1 }, [2001, 1, 28]],
  ['to a leap year', { year: 2001, month: 1, day: 28 }, { year: 2004 }, [2004, 1, 28]],
  ['from a leap day', { year: 2004, month: 1, day: 29 }, { year: 2005 }, [2005, 1, 28]],
  ['past today', { year: 2025, month: 10, day: 30 }, { year: 2026 }, [2026, 4, 12]],
  ['to an earlier month of this year', { ...today, day: 12 }, { month: 1, day: 28 }, [2026, 1, 28]],
])('turning a date %s', (_where, from, change, [year, month, day]) => {
  expect(turnTo(from, change, today)).toEqual({ year, month, day });
});

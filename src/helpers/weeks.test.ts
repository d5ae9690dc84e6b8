/*
 * Pins the arithmetic of weeks that begin on a chosen day: finding the first day, listing and
 * naming the seven days, and labelling the range. Dates are written out, and the test that depends
 * on today sets the clock itself.
 */
import {
  getCurrentWeekDays,
  getDayNameFromNum,
  getDayNumFromName,
  getFormattedStartAndEndDate,
  getUserWeekDays,
  getWeekStartDate,
  isUserWorkoutDateWithinNextWeek,
} from './weeks';

// The fourth of March is a Monday.
const [wednesday, sunday] = ['2024-03-06', '2024-03-10'];

// The start is found by stepping back (ISO day - start day + 7) % 7 days. From Wednesday (3) to a
// Saturday start (6) that is 4 days, to 2 March; 0 and 7 both give 3 days, to Sunday 3 March.
test.each([
  ['Monday', wednesday, 1, '2024-03-04'],
  ['Saturday', wednesday, 6, '2024-03-02'],
  ['Sunday, as 0', wednesday, 0, '2024-03-03'],
  ['Sunday, as 7', wednesday, 7, '2024-03-03'],
  ['that very day', wednesday, 3, wednesday],
  ['Sunday, on a Sunday', sunday, 7, sunday],
  ['Monday, on a Sunday', sunday, 1, '2024-03-04'],
])('a week that begins on %s', (_day, date, startDay, start) => {
  expect(getWeekStartDate(date, startDay)).toBe(start);
  // One minute before midnight, local time, must still belong to the same day.
  expect(getWeekStartDate(new Date(`${date}T23:59`), startDay)).toBe(start);
});

test('the days of a week, from Monday without a choice', () => {
  const days = getCurrentWeekDays(sunday);
  expect(days).toHaveLength(7);
  expect(days[0]).toEqual({ id: 0, date: '2024-03-04', day: 'Mon' });
  expect(days[6]).toEqual({ id: 6, date: sunday, day: 'Sun' });
  // The clocks are set forward on the 31st in Europe.
  expect(getCurrentWeekDays('2024-04-01', 0).map(({ date }) => date.slice(-2))).toEqual([
    '31',
    '01',
    '02',
    '03',
    '04',
    '05',
    '06',
  ]);
});

test('names of days', () => {
  const fromWednesday = ['Wed', 'Thu', 'Fri', 'Sat', 'Sun', 'Mon', 'Tue'];
  expect(getUserWeekDays(3)).toEqual(fromWednesday);
  expect(getUserWeekDays(7)).toEqual(getUserWeekDays(0));
  // A start day given as text yields no names at all.
  expect(getUserWeekDays('3')).toEqual([]);
  expect(fromWednesday.map(getDayNumFromName)).toEqual([3, 4, 5, 6, 0, 1, 2]);
  // Numbers and names outside the list fall back to Monday.
  expect([getDayNameFromNum(7), getDayNumFromName('Someday')]).toEqual(['Mon', 1]);
});

// The month is taken from the last day alone, even when the week spans two.
test.each([
  ['2024-03-01', '2024-03-07', '1st - 7th March'],
  ['2024-03-11', '2024-03-17', '11th - 17th March'],
  ['2024-07-28', '2024-08-03', '28th - 3rd August'],
])('the label of the week from %s', (first, last, label) => {
  expect(getFormattedStartAndEndDate({ date: first }, { date: last })).toBe(label);
});

test('what lies before her next week', () => {
  // With weeks from Saturday, the current one began on 2 March and the next begins on the 9th, so
  // the 8th is within and the 9th is not.
  jest.useFakeTimers({ now: new Date(`${wednesday}T20:00`) });
  const before = (date?: string) => isUserWorkoutDateWithinNextWeek(date, 6);
  expect([before('2024-03-08'), before('2024-03-09'), before()]).toEqual([true, false, false]);
  expect(getFormattedStartAndEndDate()).toBe('4th - 10th March');
  jest.useRealTimers();
});

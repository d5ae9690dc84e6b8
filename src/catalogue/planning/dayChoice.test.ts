/*
 * Checks how pressed days, planned days and the month on display combine into marks, and which of
 * them remain to be saved. The dates cross the ends of months on purpose, and today is passed in
 * where it matters, so the results don't depend on the clock.
 */
import { processMarkedDatesForWorkout } from '@/workout/rules/planner';
import { daysAhead, marksOf, pressDay } from './dayChoice';

test('what she chooses is planned, as far as it is not planned yet', () => {
  const chosen = ['2024-04-23', '2024-03-21', '2024-03-20'].reduce<string[]>(
    (days, day) => pressDay(days, day),
    ['2024-03-30'],
  );
  // The second press on 2024-03-30 removes it again. Of the three days left, 2024-03-20 is planned
  // too, and the planned mark replaces the chosen one.
  const marks = marksOf(pressDay(chosen, '2024-03-30'), {
    '2024-03': ['2024-03-20'],
    '2024-04': [],
  });
  expect(marks['2024-03-20']).toMatchObject({ selected: true, disableTouchEvent: true });
  expect(processMarkedDatesForWorkout(marks, 7)).toEqual([
    { date: '2024-04-23', workout: 7 },
    { date: '2024-03-21', workout: 7 },
  ]);
});

test('no day is chosen twice because nobody knows yet, or because it did not come, what is planned', () => {
  const marks = marksOf(['2024-03-20'], { '2024-03': [] }, '2024-04');
  // April isn't known, so its 30 days are locked, and the chosen day in March makes 31.
  expect(Object.keys(marks)).toHaveLength(31);
  expect(marks['2024-04-30']).toEqual({ locked: true, disableTouchEvent: true });
  expect(processMarkedDatesForWorkout(marks, 7)).toEqual([{ date: '2024-03-20', workout: 7 }]);
});

test('the days of a challenge follow the pressed one, in place of those before', () => {
  expect(pressDay(['2024-04-10'], '2024-04-28', 5)).toEqual([
    '2024-04-28',
    '2024-04-29',
    '2024-04-30',
    '2024-05-01',
    '2024-05-02',
  ]);
});

test.each([
  ['2024-01', null],
  ['2024-02', { first: '2024-02-20', last: '2024-02-29' }],
  ['2024-12', { first: '2024-12-01', last: '2024-12-31' }],
])('what is ahead of %s', (month, days) => {
  // January has passed, February starts at today and ends on the 29th in a leap year, and December
  // is whole.
  expect(daysAhead(month, '2024-02-20')).toEqual(days);
});

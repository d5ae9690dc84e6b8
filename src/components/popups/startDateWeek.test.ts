import { subDays } from 'date-fns/subDays';
import { firstDayShown, startDateWeek } from './startDateWeek';

const now = new Date(2024, 2, 6, 15).getTime();

test('a start lies ahead: the first week begins today, and from the next one a way leads back', () => {
  const today = startDateWeek({ start: new Date(now), now });
  expect(today).toMatchObject({
    label: '6th March - 12th March',
    canGoBack: false,
    canGoForward: true,
  });
  expect(today.days[6]).toEqual(new Date(2024, 2, 12, 15));
  expect(startDateWeek({ start: new Date(2024, 2, 13, 15), now }).canGoBack).toBe(true);
});

test('a workout was done on its day or before: the first week ends there', () => {
  const past = { initDate: '2024-03-01', noFutureWeek: true, now };
  const last = startDateWeek({ ...past, start: new Date(2024, 1, 24) });
  expect(last).toMatchObject({
    label: '24th February - 1st March',
    canGoBack: true,
    canGoForward: false,
  });
  const before = startDateWeek({ ...past, start: subDays(new Date(2024, 1, 24), 7) });
  expect(before.canGoForward).toBe(true);
});

test.each([
  ['a start: the week shown last', { start: new Date(2024, 2, 20, 9) }, new Date(2024, 2, 20, 9)],
  ['a start after a night: today', { start: new Date(2024, 2, 5, 9) }, new Date(now)],
  [
    'a past day: the week that ends on it',
    { start: new Date(now), isDateSelector: true, initDate: '2024-03-01' },
    new Date(2024, 1, 24),
  ],
])('opened for %s', (_what, opening, first) => {
  expect(firstDayShown({ ...opening, now })).toEqual(first);
});

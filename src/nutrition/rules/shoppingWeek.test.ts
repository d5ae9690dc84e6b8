import { shoppingWeek } from './shoppingWeek';

test.each([
  ['a Wednesday', '2024-05-08T17:30', '2024-05-06T17:30', '2024-05-12T17:30'],
  ['a Monday', '2024-05-06', '2024-05-06', '2024-05-12'],
  ['a Sunday, when she shops for the coming week', '2024-05-12', '2024-05-13', '2024-05-19'],
])('the week of %s', (_day, moment, monday, sunday) => {
  const local = (text: string) => new Date(text.includes('T') ? text : `${text}T00:00`);
  expect(shoppingWeek(moment)).toEqual({ startDate: local(monday), endDate: local(sunday) });
});

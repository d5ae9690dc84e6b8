/*
 * Runs the same dates in zones far behind and far ahead of UTC, where a local date and its UTC
 * date easily differ.
 */
import { dayText } from '@/helpers/dates';
import { travelTo } from '@/workout/sync/stories/clock';
import { shoppingWeek } from './shoppingWeek';

describe.each(['UTC', 'Pacific/Auckland', 'Pacific/Kiritimati', 'America/Los_Angeles'])(
  'in %s',
  (zone) => {
    beforeAll(() => travelTo(zone));
    afterAll(() => travelTo('UTC'));

    test.each([
      ['a Wednesday', '2024-05-08T23:30', '2024-05-06', '2024-05-12'],
      ['a Monday', '2024-05-06', '2024-05-06', '2024-05-12'],
      ['a Sunday, when she shops for the coming week', '2024-05-12', '2024-05-13', '2024-05-19'],
      ['a week in which the clocks change', '2024-03-08', '2024-03-04', '2024-03-10'],
    ])('the server and she read the same week of %s', (_day, moment, monday, sunday) => {
      const { startDate, endDate } = shoppingWeek(moment);
      expect([startDate, endDate].map(dayText)).toEqual([monday, sunday]);
      // toISOString gives the UTC date. In Kiritimati, 14 hours ahead, noon is moved by 7 hours to
      // 19:00, which is 05:00 UTC on the same day.
      const sent = [startDate, endDate].map((day) => day.toISOString().slice(0, 10));
      expect(sent).toEqual([monday, sunday]);
    });
  },
);

/*
 * Checks the shape of both kinds of id, and that the time part of the longer one follows its date.
 */
import { getUlid, guid } from './ids';

test('a short id, with and without a suffix', () => {
  expect(guid()).toMatch(/^[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}$/);
  expect(guid('row')).toMatch(/^([0-9a-f]{4}-){3}row$/);
});

test('ids sort by their second', () => {
  const timeOf = (date: string) => getUlid(date).slice(0, 10);
  expect(getUlid('2024-03-04T10:00:00Z')).toMatch(/^[0-9A-HJKMNP-TV-Z]{26}$/);
  // Both moments lie in the same second, so the first ten characters match.
  expect(timeOf('2024-03-04T10:00:00.900Z')).toBe(timeOf('2024-03-04T10:00:00.100Z'));
  expect(timeOf('2024-03-04T10:00:01Z') > timeOf('2024-03-04T10:00:00Z')).toBe(true);
  // 32 seconds are written 10 in base 32, padded to ten places.
  expect(getUlid(new Date(32_000))).toMatch(/^0000000010/);
  expect(() => getUlid('someday')).toThrow(RangeError);
});

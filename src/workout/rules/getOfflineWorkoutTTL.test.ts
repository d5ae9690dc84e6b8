/*
 * A numeric text gives the hours; a missing value, a word or no content at all gives 72.
 */
import { getOfflineWorkoutTTL } from './getOfflineWorkoutTTL';

test.each([
  ['24', 24],
  [undefined, 72],
  ['soon', 72],
])('a saved workout lasts as the content says: %s', (value, hours) => {
  const name = 'workout.offline.time.to.live.in.hours';
  expect(getOfflineWorkoutTTL({ hours: [{ name, value }] })).toEqual({ hours });
  expect(getOfflineWorkoutTTL(undefined)).toEqual({ hours: 72 });
});

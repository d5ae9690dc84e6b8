import { ONE_MINUTE, ONE_SECOND } from '@/constants/time';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import { resumedStart } from './resumedStart';

const start = '2025-03-01T10:00:00.000Z';
const savedTimestamp = '2025-03-01T10:20:00.000Z';
const snapshot = { startDate: start, savedTimestamp } as WorkoutInProgressSnapshot;
const later = (from: string, ms: number) => Date.parse(from) + ms;

test.each([
  ['a short break keeps the start', snapshot, later(savedTimestamp, 9 * ONE_MINUTE), start],
  [
    'a longer one moves it to now',
    snapshot,
    later(savedTimestamp, 9 * ONE_MINUTE + ONE_SECOND),
    '2025-03-01T10:29:01.000Z',
  ],
  [
    'one that was never saved counts from its start',
    { ...snapshot, savedTimestamp: '' },
    later(start, ONE_MINUTE),
    start,
  ],
])('%s', (_what, given, now, startDate) => {
  expect(resumedStart(given, now).startDate).toBe(startDate);
});

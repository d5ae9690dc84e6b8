import { getTimeDiff } from '@/helpers/dates';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';

/** In minutes. After a longer one the time of the workout is counted anew. */
const LONGEST_BREAK = 9;

/** The workout as it goes on after a break. */
export function resumedStart(
  snapshot: WorkoutInProgressSnapshot,
  now: number,
): WorkoutInProgressSnapshot {
  const savedAt = snapshot.savedTimestamp || snapshot.startDate;
  return getTimeDiff(now, savedAt) > LONGEST_BREAK
    ? { ...snapshot, startDate: new Date(now).toISOString() }
    : snapshot;
}

import { toDate } from '@/helpers/dates';
import type { CompetitionWorkoutEntry } from '../types';

/**
 * Tells the rows, in the order of their release, which of them are still locked, and which earlier benchmark a
 * benchmark is compared with. A group opens with its first released workout, the first group at once.
 */
export function getLockStateForWorkouts(
  workouts: CompetitionWorkoutEntry[] = [],
  releaseHour?: string | null,
  useUserLocalTime?: boolean | null,
  now = Date.now(),
) {
  const openGroups = new Set<string | undefined>();
  let lastDoneBenchmark: number | undefined;

  for (const [place, row] of workouts.entries()) {
    if (row.is_benchmark) {
      row.compareBenchmarkForWorkout = lastDoneBenchmark;
      if (row.completed) lastDoneBenchmark = row.id;
    }

    const group = row.competition_challenge_workout_group?.name;
    const release = toDate(`${row.competition_challenge_release_date}T${releaseHour}`).getTime();
    // Without a readable time it is released.
    const isLocked = useUserLocalTime ? now < release : row.locked === true;
    row.locked = place > 0 && isLocked && !openGroups.has(group);
    if (!row.locked) openGroups.add(group);
  }
  return { workouts };
}

import { keyValueStore } from '@/platform/keyValueStore';
import type { ApiResult } from '@/services/api/ApiClient';
import { isRefusal } from '@/services/api/isRefusal';
import type { SavedWorkoutSession } from '@/store/offlineData/savedSessions';
import { fetchUserWorkouts } from '../api/plannedWorkouts';
import { completeWorkoutNotInUserPlanner } from '../api/unplannedWorkout';
import type { Turn } from './inTurn';

/** By completion: the workout's planner entries before it was sent. */
type Attempts = Record<string, number[]>;
const KEY = 'completionAttempts';

/** The same for each try, and whatever her clock says: an entry that only then comes into sight would look like a new one. */
const ANY_DAY = ['2000-01-01', '2100-01-01'] as const;

/** Settled ones stay for a while: the store saves later than this, and may not have got round to it. */
const REMEMBERED = 50;

/**
 * Reports a workout that no planner entry stands for. The server adds a completed entry each time, so what was there
 * before is written down first: when the answer is lost, a new entry shows that the report has arrived.
 */
export async function completeUnplannedOnce(
  { checkMember }: Turn,
  { id, completionId = '', workoutExercises }: SavedWorkoutSession,
): Promise<ApiResult<object | null>> {
  checkMember();
  const [error, response] = await fetchUserWorkouts(...ANY_DAY, id);
  const before = (await readAttempts())[completionId];
  if (response) {
    const entries = response.data;
    const hasArrived = entries.some((entry) => entry.completed && !before?.includes(entry.id));
    if (before && hasArrived) return [null, { ...response, data: null }];
    await noteAttempt(
      completionId,
      entries.map((entry) => entry.id),
    );
  } else if (before || !isRefusal(error)) {
    // An earlier report may have arrived. As long as her planner does not tell, the workout waits.
    return [new Error('Her planner is not known', { cause: error }), null];
  }

  checkMember();
  const result = await completeWorkoutNotInUserPlanner(id, { exercises: workoutExercises });
  // A later entry is not its own.
  if (response && isRefusal(result[0])) await noteAttempt(completionId);
  return result;
}

/** Writes down the entries that were there before a report; without any, that it never arrived. */
async function noteAttempt(completionId: string, entries?: number[]) {
  const { [completionId]: _, ...others } = await readAttempts();
  const attempts = Object.entries(others).slice(-REMEMBERED);
  if (entries) attempts.push([completionId, entries]);
  await keyValueStore.setItem(KEY, JSON.stringify(Object.fromEntries(attempts)));
}

async function readAttempts(): Promise<Attempts> {
  try {
    return JSON.parse((await keyValueStore.getItem(KEY)) ?? '{}') ?? {};
  } catch {
    return {};
  }
}

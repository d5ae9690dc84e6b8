import { keyValueStore } from '@/platform/keyValueStore';
import type { ApiResult } from '@/services/api/ApiClient';
import type { SavedWorkoutSession } from '@/store/offlineData/savedSessions';
import { fetchUserWorkouts } from '../api/plannedWorkouts';
import { completeWorkoutNotInUserPlanner } from '../api/unplannedWorkout';
import type { Turn } from './inTurn';

/** By completion: the workout's planner entries before it was sent. */
type Attempts = Record<string, number[]>;
const KEY = 'completionAttempts';

/** Settled ones stay for a while: the store saves later than this, and may not have got round to it. */
const REMEMBERED = 50;

/**
 * Reports a workout that no planner entry stands for. The server adds a completed entry each time, so what was there
 * before is written down first: when the answer is lost, a new entry shows that the report has arrived.
 */
export async function completeUnplannedOnce(
  { checkMember }: Turn,
  { id, completionId = '', workoutExercises }: SavedWorkoutSession,
): Promise<ApiResult> {
  checkMember();
  const entries = await fetchUserWorkouts('', '', id);
  const [, response] = entries;
  if (!response) return entries;

  const attempts: Attempts = JSON.parse((await keyValueStore.getItem(KEY)) ?? '{}');
  const before = attempts[completionId];
  const now = response.data ?? [];
  if (before && now.some((entry) => entry.completed && !before.includes(entry.id))) return entries;

  const earlier = Object.entries(attempts).filter(([one]) => one !== completionId);
  const attempt = [completionId, now.map((entry) => entry.id)];
  await keyValueStore.setItem(
    KEY,
    JSON.stringify(Object.fromEntries([...earlier.slice(-REMEMBERED), attempt])),
  );
  checkMember();
  return completeWorkoutNotInUserPlanner(id, { exercises: workoutExercises });
}

import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { quitWeightTrackerSession } from './weightTracker';

type Id = number | string;

/** Reports a workout that no planner entry stands for, and closes the session. */
export async function completeWorkoutNotInUserPlanner(
  id: Id,
  done: { exercises?: number[]; time_spent?: number; mood?: number; feedback?: string },
) {
  const result = await api.fetch<object | null>(path`/workouts/${id}/complete_workout/`, {
    method: 'post',
    payload: done,
  });
  await quitWeightTrackerSession();
  return result;
}

/** Lets such a workout be done again. Fails when the request does. */
export async function restartWorkoutSession(id: Id) {
  const [error, response] = await api.fetch(path`/workouts/${id}/restart_workout/`, {
    method: 'post',
  });
  if (!response) throw error;
  return response;
}

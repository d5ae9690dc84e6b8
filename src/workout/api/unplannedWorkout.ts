import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';

type Id = number | string;

/** Reports a workout that no planner entry stands for. Its caller closes the session. */
export const completeWorkoutNotInUserPlanner = (
  id: Id,
  done: { exercises?: number[]; time_spent?: number; mood?: number; feedback?: string },
) =>
  api.fetch<object | null>(path`/workouts/${id}/complete_workout/`, {
    method: 'post',
    payload: done,
  });

/** Lets such a workout be done again. Fails when the request does. */
export async function restartWorkoutSession(id: Id) {
  const [error, response] = await api.fetch(path`/workouts/${id}/restart_workout/`, {
    method: 'post',
  });
  if (!response) throw error;
  return response;
}

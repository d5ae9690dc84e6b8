import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { isPage } from './isPage';

type Id = number | string;

/** Reports a workout that no planner entry stands for. Its caller closes the session. */
export async function completeWorkoutNotInUserPlanner(
  id: Id,
  done: { exercises?: number[]; time_spent?: number; mood?: number; feedback?: string },
): Promise<ApiResult<object | null>> {
  const result = await api.fetch<object | null>(path`/workouts/${id}/complete_workout/`, {
    method: 'post',
    payload: done,
  });
  const [, response] = result;
  return response && isPage(response) ? [new Error('A page came as the answer'), null] : result;
}

/** Lets such a workout be done again. Fails when the request does. */
export async function restartWorkoutSession(id: Id) {
  const [error, response] = await api.fetch(path`/workouts/${id}/restart_workout/`, {
    method: 'post',
  });
  if (!response) throw error;
  return response;
}

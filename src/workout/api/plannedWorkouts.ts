import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import type { AppDispatch } from '@/store/store';
import { storeUserWorkouts, userWorkoutRestarted } from '../state/userWorkouts';
import type { UserWorkout } from '../types';

/** Of a planner entry without its workout there is nothing to show. */
export const withWorkout = (entry: UserWorkout) => (entry.workout ? entry : null);

/** Days are texts as 2025-03-01. */
export const fetchUserWorkouts = (startDate = '', endDate = '', workoutId: number | string = '') =>
  fetchList<UserWorkout>(
    path`/users/workouts/?start_date=${startDate}&end_date=${endDate}&workout_id=${workoutId}`,
    { check: withWorkout },
  );

/** The planned workouts of some days, or those of one workout. */
export const getUserWorkouts =
  (...wished: Parameters<typeof fetchUserWorkouts>) =>
  async (dispatch: AppDispatch) => {
    const result = await fetchUserWorkouts(...wished);
    const [, response] = result;
    if (response) dispatch(storeUserWorkouts(response.data));
    return result;
  };

/** Marks a completed workout as not done. */
export const restartUserWorkout = (id: number) => async (dispatch: AppDispatch) => {
  const result = await api.fetch(path`/users/workouts/${id}/`, {
    method: 'patch',
    payload: { completed_at: null, completed: false },
  });
  const [, response] = result;
  if (response) dispatch(userWorkoutRestarted(id));
  return result;
};

export type Addition = { date: string; workout: number };

/** Which of them her planner lacks. A former try may have reached the server, and only its answer was lost. */
async function findMissing(additions: Addition[]): Promise<ApiResult<Addition[]>> {
  const days = additions.map(({ date }) => date).sort();
  const [failure, response] = await fetchUserWorkouts(days[0], days.at(-1));
  if (failure) return [failure, null];
  const missing = additions.filter(
    ({ date, workout }) =>
      !response.data.some((entry) => entry.date === date && entry.workout.id === workout),
  );
  return [null, { ...response, data: missing }];
}

/** Puts workouts into the planner, each of them once. */
export async function updateUserWorkoutsPlan(additions: Addition[]): Promise<ApiResult> {
  const search = await findMissing(additions);
  const missing = search[1]?.data;
  return missing?.length
    ? api.fetch('/users/workouts/', { method: 'post', payload: missing })
    : search;
}

/** Puts the days of a challenge into the planner, one after the other. Where they are known, they go there once. */
export async function assignMultiDayChallenge(
  startDate: string,
  workoutId: number,
  days: Addition[] = [],
): Promise<ApiResult> {
  const search = days.length > 0 && (await findMissing(days));
  return search && !search[1]?.data.length
    ? search
    : api.fetch('/users/multiday-workouts/', {
        method: 'post',
        payload: { start_date: startDate, workout_id: workoutId },
      });
}

import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { insist } from '@/services/api/insist';
import { isRefusal } from '@/services/api/isRefusal';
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
  const result = await insist(() =>
    api.fetch(path`/users/workouts/${id}/`, {
      method: 'patch',
      payload: { completed_at: null, completed: false },
    }),
  );
  const [, response] = result;
  if (response) dispatch(userWorkoutRestarted(id));
  return result;
};

export type Addition = { date: string; workout: number };

/** Which of them her planner lacks. */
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

/**
 * Sends what puts workouts into her planner, so that each is there once: the answer may be lost, now or at a former
 * try.
 */
async function planOnce(
  additions: Addition[],
  send: (missing: Addition[]) => Promise<ApiResult>,
): Promise<ApiResult> {
  const before = await findMissing(additions);
  const missing = before[1]?.data;
  if (!missing?.length) return before;
  const result = await send(missing);
  const [error] = result;
  if (!error || isRefusal(error)) return result;
  const after = await findMissing(additions);
  return after[1]?.data.length === 0 ? after : result;
}

/** Puts workouts into the planner. */
export const updateUserWorkoutsPlan = (additions: Addition[]) =>
  planOnce(additions, (payload) => api.fetch('/users/workouts/', { method: 'post', payload }));

/** Puts the days of a challenge into the planner, one after the other. `days` are its workouts, if they are known. */
export function assignMultiDayChallenge(
  startDate: string,
  workoutId: number,
  days: Addition[] = [],
) {
  const send = () =>
    api.fetch('/users/multiday-workouts/', {
      method: 'post',
      payload: { start_date: startDate, workout_id: workoutId },
    });
  return days.length ? planOnce(days, send) : send();
}

import { api } from '@/services/api/clients';
import { createOnce } from '@/services/api/createOnce';
import { fetchList } from '@/services/api/fetchList';
import { insist } from '@/services/api/insist';
import { path } from '@/services/api/path';
import type { AppDispatch } from '@/store/store';
import { storeUserWorkouts, userWorkoutRestarted } from '../state/userWorkouts';
import type { UserWorkout } from '../types';

/** Of a planner entry without its workout there is nothing to show. */
export const withWorkout = (entry: UserWorkout) => (entry.workout ? entry : null);

/** All that is planned for some days. They are texts as 2025-03-01. */
export const fetchPlannedDays = (startDate: string, endDate: string) =>
  fetchList<UserWorkout>(path`/users/workouts/?start_date=${startDate}&end_date=${endDate}`, {
    check: withWorkout,
  });

/** The same for one workout. */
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

/** Undefined unless her planner holds them all, still to be done. */
async function findPlanned(additions: Addition[]) {
  const days = additions.map(({ date }) => date).sort();
  const [first, last] = [days[0], days.at(-1)];
  if (!first || !last) return undefined;
  const result = await fetchPlannedDays(first, last);
  const [, response] = result;
  const ahead = response?.data.filter(({ completed, hide_workout }) => !completed && !hide_workout);
  const isThere = ({ date, workout }: Addition) =>
    ahead?.some((entry) => entry.date === date && entry.workout.id === workout);
  return !response || additions.every(isThere) ? result : undefined;
}

/** Puts workouts into the planner. */
export const updateUserWorkoutsPlan = (additions: Addition[]) =>
  createOnce<unknown>(
    `plan ${JSON.stringify(additions)}`,
    () => api.fetch('/users/workouts/', { method: 'post', payload: additions }),
    () => findPlanned(additions),
  );

/** Puts the days of a challenge into the planner, one after the other. `days` are its workouts, as far as they are known. */
export const assignMultiDayChallenge = (
  startDate: string,
  workoutId: number,
  days: Addition[] = [],
) =>
  createOnce<unknown>(
    `plan ${workoutId} from ${startDate}`,
    () =>
      api.fetch('/users/multiday-workouts/', {
        method: 'post',
        payload: { start_date: startDate, workout_id: workoutId },
      }),
    () => findPlanned(days),
  );

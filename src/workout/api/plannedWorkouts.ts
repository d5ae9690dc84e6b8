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

/** Puts workouts into the planner. */
export const updateUserWorkoutsPlan = (additions: { date: string; workout: number }[]) =>
  api.fetch<UserWorkout[]>('/users/workouts/', { method: 'post', payload: additions });

/** Puts the days of a challenge into the planner, one after the other. */
export const assignMultiDayChallenge = (startDate: string, workoutId: number) =>
  api.fetch<UserWorkout[]>('/users/multiday-workouts/', {
    method: 'post',
    payload: { start_date: startDate, workout_id: workoutId },
  });

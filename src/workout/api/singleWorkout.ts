import { present } from '@/helpers/lists';
import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { loadingStatus } from '@/store/general';
import type { AppDispatch } from '@/store/store';
import { storeSingleWorkout, storeVideoWorkout } from '../state/workoutLists';
import type { LiveWorkout, Workout } from '../types';

type Id = number | string;

/** The workout without exercises that have gone, and without sets that say nothing. */
export const withoutGaps = <Found extends Workout>(workout: Found): Found => ({
  ...workout,
  ...(workout.exercises && {
    exercises: workout.exercises
      .filter((slot) => slot?.exercise)
      .map((slot) => (slot.sets ? { ...slot, sets: present(slot.sets) } : slot)),
  }),
});

/** Any answer but the wanted workout is a failure: a server in trouble may send anything. */
async function fetchWorkout<Found extends Workout>(
  address: string,
  id: Id,
): Promise<ApiResult<Found>> {
  const [error, response] = await api.fetch<Found | null>(address);
  if (error) return [error, null];
  const { data } = response;
  if (!data || String(data.id) !== String(id)) return [new Error('Not the workout'), null];
  return [null, { ...response, data: withoutGaps(data) }];
}

export const getStandardSingleWorkout = (id: Id) =>
  fetchWorkout<Workout>(path`/workouts/${id}/`, id);

export const getSingleLiveWorkout = (id: Id) =>
  fetchWorkout<LiveWorkout>(path`/workouts/live-workouts/${id}/`, id);

export const getSingleGuideChallengeLiveWorkout = (id: Id) =>
  fetchWorkout<LiveWorkout>(path`/workouts/guide-challenges/workouts/${id}/`, id);

export const getStandardVideoWorkout = (id: Id) => async (dispatch: AppDispatch) => {
  const result = await getStandardSingleWorkout(id);
  const [, response] = result;
  if (response) dispatch(storeVideoWorkout(response.data));
  return result;
};

export const getSingleWorkout = (id: Id) => async (dispatch: AppDispatch) => {
  const result = await getStandardSingleWorkout(id);
  const [, response] = result;
  dispatch(loadingStatus(false));
  if (response) dispatch(storeSingleWorkout(id, response.data));
  return result;
};

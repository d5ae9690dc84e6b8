import type { ApiResult } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { path } from '@/services/api/path';
import { loadingStatus } from '@/store/general';
import type { AppDispatch } from '@/store/store';
import { storeSingleWorkout, storeVideoWorkout } from '../state/workoutLists';
import type { LiveWorkout, Workout } from '../types';

type Id = number | string;

/** Any answer but this workout is a failure: a server in trouble may send anything. */
export async function getStandardSingleWorkout(id: Id): Promise<ApiResult<Workout>> {
  const [error, response] = await api.fetch<Workout | null>(path`/workouts/${id}/`);
  if (error) return [error, null];
  const { data } = response;
  return data && String(data.id) === String(id)
    ? [null, { ...response, data }]
    : [new Error('Not the workout'), null];
}

export const getSingleLiveWorkout = (id: Id) =>
  api.fetch<LiveWorkout>(path`/workouts/live-workouts/${id}/`);

export const getSingleGuideChallengeLiveWorkout = (id: Id) =>
  api.fetch<LiveWorkout>(path`/workouts/guide-challenges/workouts/${id}/`);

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

import { api } from '@/services/api/clients';
import type { AppDispatch } from '@/store/store';
import {
  storeActiveLiveWorkout,
  storeLiveWorkoutCategories,
  storeLiveWorkouts,
} from '../state/liveWorkouts';
import type { LiveWorkout } from '../types';
import { getSingleGuideChallengeLiveWorkout, getSingleLiveWorkout } from './singleWorkout';

/** Loads the class whose overview is open. */
export const getLiveWorkout =
  ({ id }: Pick<LiveWorkout, 'id'>, isOfGuideChallenge = false) =>
  async (dispatch: AppDispatch) => {
    const [, response] = await (isOfGuideChallenge
      ? getSingleGuideChallengeLiveWorkout(id)
      : getSingleLiveWorkout(id));
    if (response) dispatch(storeActiveLiveWorkout(response.data));
  };

export const getLiveWorkouts = () => async (dispatch: AppDispatch) => {
  const [, response] = await api.fetch<LiveWorkout[]>('/workouts/live-workouts/');
  if (response) dispatch(storeLiveWorkouts(response.data));
};

export const getLiveWorkoutCategories = () => async (dispatch: AppDispatch) => {
  const [, response] = await api.fetch<{ name: string }[]>('/workouts/live-workouts/categories/');
  if (response) dispatch(storeLiveWorkoutCategories(response.data));
};

import { fetchList } from '@/services/api/fetchList';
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
    const result = await (isOfGuideChallenge
      ? getSingleGuideChallengeLiveWorkout(id)
      : getSingleLiveWorkout(id));
    const [, response] = result;
    if (response) dispatch(storeActiveLiveWorkout(response.data));
    return result;
  };

export const getLiveWorkouts = () => async (dispatch: AppDispatch) => {
  const result = await fetchList<LiveWorkout>('/workouts/live-workouts/');
  const [, response] = result;
  if (response) dispatch(storeLiveWorkouts(response.data));
  return result;
};

export const getLiveWorkoutCategories = () => async (dispatch: AppDispatch) => {
  const result = await fetchList<{ name: string }>('/workouts/live-workouts/categories/');
  const [, response] = result;
  if (response) dispatch(storeLiveWorkoutCategories(response.data));
  return result;
};

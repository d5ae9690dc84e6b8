import { fetchList } from '@/services/api/fetchList';
import { fetchPage } from '@/services/api/fetchPage';
import { path } from '@/services/api/path';
import { ApiError } from '@/services/profile/ApiError';
import type { AppDispatch } from '@/store/store';
import type { Workout } from '@/workout/types';
import { storeTrainers } from '../state/people';
import type { Trainer } from '../types';

/** Fails with the server's answer. */
export const getTrainers = () => async (dispatch: AppDispatch) => {
  const [error, response] = await fetchList<Trainer>('/people/trainers/');
  if (!response) throw error;
  dispatch(storeTrainers(response.data));
  return response;
};

/** A page of a trainer's workouts: the first one, or that of an address. Without `data` it failed. */
export async function getTrainerWorkouts(trainerId: number, nextPage?: string | null) {
  const [error, response] = await fetchPage<Workout>(
    nextPage ?? path`/people/trainers/${trainerId}/workouts/`,
  );
  return response ?? new ApiError(undefined, { status: error?.status });
}

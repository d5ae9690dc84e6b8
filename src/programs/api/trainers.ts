import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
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

/** `next` is the address of the page that follows. */
export type TrainerWorkouts = { results: Workout[]; next: string | null };

/** A page of a trainer's workouts: the first one, or that of an address. Without `data` it failed. */
export async function getTrainerWorkouts(trainerId: number, nextPage?: string | null) {
  const [error, response] = await api.fetch<TrainerWorkouts>(
    nextPage ?? path`/people/trainers/${trainerId}/workouts/`,
  );
  return response ?? new ApiError(undefined, { status: error?.status });
}

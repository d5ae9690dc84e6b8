import { directRequest } from '@/services/api/directRequest';
import type { AppDispatch } from '@/store/store';
import { storeTrainers } from '../state/people';
import type { Trainer } from '../types';

/** Fails with the server's answer. */
export const getTrainers = () => async (dispatch: AppDispatch) => {
  const [error, response] = await directRequest<Trainer[]>('/people/trainers/');
  if (!response) throw error;
  dispatch(storeTrainers(response.data));
  return response;
};

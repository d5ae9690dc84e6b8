import { inOrder, isChanging } from '@/helpers/inOrder';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { path } from '@/services/api/path';
import type { AppDispatch, RootState } from '@/store/store';
import { addFavourite, removeFavourite, storeFavourites } from '../state/userWorkouts';
import type { Workout } from '../types';

const FAVOURITES = '/users/workouts/favourites/';

/** Loads the list once; from then on it follows what the member does. */
export const getUserFavouriteWorkouts =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    if (getState().userWorkouts.isFavouritesFetched) return undefined;
    const result = await fetchList<Workout>(FAVOURITES);
    const [, response] = result;
    if (response) dispatch(storeFavourites(response.data));
    return result;
  };

export const findFavouriteWorkouts = (text: string) =>
  fetchList<Workout>(FAVOURITES, { payload: { q: text } });

// The heart changes at once, and back again when the server does not take the change.

export const addWorkoutToFavourite =
  (favourite: { workout: Workout }) => async (dispatch: AppDispatch) => {
    const { id } = favourite.workout;
    dispatch(addFavourite(favourite));
    const result = await send(id, path`/workouts/${id}/favourite/`);
    const [error] = result;
    if (error && !isChanging(nameOf(id))) dispatch(removeFavourite(favourite));
    return result;
  };

export const removeWorkoutFromFavourite =
  (favourite: { workout: Workout }) => async (dispatch: AppDispatch) => {
    const { id } = favourite.workout;
    dispatch(removeFavourite(favourite));
    const result = await send(id, path`/workouts/${id}/remove-favourite/`);
    const [error] = result;
    if (error && !isChanging(nameOf(id))) dispatch(addFavourite(favourite));
    return result;
  };

const nameOf = (id: number) => `favourite workout ${id}`;
const send = (id: number, address: string) =>
  inOrder(nameOf(id), () => api.fetch(address, { method: 'post' }));

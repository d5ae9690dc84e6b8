import type { ApiFailure } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { fetchList } from '@/services/api/fetchList';
import { insist } from '@/services/api/insist';
import { path } from '@/services/api/path';
import { tokenStore } from '@/services/api/tokenStore';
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

type Favourite = { workout: Workout };

/** What she wants of the workouts whose hearts are on their way, by session and id. */
const wishes = new Map<string, boolean>();

/**
 * The heart changes at once, and back again when the server does not take the change. A workout has one request at a time:
 * what she wants by its answer goes out then. The error is there when the heart is not as she wants it.
 */
const changeHeart = (favourite: Favourite, isWanted: boolean) => async (dispatch: AppDispatch) => {
  const { id } = favourite.workout;
  const heart = `${tokenStore.session} ${id}`;
  const show = (isOn: boolean) => dispatch((isOn ? addFavourite : removeFavourite)(favourite));
  const isOnItsWay = wishes.has(heart);
  wishes.set(heart, isWanted);
  show(isWanted);
  if (isOnItsWay) return [null] as const;

  let isOnServer = !isWanted;
  let error: ApiFailure | null = null;
  while (!error && wishes.get(heart) !== isOnServer) {
    const address = isOnServer
      ? path`/workouts/${id}/remove-favourite/`
      : path`/workouts/${id}/favourite/`;
    // As an action it is not sent any more when she has left meanwhile.
    [error] = await insist(() => dispatch(() => api.fetch(address, { method: 'post' })));
    if (!error) isOnServer = !isOnServer;
  }
  const isAsWanted = wishes.get(heart) === isOnServer;
  wishes.delete(heart);
  if (!isAsWanted) show(isOnServer);
  else if (isOnServer) await dispatch(loadWhole(favourite));
  return [isAsWanted ? null : error] as const;
};

export const addWorkoutToFavourite = (favourite: Favourite) => changeHeart(favourite, true);
export const removeWorkoutFromFavourite = (favourite: Favourite) => changeHeart(favourite, false);

/** Content pages know too little of a workout to list it: neither its type nor its trainer. */
const loadWhole =
  ({ workout }: Favourite) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    if (workout.trainer !== undefined || !getState().userWorkouts.isFavouritesFetched) return;
    const [, response] = await fetchList<Workout>(FAVOURITES);
    const isSame = ({ id }: Workout) => id === workout.id;
    const whole = response?.data.find(isSame);
    // She may have taken the heart back.
    if (whole && getState().userWorkouts.favourites.some(isSame)) {
      dispatch(addFavourite({ workout: whole }));
    }
  };

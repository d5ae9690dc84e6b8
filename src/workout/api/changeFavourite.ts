import { ContentText } from '@/constants/texts/contentText';
import type { AppDispatch } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import type { Workout } from '../types';
import { addWorkoutToFavourite, removeWorkoutFromFavourite } from './favourites';

/** Gives a workout a heart, or takes it. She hears when the server refuses. */
export const changeFavourite =
  (workout: Workout, isWanted: boolean) => async (dispatch: AppDispatch) => {
    const change = isWanted ? addWorkoutToFavourite : removeWorkoutFromFavourite;
    const [error] = await dispatch(change({ workout }));
    if (error) dispatch(tellFailure(ContentText.FAVOURITE_FAILED));
  };

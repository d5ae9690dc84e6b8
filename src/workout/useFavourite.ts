import { Errors } from '@/constants/texts';
import { ContentText } from '@/constants/texts/contentText';
import { alert } from '@/platform/alert';
import { mediumHapticFeedback } from '@/platform/haptics';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { useAppDispatch } from '@/store/hooks';
import { addWorkoutToFavourite, removeWorkoutFromFavourite } from './api/favourites';
import { useFavouriteWorkouts } from './state/useFavouriteWorkouts';
import type { Workout } from './types';

/** Whether the workout of an overview is one of her favourites, and how that changes. */
export function useFavourite(
  workout: Pick<Workout, 'id'> & Partial<Workout>,
  trackWorkoutEvents: (event: string) => void,
) {
  const dispatch = useAppDispatch();
  const isFavourite = useFavouriteWorkouts().includes(workout.id);

  const toggleFavourite = async (isWanted: boolean) => {
    Analytics.increment(analyticsEvent.WORKOUT_FAVOURITED, isWanted ? 1 : -1);
    trackWorkoutEvents(
      isWanted ? analyticsEvent.WORKOUT_FAVOURITED : analyticsEvent.WORKOUT_UNFAVOURITED,
    );
    if (isWanted) mediumHapticFeedback();
    const change = isWanted ? addWorkoutToFavourite : removeWorkoutFromFavourite;
    const [error] = await dispatch(change({ workout }));
    if (error) alert(Errors.ERROR, ContentText.FAVOURITE_FAILED);
  };
  return { isFavourite, toggleFavourite };
}

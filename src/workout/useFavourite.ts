/*
 * Tells whether a workout's id is in the list of favourites, and hands back a function that
 * changes this. The flag is derived from that list on each render and not kept here. A toggle
 * reports to analytics, then dispatches the change.
 */
import { mediumHapticFeedback } from '@/platform/haptics';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { useAppDispatch } from '@/store/hooks';
import { changeFavourite } from './api/changeFavourite';
import { useFavouriteWorkouts } from './state/useFavouriteWorkouts';
import type { Workout } from './types';

/** Whether the workout of an overview is one of her favourites, and how that changes. */
export function useFavourite(
  workout: Pick<Workout, 'id'> & Partial<Workout>,
  trackWorkoutEvents: (event: string) => void,
) {
  const dispatch = useAppDispatch();
  const isFavourite = useFavouriteWorkouts().includes(workout.id);

  const toggleFavourite = (isWanted: boolean) => {
    // One counter serves both directions and goes down by 1 when a heart is taken back, whereas
    // the event below has a name for each.
    Analytics.increment(analyticsEvent.WORKOUT_FAVOURITED, isWanted ? 1 : -1);
    trackWorkoutEvents(
      isWanted ? analyticsEvent.WORKOUT_FAVOURITED : analyticsEvent.WORKOUT_UNFAVOURITED,
    );
    if (isWanted) mediumHapticFeedback();
    dispatch(changeFavourite(workout, isWanted));
  };
  return { isFavourite, toggleFavourite };
}

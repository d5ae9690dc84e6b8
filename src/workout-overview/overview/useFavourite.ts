import { mediumHapticFeedback } from '@/platform/haptics';
import { Analytics } from '@/services/analytics/Analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { addWorkoutToFavourite, removeWorkoutFromFavourite } from '@/workout/api/favourites';
import type { OverviewWorkout } from './useOverviewWorkout';
import type { WorkoutTracking } from './useWorkoutTracking';

/** Whether the workout is one of her favourites, and how that changes. */
export function useFavourite({ workout }: OverviewWorkout, tracking: WorkoutTracking) {
  const dispatch = useAppDispatch();
  const isFavourite = useAppSelector(
    ({ offlineData }) => !!offlineData.profileData.favourite_workouts?.includes(workout.id),
  );
  const toggleFavourite = (isWanted: boolean) => {
    Analytics.increment('Workouts Favourited', isWanted ? 1 : -1);
    tracking.trackWorkoutEvents(isWanted ? 'Workouts Favourited' : 'Workouts Unfavourited');
    mediumHapticFeedback();
    dispatch((isWanted ? addWorkoutToFavourite : removeWorkoutFromFavourite)({ workout }));
  };
  return { isFavourite, toggleFavourite };
}

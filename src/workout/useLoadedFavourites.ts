import { useFetched } from '@/components/hooks/useFetched';
import { useAppDispatch } from '@/store/hooks';
import { getUserFavouriteWorkouts } from './api/favourites';
import { useUserWorkouts } from './state/useUserWorkouts';

/** The workouts with her hearts, newest first; missing until they are there. From then on they follow what she does. */
export function useLoadedFavourites() {
  const dispatch = useAppDispatch();
  const { favourites, isFavouritesFetched } = useUserWorkouts();
  const { failure, reload } = useFetched(
    async () => (await dispatch(getUserFavouriteWorkouts())) ?? ([null, { data: null }] as const),
  );
  return { favourites: isFavouritesFetched ? favourites : undefined, failure, reload };
}

import { useAppSelector } from '@/store/hooks';

/** The member's planned workouts and her favourites. */
export const useUserWorkouts = () => useAppSelector((state) => state.userWorkouts);

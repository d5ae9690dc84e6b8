import { useAppSelector } from '@/store/hooks';

const NONE: number[] = [];

/** The ids of the workouts that the member has marked with a heart. */
export const useFavouriteWorkouts = () =>
  useAppSelector(({ offlineData }) => offlineData.profileData.favourite_workouts ?? NONE);

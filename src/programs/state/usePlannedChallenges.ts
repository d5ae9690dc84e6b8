import { useAppSelector } from '@/store/hooks';

/** The guide challenges. */
export const usePlannedChallenges = () => useAppSelector((state) => state.guides.plannedChallenges);

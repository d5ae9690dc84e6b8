import { useAppSelector } from '@/store/hooks';

/** The workouts of the member's competition, in their groups. */
export const useCompetitionChallengeWorkouts = () =>
  useAppSelector(({ competitionChallenge }) => competitionChallenge.competitionChallengeWorkouts);

/** What analytics events tell of her competition; null when she is in none. */
export const useCompetitionChallengeTrackingData = () =>
  useAppSelector(({ offlineData }) => offlineData.competitionChallengeTrackingInfo);

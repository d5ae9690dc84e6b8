import { api } from '@/services/api/clients';
import type { CompetitionChallengeRegistration } from '../types';

/** The competitions that the member takes part in, the current one first. */
export const getCompetitionChallengeRegistration = () =>
  api.fetch<CompetitionChallengeRegistration[]>('/workouts/competition-challenges/registrations/');

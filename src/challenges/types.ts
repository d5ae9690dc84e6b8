import type { Trainer } from '@/programs/types';

/** A member's part in a competition. */
export type CompetitionChallengeRegistration = {
  id: number;
  competition_challenge: { id: number; name: string; image: string; description: string };
  trainer: Trainer;
  difficulty: string;
  /** The value of the option that she chose. */
  optional_workout_type?: string | null;
  optional_preferences?: { title: string; trainer: Trainer } | null;
};

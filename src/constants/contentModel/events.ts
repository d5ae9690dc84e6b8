import type { ValueOf } from '../valueOf';

/** Events that the statistics count for each period. */
export const EVENT_TYPE = {
  WorkoutComplete: 'workout_complete',
  StarEarned: 'star_earned',
  PersonalBest: 'personal_best',
  RewardEarned: 'reward_earned',
  ChallengeCompleted: 'challenge_completed',
} as const;
export type EVENT_TYPE = ValueOf<typeof EVENT_TYPE>;

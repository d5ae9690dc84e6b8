import type { UserWorkout } from '@/workout/types';

const rank = (entry: UserWorkout) => {
  if (entry.is_guide_workout) return 0;
  return entry.is_guide_challenge_workout || entry.is_competition_challenge_workout ? 1 : 2;
};

/** The workouts of her program, then those of her challenges, then what she has chosen herself. */
export const programFirst = (entries: readonly UserWorkout[]) =>
  [...entries].sort((one, other) => rank(one) - rank(other));

import type { ValueOf } from './valueOf';

/** How a workout ended. */
export const workoutCompletionTypes = {
  DEFAULT: 'workout_complete',
  ON_QUIT: 'on_quit',
  PRE_START: 'pre_start',
} as const;
export type WorkoutCompletionType = ValueOf<typeof workoutCompletionTypes>;

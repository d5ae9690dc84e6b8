import type { ValueOf } from '../valueOf';

export const WorkoutExerciseTypes = {
  REST: 'Rest',
  WARM_UP: 'Warm Up',
} as const;
export type WorkoutExerciseTypes = ValueOf<typeof WorkoutExerciseTypes>;

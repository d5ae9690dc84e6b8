import type { ExerciseSet } from '../../src/workout/types';

/** The sets that a member did of an exercise in one circuit of a workout. */
export type Upload = {
  id: number;
  member: number;
  exercise: number;
  workout: number;
  exercise_group: string;
  created_at: string;
  sets: ExerciseSet[];
};

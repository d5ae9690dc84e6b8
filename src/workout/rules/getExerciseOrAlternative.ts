import type { Exercise, WorkoutExercise } from '../types';
import { type ExerciseSwaps, getAlternativeExercise } from './getAlternativeExercise';

/** The exercise that the member does in a slot: the one she has chosen in its place, or the planned one. */
export const getExerciseOrAlternative = (
  slot: WorkoutExercise,
  swaps: ExerciseSwaps<Exercise> | null | undefined,
  workoutId: number,
) => getAlternativeExercise(slot, swaps, workoutId, slot.id, slot.exercise_group) ?? slot.exercise;

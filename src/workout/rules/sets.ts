import { sum } from '@/helpers/lists';
import type { WorkoutExercise } from '../types';

type Slot = Pick<WorkoutExercise, 'sets' | 'active_time' | 'workout_group'>;

export const getTotalSetsForGroupExercises = (slots: readonly Slot[]) =>
  sum(slots.map(({ sets }) => sets?.length ?? 0));

/** The length of a timed set in seconds. */
export const getWorkoutExerciseTime = (slot?: Slot | null, setIndex = 0) =>
  slot?.sets?.[setIndex]?.time;

/** As `getWorkoutExerciseTime`, for groups whose exercises may have lengths of their own. */
export const getTimedWorkoutTimeForEx = (slot: Slot, setIndex: number) =>
  slot.workout_group?.use_workout_exercise_times
    ? slot.active_time
    : getWorkoutExerciseTime(slot, setIndex);

/** Whether only the second side of an exercise is left to do. */
export const userCompletedExerciseOnFirstSide = (
  firstSidesDone: Record<string, boolean> = {},
  workoutExerciseId: number,
) => !!firstSidesDone[workoutExerciseId];

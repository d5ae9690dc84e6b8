import type { WorkoutExercise } from '../types';

/** An exercise of a workout for tests, which name only what matters to them. */
export const aSlot = (fields: Partial<WorkoutExercise> = {}): WorkoutExercise => ({
  id: 1,
  exercise: { id: 1 },
  exercise_group: 'WORKOUT',
  ...fields,
});

/** One whose group is done so. */
export const aSlotOf = (
  grouping_type: string,
  group: WorkoutExercise['workout_group'] = {},
  fields: Partial<WorkoutExercise> = {},
) => aSlot({ workout_group: { grouping_type, ...group }, ...fields });

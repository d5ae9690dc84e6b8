type Id = string | number;
type ById<Value> = Record<Id, Value | undefined>;

/** By workout, by exercise of the workout, then by group. */
export type ExerciseSwaps<Exercise> = ById<{
  workoutExercises?: ById<
    ById<{
      /** From the exercise that was swapped out to the chosen one. */
      alternativeExercises?: ById<Id>;
      customExercises?: ById<Exercise>;
    }>
  >;
}>;

/** The exercise that the member does in place of the planned one. */
export function getAlternativeExercise<Exercise>(
  workoutExercise: { exercise?: { id: Id } | null } | null | undefined,
  swaps: ExerciseSwaps<Exercise> | null | undefined,
  workoutId: Id,
  workoutExerciseId: Id,
  group: string,
): Exercise | undefined {
  const swap = swaps?.[workoutId]?.workoutExercises?.[workoutExerciseId]?.[group];
  const chosen = swap?.alternativeExercises?.[workoutExercise?.exercise?.id ?? ''];
  return chosen === undefined ? undefined : swap?.customExercises?.[chosen];
}

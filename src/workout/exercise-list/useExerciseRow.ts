import { useAppSelector } from '@/store/hooks';
import { getBenchmarkPersonalBest } from '../rules/benchmarkHistory';
import { getPBToBeatText } from '../rules/benchmarkTexts';
import { getExerciseOrAlternative } from '../rules/getExerciseOrAlternative';
import { getGroupingTypeForWorkoutExercise } from '../rules/grouping';
import { isBenchmarkGroupingType } from '../rules/isBenchmarkGroupingType';
import type { WorkoutExercise } from '../types';

type Rows = {
  workoutId: number;
  offline?: boolean;
  workoutCompleted?: boolean;
  isPostGuideBenchmark?: boolean;
};

/** What the store knows of an exercise in a list. A change there draws its own row alone. */
export function useExerciseRow(
  slot: WorkoutExercise,
  { workoutId, offline, workoutCompleted, isPostGuideBenchmark }: Rows,
) {
  const exercise = useAppSelector(({ workouts }) =>
    getExerciseOrAlternative(slot, offline ? null : workouts.preferences, workoutId),
  );
  const isDone = useAppSelector(({ workoutInProgress }) =>
    workoutInProgress.exerciseCompletion[slot.id]?.exerciseGroups.includes(slot.exercise_group),
  );
  const toBeat = useAppSelector(({ exercises }) => {
    if (!isPostGuideBenchmark || !isBenchmarkGroupingType(slot)) return undefined;
    const grouping = getGroupingTypeForWorkoutExercise(slot);
    const best = getBenchmarkPersonalBest(exercises.benchmarkHistory[exercise.id], grouping);
    return best && getPBToBeatText(grouping, best);
  });
  return { exercise, isDone: workoutCompleted || isDone, toBeat };
}

import { isChallenge } from '@/helpers/workoutTypes';
import { type BenchmarkSlot, isBenchmarkGroupingType } from './isBenchmarkGroupingType';

type Workout = {
  workout_colour?: string | null;
  is_benchmark?: boolean | null;
  /** Leads to the earlier result of a competition's workout. */
  compareBenchmarkForWorkout?: unknown;
  exercises?: readonly BenchmarkSlot[] | null;
};

export function canDisplayBenchmarkResult(workout?: Workout | null) {
  if (!workout) return { canShow: false };
  const { compareBenchmarkForWorkout, exercises } = workout;
  if (isChallenge(workout)) {
    return {
      canShow: !!(compareBenchmarkForWorkout || workout.is_benchmark),
      compareBenchmarkForWorkout,
    };
  }
  if (!exercises?.[0]?.workout_group) return { canShow: false };
  return { canShow: !!workout.is_benchmark || exercises.some(isBenchmarkGroupingType) };
}

import { getSecondsElapsedFromTotalTime } from '@/helpers/durations';
import { ExerciseGroupingTypes } from '../enums';
import type { BenchmarkScore, WorkoutExercise } from '../types';
import { getGroupingTypeForWorkoutExercise } from './grouping';

const { BENCHMARK_REPS, BENCHMARK_TIME, BENCHMARK_WEIGHT, REP_MAX } = ExerciseGroupingTypes;

export const formattedWeightValueWithUnit = (value?: number | null, unit?: string | null) =>
  unit ? `${value ?? 0} ${unit}` : String(value ?? 0);

/** "1:30 mins" */
function timeText(seconds?: number | null) {
  const total = seconds ?? 0;
  return `${Math.floor(total / 60)}${getSecondsElapsedFromTotalTime(total)} mins`;
}

export function getBenchmarkResultTextForExercise(
  result: BenchmarkScore | null | undefined,
  groupingType?: string | null,
) {
  if (!result) return '';
  switch (groupingType) {
    case BENCHMARK_TIME:
      return timeText(result.time);
    case BENCHMARK_WEIGHT:
    case REP_MAX:
      return formattedWeightValueWithUnit(result.weight, result.weight_unit);
    default:
      return `${result.reps ?? 0} Reps`;
  }
}

/** The member's best as the player shows it, to be beaten. */
export function getPBToBeatText(groupingType: string | null | undefined, best: BenchmarkScore) {
  switch (groupingType) {
    case BENCHMARK_TIME:
      return timeText(best.time);
    case BENCHMARK_WEIGHT:
    case REP_MAX:
      return `${best.weight ?? 0} ${best.weight_unit ?? ''}`;
    default:
      return `${best.reps ?? 0} reps`;
  }
}

/** The note that is saved with a result. */
export function getNoteContentForWorkoutExercise(slot: WorkoutExercise) {
  switch (getGroupingTypeForWorkoutExercise(slot)) {
    case BENCHMARK_REPS:
      return 'BENCHMARK (REPS)';
    case BENCHMARK_TIME:
      return 'BENCHMARK (TIME)';
    case BENCHMARK_WEIGHT:
      return 'BENCHMARK (WEIGHT)';
    case REP_MAX:
      return `${slot.workout_group?.number_of_rep_max} RM`;
    default:
      return '';
  }
}

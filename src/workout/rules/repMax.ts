import type { BenchmarkScore, WorkoutExercise, WorkoutGroupInfo } from '../types';
import { formattedWeightValueWithUnit } from './benchmarkTexts';

/** The set that is done with as much weight as the member can lift so many times. */
export const getRepMaxSetForWorkoutExercise = ({
  sets,
  workout_group: group,
}: Pick<WorkoutExercise, 'sets' | 'workout_group'>) =>
  sets?.find((set) => set.reps === group?.number_of_rep_max);

/** The weight that the member can probably lift once; 0 where the estimate says nothing. */
export function repMaxCalculator(weight: unknown, reps: unknown) {
  if (typeof weight !== 'number' || typeof reps !== 'number' || !weight || !reps) return 0;
  const share = (100 - 2.5 * reps) / 100;
  return share > 0 ? Math.round(weight / share) : 0;
}

/** The labels under which a rep max stands beside the earlier one, or alone. */
export function processRepMaxDataForComparison(
  result: BenchmarkScore,
  group: WorkoutGroupInfo,
  previous: BenchmarkScore | null | undefined,
  isComparing: boolean,
) {
  const reps = group.number_of_rep_max;
  const repsLabel = `${reps} Reps`;
  const weightOf = (score: BenchmarkScore) =>
    formattedWeightValueWithUnit(score.weight, score.weight_unit);
  const estimateOf = (score: BenchmarkScore) =>
    formattedWeightValueWithUnit(repMaxCalculator(score.weight, reps), score.weight_unit);

  if (!isComparing) {
    return {
      repsLabelTopLeft: repsLabel,
      repsLabelTopRight: weightOf(result),
      estimatedRMLabelLeft: 'Estimated 1RM',
      estimatedRMLabelRight: estimateOf(result),
    };
  }
  const hasPreviousEstimate = previous && repMaxCalculator(previous.weight, reps) > 0;
  return {
    repsLabelTopLeft: `${repsLabel} ${previous ? weightOf(previous) : ''}`,
    repsLabelTopRight: `${repsLabel} ${weightOf(result)}`,
    estimatedRMLabelLeft: `Est. 1RM ${hasPreviousEstimate ? estimateOf(previous) : ''}`,
    estimatedRMLabelRight: `Est. 1RM ${estimateOf(result)}`,
  };
}

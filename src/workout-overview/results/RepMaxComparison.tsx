import { WEIGHT } from '@/design/text';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { processRepMaxDataForComparison } from '@/workout/rules/repMax';
import type { BenchmarkResult, BenchmarkScore, WorkoutGroupInfo } from '@/workout/types';
import { TextPair } from './TextPair';

type RepMaxComparisonProps = {
  workoutGroup?: WorkoutGroupInfo | null;
  currentBenchmarkResult?: BenchmarkResult;
  previousBenchmarkResult?: BenchmarkScore;
  /** Shows then and now. */
  progressComparison: boolean;
};

/** What she lifted so many times, and what she could probably lift once; nothing for other tests. */
export function RepMaxComparison({
  workoutGroup,
  currentBenchmarkResult,
  previousBenchmarkResult,
  progressComparison,
}: RepMaxComparisonProps) {
  if (workoutGroup?.grouping_type !== ExerciseGroupingTypes.REP_MAX) return null;
  if (!currentBenchmarkResult) return null;
  const labels = processRepMaxDataForComparison(
    currentBenchmarkResult,
    workoutGroup,
    previousBenchmarkResult,
    progressComparison,
  );
  return (
    <>
      <TextPair
        left={labels.repsLabelTopLeft}
        right={labels.repsLabelTopRight}
        weight={WEIGHT.SemiBold}
      />
      <TextPair left={labels.estimatedRMLabelLeft} right={labels.estimatedRMLabelRight} />
    </>
  );
}

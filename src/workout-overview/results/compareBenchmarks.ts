import { toDate } from '@/helpers/dates';
import type { RootState } from '@/store/rootReducer';
import { ExerciseGroupingTypes } from '@/workout/enums';
import type { CompletedWorkout } from '@/workout/openWorkoutComplete';
import {
  filterBenchmarkExerciseGroups,
  getBenchmarkDifference,
  getSortedBenchmarkHistory,
} from '@/workout/rules/benchmarkHistory';
import { getExerciseOrAlternative } from '@/workout/rules/getExerciseOrAlternative';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { BenchmarkResult, BenchmarkScore, WorkoutExercise } from '@/workout/types';

/** A test of the workout, with what she reached today and the time before. */
export type Benchmark = {
  slot: WorkoutExercise;
  name: string;
  groupingType: string;
  today?: BenchmarkResult;
  previous?: BenchmarkScore;
  /** How much more than the time before; undefined without a time before. */
  difference?: number;
};

type Finished = Pick<
  CompletedWorkout,
  'workout' | 'exerciseGroups' | 'sessionId' | 'startDate' | 'endDate'
>;
type Known = Pick<RootState, 'workoutInProgress' | 'workouts' | 'exercises'>;

/** The groups with tests. Where none is marked, a workout can still be a test as a whole. */
export function benchmarkGroups({
  workout,
  exerciseGroups,
}: Pick<Finished, 'workout' | 'exerciseGroups'>) {
  const tests = filterBenchmarkExerciseGroups(exerciseGroups);
  return workout.is_benchmark && tests.length === 0 ? exerciseGroups : tests;
}

/** Each test of a finished workout, by group. */
export const compareBenchmarks = (finished: Finished, known: Known) =>
  benchmarkGroups(finished).map(({ group = '', exercises }) => ({
    name: group,
    benchmarks: exercises.map((slot) => compareBenchmark(slot, finished, known)),
  }));

function compareBenchmark(
  slot: WorkoutExercise,
  { workout, sessionId, startDate, endDate }: Finished,
  { workoutInProgress, workouts, exercises }: Known,
): Benchmark {
  const groupingType = getGroupingTypeForWorkoutExercise(slot);
  const { id, name = '' } = getExerciseOrAlternative(slot, workouts.preferences, workout.id);
  const today = workoutInProgress.benchmarkResults[slot.id];
  // The history may hold what she did in this workout, not yet, or twice.
  const start = toDate(sessionId ?? startDate ?? endDate);
  const previous = getSortedBenchmarkHistory(exercises.benchmarkHistory[id]).find(
    ({ created_at }) => toDate(created_at) < start,
  )?.sets[0];
  const difference = today && previous && getBenchmarkDifference(today, previous, groupingType);
  return { slot, name, groupingType, today, previous, difference };
}

/** How much of its bar a test fills: all when she did more, half when it was the same. */
export const barLength = ({ difference }: Benchmark) =>
  difference === undefined ? 0 : (Math.sign(difference) + 1) / 2;

/** What analytics is told of the tests that she did. */
export function benchmarkFacts(benchmarks: Benchmark[]) {
  const facts: Record<string, string | number | null | undefined> = {};
  for (const { name, groupingType, today, difference } of benchmarks) {
    if (!today) continue;
    const isTime = groupingType === ExerciseGroupingTypes.BENCHMARK_TIME;
    const unit = isTime ? 's' : 'reps';
    facts[`${name} Record (${unit})`] = isTime ? today.time : today.reps;
    if (difference !== undefined) {
      facts[`${name} Difference (${unit})`] = `${difference > 0 ? '+' : ''}${difference}`;
    }
  }
  return facts;
}

import { toDate } from '@/helpers/dates';
import { uniqBy } from '@/helpers/lists';
import { roundToTwo } from '@/helpers/numbers';
import { ExerciseGroupingTypes } from '../enums';
import type { BenchmarkHistoryEntry, BenchmarkScore, Exercise, WorkoutExercise } from '../types';
import type { ExerciseSwaps } from './getAlternativeExercise';
import { getExerciseOrAlternative } from './getExerciseOrAlternative';
import { getGroupingTypeForWorkoutExercise } from './grouping';
import { isBenchmarkGroupingType } from './isBenchmarkGroupingType';
import { inKilograms, weightUnitToShow } from './weightUnits';

const { BENCHMARK_TIME, BENCHMARK_WEIGHT, REP_MAX } = ExerciseGroupingTypes;

/** The field by which results are compared. */
export function getExerciseSetDataPropForGroupingType(groupingType?: string | null) {
  if (groupingType === BENCHMARK_TIME) return 'time';
  return groupingType === BENCHMARK_WEIGHT || groupingType === REP_MAX ? 'weight' : 'reps';
}

export const getExerciseDataForGroupingType = (
  result: BenchmarkScore,
  groupingType?: string | null,
) => result[getExerciseSetDataPropForGroupingType(groupingType)];

/** How much more one result is than another: in whole kilograms if she has changed her unit between them. */
export function getBenchmarkDifference(
  result: BenchmarkScore,
  other: BenchmarkScore,
  groupingType?: string | null,
) {
  const score = getExerciseDataForGroupingType(result, groupingType) ?? 0;
  const otherScore = getExerciseDataForGroupingType(other, groupingType) ?? 0;
  const isWeight = getExerciseSetDataPropForGroupingType(groupingType) === 'weight';
  const units = [result.weight_unit, other.weight_unit];
  if (!isWeight || weightUnitToShow(units[0]) === weightUnitToShow(units[1])) {
    return roundToTwo(score - otherScore);
  }
  return Math.round(inKilograms(score, units[0]) - inKilograms(otherScore, units[1]));
}

/** The item with the greatest key; the earliest of equal ones. */
export const maxBy = <Item>(
  items: readonly Item[] | null | undefined,
  keyOf: (item: Item) => number,
): Item | undefined =>
  items?.length
    ? items.reduce((greatest, item) => (keyOf(item) > keyOf(greatest) ? item : greatest))
    : undefined;

/** The member's best earlier result. */
export const getBenchmarkPersonalBest = (
  history: readonly BenchmarkHistoryEntry[] | null | undefined,
  groupingType?: string | null,
) =>
  history
    ?.flatMap(({ sets }) => sets[0] ?? [])
    .reduce<BenchmarkScore | undefined>(
      (best, set) => (best && getBenchmarkDifference(set, best, groupingType) <= 0 ? best : set),
      undefined,
    );

/** Newest first. */
export const getSortedBenchmarkHistory = <Entry extends { created_at: string }>(
  history?: readonly Entry[] | null,
) =>
  [...(history ?? [])].sort(
    (a, b) => toDate(b.created_at).getTime() - toDate(a.created_at).getTime(),
  );

/** The groups with benchmarks, and in them the benchmarks alone. */
export const filterBenchmarkExerciseGroups = <Group extends { exercises: WorkoutExercise[] }>(
  groups: readonly Group[],
): Group[] =>
  groups
    .map((group) => ({ ...group, exercises: group.exercises.filter(isBenchmarkGroupingType) }))
    .filter((group) => group.exercises.length > 0);

/** The exercises whose earlier results are to be fetched, each once: those that the member does. */
export function formatExercisesToQueryHistory(
  groups: readonly { exercises: WorkoutExercise[] }[] = [],
  swaps: ExerciseSwaps<Exercise> | null | undefined,
  workoutId: number,
) {
  const exercises = groups
    .flatMap((group) => group.exercises)
    .map((slot) => ({
      exerciseId: getExerciseOrAlternative(slot, swaps, workoutId).id,
      groupingType: getGroupingTypeForWorkoutExercise(slot),
      numberOfRepMax: slot.workout_group?.number_of_rep_max,
    }));
  return uniqBy(exercises, ({ exerciseId }) => exerciseId);
}

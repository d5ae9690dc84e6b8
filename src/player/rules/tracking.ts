import { AppStrings } from '@/constants/texts';
import { getTimeDiff } from '@/helpers/dates';
import { Format } from '@/helpers/durations';
import { sum } from '@/helpers/lists';
import { roundToTwo } from '@/helpers/numbers';
import { beUnitTypeFormat, feUnitTypeFormat } from '@/helpers/units';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { maxBy } from '@/workout/rules/benchmarkHistory';
import { getGuidePosition } from '@/workout/rules/getGuidePosition';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import { weightUnitToShow } from '@/workout/rules/weightUnits';
import { getWorkoutExerciseTrackingAttributes } from '@/workout/rules/workoutTracking';
import type { BenchmarkScore, TrackedSet, WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { secondsLeft, shownSeconds } from './clocks';
import { isBenchmark, setTiming } from './exerciseClock';
import { currentExercise, setIndexOf, shownExercise } from './places';
import { readWholeNumber } from './typedNumbers';

const { BENCHMARK_TIME, TABATA } = ExerciseGroupingTypes;

export const programName = ({ store }: PlayerView) => store.userGuide.userGuide?.guide.name;

/** What every product event of the player carries. */
export function playerProps(view: PlayerView) {
  const slot = currentExercise(view);
  const program = beUnitTypeFormat(programName(view));
  return {
    ...(program && { 'Guide Name': program }),
    'Circuit Guide': !!view.host.isGuide && program === 'CALDRA_IT',
    'Current Exercise': shownExercise(view, slot).name,
    'Grouping Name': feUnitTypeFormat(slot.workout_group?.name),
    'Grouping Type': feUnitTypeFormat(slot.workout_group?.grouping_type),
    'Hot This Week': !!view.host.hotThisWeek,
  };
}

/** What customer data learns of an exercise. */
export const exerciseProps = (view: PlayerView, slot?: WorkoutExercise) =>
  slot?.exercise
    ? {
        ...getWorkoutExerciseTrackingAttributes({ ...slot, exercise: shownExercise(view, slot) }),
        exercise_circuit_round_number: view.store.workoutInProgress.currentActiveRound,
        exercise_set_number: setIndexOf(view, slot) + 1,
      }
    : {};

export const guidePosition = ({ host }: PlayerView) => getGuidePosition(host.userWorkout);

/** Her best earlier result in a benchmark, by time or by reps. */
export function bestEarlierScore(
  view: PlayerView,
  slot: WorkoutExercise,
  measure: 'time' | 'reps',
): BenchmarkScore | undefined {
  const history = view.store.exercises.benchmarkHistory[shownExercise(view, slot).id];
  const scores = history?.flatMap(({ sets }) => sets[0] ?? []);
  return maxBy(scores, (score) => score[measure] ?? 0);
}

export function startedProps(view: PlayerView, slot: WorkoutExercise) {
  const name = { 'Exercise Name': shownExercise(view, slot).name };
  if (!isBenchmark(slot)) return name;
  const isTime = getGroupingTypeForWorkoutExercise(slot) === BENCHMARK_TIME;
  const best =
    view.host.isPostGuideBenchmark && bestEarlierScore(view, slot, isTime ? 'time' : 'reps');
  return {
    ...name,
    ...(best && { 'Target To Beat': best }),
    'Strength Test Name': slot.workout_group?.name,
    'Guide Position': guidePosition(view),
  };
}

/** What is told of a pause. */
export function pauseProps(view: PlayerView, now: number) {
  const { group } = view.state;
  const slot = currentExercise(view);
  const timeLeft = (seconds: number) => ({
    'Time Left To Complete': Format.timeForDisplay(seconds),
  });
  if (group?.seconds) return timeLeft(secondsLeft(group.clock, group.seconds, now));
  if (isBenchmark(slot)) return { 'Guide Position': guidePosition(view) };
  if (getGroupingTypeForWorkoutExercise(slot) !== TABATA) return {};
  return timeLeft(shownSeconds(setTiming(view, slot), now));
}

const POUNDS_IN_A_KILOGRAM = 2.2;

/** The reps of an exercise and the kilograms that she has lifted with them. */
export function totalsOf(sets: readonly TrackedSet[]) {
  const weightOf = (set: TrackedSet) => {
    const typed = readWholeNumber(set.weight);
    const unit = weightUnitToShow(set.metric ?? set.weight_unit);
    const kilograms = unit === 'lbs' ? roundToTwo(typed / POUNDS_IN_A_KILOGRAM) : typed;
    return kilograms * (readWholeNumber(set.reps) || 1);
  };
  return {
    reps: sum(sets.map(({ reps }) => readWholeNumber(reps))),
    weight: sum(sets.map(weightOf)),
  };
}

export function completionProps(
  { state: { totals }, host }: PlayerView,
  musclesUsed: object,
  extra: object,
  now: number,
) {
  return {
    'Total Weight Lifted': totals.weight,
    'Rep Count': totals.reps,
    'Total Sets': totals.sets,
    'Includes Time Based Exercise': host.allExercises.some(
      ({ sets }) => (sets?.[0]?.time ?? 0) > 0,
    ),
    ...musclesUsed,
    'Time Completed': host.startDate ? getTimeDiff(now, host.startDate, 1) : 0,
    ...extra,
    'Manually Marked As Complete': AppStrings.workouts.COMPLETION_TYPE[totals.completionType],
  };
}

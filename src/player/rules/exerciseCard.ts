import { getTrainerDisplayName } from '@/helpers/trainers';
import { beUnitTypeFormat } from '@/helpers/units';
import { savedFileAddress } from '@/platform/savedFiles';
import { ExerciseGroupingTypes } from '@/workout/enums';
import {
  canUseTimeForBenchmarkExercise,
  hideWeightTrackerForWorkoutExercise,
} from '@/workout/rules/benchmarkCards';
import { getBenchmarkPersonalBest } from '@/workout/rules/benchmarkHistory';
import { getPBToBeatText } from '@/workout/rules/benchmarkTexts';
import { summariseSets } from '@/workout/rules/formatSets';
import {
  getGroupingTypeForWorkoutExercise,
  shouldUseRoundsWorkoutFlowFor,
} from '@/workout/rules/grouping';
import { isBenchmarkGroupingType } from '@/workout/rules/isBenchmarkGroupingType';
import type { Exercise, TrackedSet, WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { controlsOf } from './controls';
import type { ExerciseCardModel, ExerciseMedia, Progress } from './DeckModel';
import { isFirstSideDone, isTimedGroup } from './exerciseClock';
import { setIndexOf, setsOf, shownExercise } from './places';

const { CIRCUIT, EMOM, REP_MAX, ROUNDS, TABATA } = ExerciseGroupingTypes;

type Place = {
  /** The set that the card shows, from 0. */
  set?: number;
  round?: number;
  isSecondSide?: boolean;
  /** The strip names the set or round, instead of how many there are. */
  isCounted?: boolean;
};

/** An exercise with all that its card shows. */
export function exerciseCard(
  view: PlayerView,
  slot: WorkoutExercise,
  now: number,
  place: Place = {},
): ExerciseCardModel {
  const { host, store, state } = view;
  const { workoutStarted, currentActiveRound } = store.workoutInProgress;
  const { set = setIndexOf(view, slot), round = currentActiveRound } = place;
  const { isSecondSide = isFirstSideDone(view, slot) } = place;
  const exercise = shownExercise(view, slot);
  const type = getGroupingTypeForWorkoutExercise(slot);
  const isRound = shouldUseRoundsWorkoutFlowFor(slot);
  const summary = summaryOf(view, slot, { isSecondSide, set });
  const isBesideRest = state.rest?.place === 'panel';
  const number = (type === ROUNDS || type === CIRCUIT ? round : set) + 1;

  return {
    kind: 'exercise',
    workoutExercise: slot,
    exercise,
    media: mediaOf(exercise, host.offline),
    isMirrored: !!exercise.requires_both_sides && isSecondSide,
    summary: summariseSets(summary).toUpperCase(),
    upNextSummary: summariseSets({
      ...summary,
      asMaxReps: false,
      ...(place.isCounted && { current: isRound ? round : set }),
    })
      .toUpperCase()
      // A number in words ends with a space of its own.
      .replace('  ', ' '),
    progress: workoutStarted ? progressOf(view, slot, { set, round }) : null,
    canMinimise: workoutStarted && type !== EMOM && type !== CIRCUIT && type !== TABATA,
    toBeat: toBeat(view, slot, exercise),
    incline: slot.incline ?? null,
    rpe: rpeOf(setsOf(view, slot), set),
    canSwap: canSwap(slot) && !host.workoutCompleted && !host.offline,
    canLog: workoutStarted && canLog(view, slot),
    isOffline: !!host.offline,
    controls: workoutStarted && !isBesideRest ? controlsOf(view, slot, now) : null,
    startsFromRest: isBesideRest && type !== ExerciseGroupingTypes.FOR_TIME,
    testID: [exercise.name, getTrainerDisplayName(host.workout.trainer), String(number)]
      .map(beUnitTypeFormat)
      .join('_'),
    roundTestID: `roundView${round + 1}`,
  };
}

export const mediaOf = (exercise: Exercise, isOffline?: boolean): ExerciseMedia => {
  const address = (path?: string | null) =>
    (path && isOffline ? savedFileAddress(path) : path) || undefined;
  return {
    video: address(exercise.video),
    firstFrame: address(exercise.video_first_frame),
    thumbnail: address(exercise.thumbnail),
  };
};

// No arrow function: on phones the engine would take the default of `set` for a setter.
export function summaryOf(
  view: PlayerView,
  slot: WorkoutExercise,
  { isSecondSide = false, set = setIndexOf(view, slot) }: Pick<Place, 'isSecondSide' | 'set'> = {},
) {
  return {
    sets: summarisedSets(setsOf(view, slot), slot, set),
    exerciseType: slot.exercise_type,
    requiresBothSides: shownExercise(view, slot).requires_both_sides,
    sidesInTurn: view.store.workoutInProgress.workoutStarted,
    isSecondSide,
    isTimed: isTimedGroup(slot),
    grouping: slot.workout_group?.grouping_type,
    rounds: slot.workout_group?.number_of_rounds,
    asMaxReps: true,
    workoutExercise: slot,
  };
}

/** On the way to a rep max each set has other reps, and is named alone. */
const summarisedSets = (sets: TrackedSet[], slot: WorkoutExercise, set: number) =>
  getGroupingTypeForWorkoutExercise(slot) === REP_MAX
    ? sets.slice(Math.min(set, sets.length - 1)).slice(0, 1)
    : sets;

export function progressOf(
  view: PlayerView,
  slot: WorkoutExercise,
  { set, round }: { set: number; round: number },
): Progress | null {
  if (shouldUseRoundsWorkoutFlowFor(slot)) return { kind: 'round', round };
  const count = setsOf(view, slot).length;
  const isAlone = getGroupingTypeForWorkoutExercise(slot) === REP_MAX && count < 2;
  return isAlone ? null : { kind: 'sets', count, active: set };
}

function toBeat({ host, store }: PlayerView, slot: WorkoutExercise, { id }: Exercise) {
  if (!host.isPostGuideBenchmark || !isBenchmarkGroupingType(slot)) return null;
  const type = getGroupingTypeForWorkoutExercise(slot);
  const best = getBenchmarkPersonalBest(store.exercises.benchmarkHistory[id], type);
  return best ? getPBToBeatText(type, best) : null;
}

/** How hard the set in progress should feel. A single set tells it also when it is done. */
const rpeOf = (sets: TrackedSet[], set = -1) =>
  (sets.length === 1 ? sets[0] : sets[set])?.rpe ?? null;

export const canSwap = ({ allow_alternative, workout_group: group, incline }: WorkoutExercise) =>
  !!allow_alternative && !group?.use_workout_exercise_times && !incline;

/** Weights are written down of sets without a time. */
function canLog(view: PlayerView, slot: WorkoutExercise) {
  const type = getGroupingTypeForWorkoutExercise(slot);
  const isWithoutWeights =
    !!slot.workout_group?.use_workout_exercise_times ||
    slot.rpe_type === 'cardio' ||
    hideWeightTrackerForWorkoutExercise(slot);
  const isTimed =
    isTimedGroup(slot) || canUseTimeForBenchmarkExercise(slot) || !!setsOf(view, slot)[0]?.time;
  return !isWithoutWeights && !isTimed && type !== EMOM && type !== CIRCUIT;
}

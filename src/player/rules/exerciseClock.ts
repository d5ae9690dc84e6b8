import { ExerciseGroupingTypes } from '@/workout/enums';
import { canUseTimeForBenchmarkExercise } from '@/workout/rules/benchmarkCards';
import {
  canUseTimerUntilGroupFinishesFor,
  getGroupingTypeForWorkoutExercise,
} from '@/workout/rules/grouping';
import type { WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import type { Timing } from './DeckModel';
import { setIndexOf, setsOf, shownExercise } from './places';

const { EMOM, TABATA } = ExerciseGroupingTypes;

// How an exercise uses its clock.

export const isBenchmark = (slot: WorkoutExercise) =>
  getGroupingTypeForWorkoutExercise(slot).includes('BENCHMARK');

/** Sets that start by themselves and end with their time. */
export const isTimedGroup = (slot: WorkoutExercise) => !!slot.workout_group?.is_timed;

/** Work and rest in turns, until she goes on. */
export const isHiit = (slot: WorkoutExercise) =>
  !isTimedGroup(slot) && !!slot.rest_between_exercise;

/** The set in progress; the last one when all are done. */
export const currentSet = (view: PlayerView, slot: WorkoutExercise) => {
  const sets = setsOf(view, slot);
  return sets[Math.min(setIndexOf(view, slot), sets.length - 1)];
};

export const hasTimedSet = (view: PlayerView, slot: WorkoutExercise) =>
  !!currentSet(view, slot)?.time;

/** Has a time to show: that of its set, or of its whole group. */
export const isTimedExercise = (view: PlayerView, slot: WorkoutExercise) =>
  canUseTimerUntilGroupFinishesFor(slot) || hasTimedSet(view, slot);

/** A group whose clock gives the pace leaves none to its exercises. */
const isPacedByGroup = ({ state }: PlayerView) =>
  state.group !== null && state.group.kind !== 'forTime';

/** The seconds after which the set is over; null when the clock doesn't end it. */
export function secondsOfSet(view: PlayerView, slot: WorkoutExercise): number | null {
  if (isPacedByGroup(view)) return null;
  if (isTimedGroup(slot)) {
    const time = slot.workout_group?.use_workout_exercise_times
      ? slot.active_time
      : currentSet(view, slot)?.time;
    return time || null;
  }
  return (canUseTimeForBenchmarkExercise(slot) && setsOf(view, slot)[0]?.time) || null;
}

/** The time that is shown of an exercise. */
export function setTiming(view: PlayerView, slot: WorkoutExercise): Timing {
  const seconds = secondsOfSet(view, slot);
  return { clock: view.state.setClock, until: seconds, total: seconds ?? 0 };
}

/** Whether the clock of the exercise starts without her. */
export const startsByItself = (view: PlayerView, slot: WorkoutExercise) =>
  isTimedGroup(slot) && !isPacedByGroup(view);

/** Whether she does one side after the other, each for the whole time. */
export function isDoneInSides(view: PlayerView, slot: WorkoutExercise) {
  const type = getGroupingTypeForWorkoutExercise(slot);
  const isTimed = isTimedGroup(slot) || !!setsOf(view, slot)[0]?.time;
  return (
    !!shownExercise(view, slot).requires_both_sides &&
    isTimed &&
    !isBenchmark(slot) &&
    type !== TABATA &&
    type !== EMOM
  );
}

export const isFirstSideDone = ({ store }: PlayerView, { id }: WorkoutExercise) =>
  !!store.workoutInProgress.eachSideExerciseMap[id];

/** The phase of a HIIT exercise after so many seconds, and when it ends. */
export function phaseAt({ active_time, rest_time }: WorkoutExercise, seconds: number) {
  const work = active_time ?? 0;
  const period = work + (rest_time ?? 0);
  if (period <= 0) return { isRest: false, endsAt: 0 };
  const start = Math.floor(seconds / period) * period;
  const isRest = seconds - start >= work;
  return { isRest, endsAt: start + (isRest ? period : work) };
}

import { ExerciseGroupingTypes } from '@/workout/enums';
import { noRestBetweenExerciseForGroup } from '@/workout/rules/exerciseGroups';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { PlayerView } from '../engine/PlayerState';
import { isBenchmark } from './exerciseClock';
import {
  backToBack,
  currentExercise,
  isLastOfGroup,
  isSameGroup,
  nextExercise,
  setIndexOf,
  setsOf,
} from './places';

const { CIRCUIT, EMOM, ROUNDS, TABATA } = ExerciseGroupingTypes;

/** The seconds of rest that follow the set in progress, asked before it is marked as done. */
export function restAfterSet(view: PlayerView, isLastSet = isOnLastSet(view)) {
  const slot = currentExercise(view);
  const type = getGroupingTypeForWorkoutExercise(slot);
  const { disableRestTimer } = view.store.offlineData.workoutInProgressSettings;
  if (disableRestTimer && type !== TABATA) return 0;
  if (type === EMOM || type === CIRCUIT || isBenchmark(slot)) return 0;
  if (noRestBetweenExerciseForGroup(slot.exercise_group)) return 0;
  return Math.max(0, lengthOfRest(view, isLastSet) ?? 0);
}

export function isOnLastSet(view: PlayerView) {
  const slot = currentExercise(view);
  return setIndexOf(view, slot) + 1 >= setsOf(view, slot).length;
}

function lengthOfRest(view: PlayerView, isLastSet: boolean) {
  const slot = currentExercise(view);
  const group = slot.workout_group;
  const pair = backToBack(view, slot);
  if (pair && !pair.isLast) return 0;
  if (!isLastSet) return slot.rest_time ?? group?.rest_between_sets;

  const next = nextExercise(view);
  if (next && !isSameGroup(view, slot, next)) return group?.rest_between_rounds;
  if (getGroupingTypeForWorkoutExercise(slot) === ROUNDS && !pair) {
    if (group?.use_workout_exercise_times && next) return 0;
    if (isLastOfGroup(view, slot)) return group?.rest_between_rounds;
  }
  return group?.rest_between_exercises;
}

import { adjustedSets } from '@/workout/rules/adjustedSets';
import { isCircuitRounds } from '@/workout/rules/exerciseGroups';
import { getAlternativeExercise } from '@/workout/rules/getAlternativeExercise';
import { shouldUseRoundsWorkoutFlowFor } from '@/workout/rules/grouping';
import { findLog } from '@/workout/state/logEntry';
import type { Exercise, WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';

// Where an exercise stands in the workout, and how much of it is done.

export const exerciseAt = ({ host }: PlayerView, index: number) => host.allExercises[index];

export function currentExercise(view: PlayerView): WorkoutExercise {
  return exerciseAt(view, view.state.position.current) ?? view.host.workoutExercise;
}

export const nextExercise = (view: PlayerView) => exerciseAt(view, view.state.position.next);

export const indexOf = ({ host }: PlayerView, { id }: Pick<WorkoutExercise, 'id'>) =>
  host.allExercises.findIndex((slot) => slot.id === id);

export const groupOf = ({ host }: PlayerView, { id }: Pick<WorkoutExercise, 'id'>) =>
  host.exerciseGroups.find(({ exercises }) => exercises.some((slot) => slot.id === id));

export const circuitsOf = ({ host }: PlayerView) =>
  host.exerciseGroups.filter(({ exercises }) => isCircuitRounds(exercises[0]));

/** The exercises of its group; itself alone when the workout does not know it. */
export const groupExercises = (view: PlayerView, slot: WorkoutExercise) =>
  groupOf(view, slot)?.exercises ?? [slot];

export const isSameGroup = (view: PlayerView, a: WorkoutExercise, b: WorkoutExercise) =>
  groupExercises(view, a).some(({ id }) => id === b.id);

export const isFirstOfGroup = (view: PlayerView, slot: WorkoutExercise) =>
  groupExercises(view, slot)[0]?.id === slot.id;

export const isLastOfGroup = (view: PlayerView, slot: WorkoutExercise) =>
  groupExercises(view, slot).at(-1)?.id === slot.id;

/** The place of the first exercise of a group, and that after its last one. */
export function groupBounds(view: PlayerView, slot: WorkoutExercise) {
  const exercises = groupExercises(view, slot);
  const first = indexOf(view, exercises[0] ?? slot);
  return { first, end: first + exercises.length };
}

/** The exercises that are done back to back with this one, and its place among them. */
export function backToBack({ host }: PlayerView, { id }: Pick<WorkoutExercise, 'id'>) {
  const { groups, exerciseIdToGroup, exerciseIdToPosition } = host.backToBackLookup;
  const exercises = groups[exerciseIdToGroup[id] ?? -1];
  const position = exerciseIdToPosition[id];
  if (!exercises || position === undefined) return undefined;
  return { exercises, position, isLast: position === exercises.length - 1 };
}

/** A superset or triset that goes on set by set. In a group that runs in rounds the round decides. */
export const setBySet = (view: PlayerView, slot: WorkoutExercise) =>
  shouldUseRoundsWorkoutFlowFor(slot) ? undefined : backToBack(view, slot);

/** The exercise that she does: her alternative or the planned one. */
export const shownExercise = ({ store, host }: PlayerView, slot: WorkoutExercise) =>
  getAlternativeExercise<Exercise>(
    slot,
    // A saved copy has the exercises with which it was saved.
    host.offline ? null : store.workouts.preferences,
    host.workout.id,
    slot.id,
    slot.exercise_group,
  ) ?? slot.exercise;

export const setsOf = (view: PlayerView, slot: WorkoutExercise) =>
  adjustedSets(slot, shownExercise(view, slot), logOf(view));

export const logOf = ({ store, host }: PlayerView) =>
  findLog(store.exercises.exercises, host.workout.id);

/** How many sets are done: the index of the one to do, or their number. */
export function setIndexOf(view: PlayerView, slot: WorkoutExercise) {
  const { activeSetIndexMap } = view.store.workoutInProgress;
  const done = activeSetIndexMap[slot.exercise_group]?.[slot.id] ?? 0;
  return Math.min(done, setsOf(view, slot).length);
}

export const hasSetsLeft = (view: PlayerView, slot: WorkoutExercise) =>
  setIndexOf(view, slot) < setsOf(view, slot).length;

/** By which groups are remembered. */
export const groupKey = ({ workout_group: group, exercise_group }: WorkoutExercise) =>
  String(group?.id ?? exercise_group);

export const roundsOf = ({ workout_group: group }: WorkoutExercise) => group?.number_of_rounds || 1;

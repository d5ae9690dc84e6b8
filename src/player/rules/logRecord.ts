import type { ExerciseLogRecord } from '@/store/offlineData/exerciseLog';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import { findEntry, placeInLog } from '@/workout/state/logEntry';
import type { ExerciseNote, TrackedSet, WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { isBenchmark } from './exerciseClock';
import { indexOf, logOf, setsOf, shownExercise } from './places';
import { exerciseProps } from './tracking';

const { EMOM } = ExerciseGroupingTypes;

/** What is saved of an exercise. */
export function logRecord(
  view: PlayerView,
  slot: WorkoutExercise,
  logged: { sets: TrackedSet[]; notes: ExerciseNote[] },
  now: number,
): ExerciseLogRecord {
  const exercise = shownExercise(view, slot);
  return {
    ...logged,
    ...placeInLog(slot, exercise),
    setsMeta: { created_at: now },
    exerciseName: exercise.name,
    exerciseIndex: occurrenceOf(view, slot),
    workoutId: view.host.workout.id,
    userWorkoutId: view.host.userWorkout?.id ?? null,
    trackingData: exerciseProps(view, slot),
  };
}

/**
 * Which time the workout has this exercise, from 0. The server keeps one log of each. An alternative comes after all that
 * are planned, with a number of its own that stays when she swaps others.
 */
function occurrenceOf(view: PlayerView, slot: WorkoutExercise) {
  const { id } = shownExercise(view, slot);
  const isPlanned = ({ exercise }: WorkoutExercise) => exercise.id === id;
  if (isPlanned(slot)) return slot.exercise.exerciseIndex ?? 0;
  return view.host.allExercises.filter(isPlanned).length + indexOf(view, slot);
}

/** What the member has written down of an exercise. */
export function loggedEntry(view: PlayerView, slot: WorkoutExercise) {
  const log = logOf(view);
  return log && findEntry(log, placeInLog(slot, shownExercise(view, slot)));
}

/** Her own log of an exercise; null when the player writes it down itself. */
export function ownLogRecord(view: PlayerView, slot: WorkoutExercise, now: number) {
  if (getGroupingTypeForWorkoutExercise(slot) === EMOM || isBenchmark(slot)) return null;
  const entry = loggedEntry(view, slot);
  const notes = entry?.notes ?? [];
  const sets = entry?.sets.length ? entry.sets : setsOf(view, slot);
  return logRecord(view, slot, { sets, notes }, now);
}

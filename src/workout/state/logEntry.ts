import type { ExerciseSlot } from '@/store/offlineData/exerciseLog';
import type { Exercise, ExerciseNote, TrackedSet, WorkoutExercise } from '../types';

export type WorkoutId = number | string;

/** What the member has logged for an exercise of a workout. */
export type ExerciseLogEntry = Omit<ExerciseSlot, 'exerciseId'> & {
  /** Of the exercise. */
  id: number;
  notes: ExerciseNote[];
  sets: TrackedSet[];
  /** In milliseconds: when the sets were first logged or last edited. */
  setsMeta?: { created_at: number };
  completed?: boolean;
  exerciseName?: string;
  /** She has changed it in this workout, and it does not wait to be sent yet. */
  isUnsent?: boolean;
};

export type WorkoutLog = {
  completed: boolean;
  exercises: ExerciseLogEntry[];
};

/** By workout. Only the first log of a list is in use. */
export type WorkoutLogs = Record<string, WorkoutLog[]>;

export type LoggedSlot = ExerciseSlot & { workoutId: WorkoutId };

export const findLog = (logs: WorkoutLogs, workoutId: WorkoutId) => logs[workoutId]?.[0];

/** Where the log has what she does in a slot of the workout: the planned exercise or the one in its place. */
export const placeInLog = (slot: WorkoutExercise, exercise: Exercise): ExerciseSlot => ({
  exerciseId: exercise.id,
  exerciseGroup: slot.exercise_group,
  exerciseType: slot.exercise_type,
  workoutExerciseId: slot.id,
});

export const findEntry = (log: WorkoutLog, slot: ExerciseSlot) =>
  log.exercises.find(
    (entry) =>
      entry.id === slot.exerciseId &&
      entry.exerciseGroup === slot.exerciseGroup &&
      entry.exerciseType === slot.exerciseType &&
      entry.workoutExerciseId === slot.workoutExerciseId,
  );

/** The entry to change; an empty one is added when the exercise has none yet. */
export function entryOf(logs: WorkoutLogs, slot: LoggedSlot) {
  const log = findLog(logs, slot.workoutId) ?? addLog(logs, slot.workoutId);
  return findEntry(log, slot) ?? addEntry(log, slot);
}

/** The same for a change that the member makes, which has to be sent. */
export function editedEntry(logs: WorkoutLogs, slot: LoggedSlot) {
  const entry = entryOf(logs, slot);
  entry.isUnsent = true;
  return entry;
}

function addLog(logs: WorkoutLogs, workoutId: WorkoutId) {
  const log: WorkoutLog = { completed: false, exercises: [] };
  logs[workoutId] = [log];
  return log;
}

function addEntry(log: WorkoutLog, slot: ExerciseSlot) {
  const { exerciseId: id, exerciseGroup, exerciseType, workoutExerciseId } = slot;
  const place = { id, exerciseGroup, exerciseType, workoutExerciseId };
  const entry: ExerciseLogEntry = { ...place, notes: [], sets: [] };
  log.exercises.push(entry);
  return entry;
}

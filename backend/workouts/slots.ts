import type { ExerciseSet, WorkoutExercise } from '../../src/workout/types';
import { type ExerciseKey, exercises } from '../exercises/exercises';
import { techniques } from './descriptions';

/** An exercise in a group, before it has its place in a workout. */
export type Slot = Omit<WorkoutExercise, 'id' | 'order' | 'exercise_group' | 'workout_group'>;

type Details = {
  sets?: number;
  /** In kilograms. */
  weight?: number;
  /** Effort from 1 to 10. */
  rpe?: number;
  incline?: number;
};

const slot = (key: ExerciseKey, sets: ExerciseSet[], incline: number | null = null): Slot => ({
  exercise: exercises[key],
  allow_alternative: true,
  exercise_type: null,
  exercise_type_description: null,
  incline,
  rpe_type: exercises[key].muscle_group.name === 'Full body' ? 'cardio' : 'weights',
  sets: sets.map((set, place) => ({ order: place + 1, ...set })),
});

const repeated = (times: number, set: ExerciseSet) => Array.from({ length: times }, () => set);

/** Sets of so many reps, or of a range as [8, 12]. */
export function reps(
  key: ExerciseKey,
  count: number | [from: number, to: number],
  { sets = 1, weight = 0, rpe, incline }: Details = {},
) {
  const [from, to = null] = [count].flat();
  const set = { reps: from, max_reps: to, time: null, weight, weight_unit: 'kg', rpe: rpe ?? null };
  return slot(key, repeated(sets, set), incline);
}

/** Sets against the clock. */
export const seconds = (key: ExerciseKey, time: number, { sets = 1, rpe, incline }: Details = {}) =>
  slot(key, repeated(sets, { reps: null, time, weight: 0, rpe: rpe ?? null }), incline);

const done = (technique: keyof typeof techniques, planned: Slot): Slot => ({
  ...planned,
  exercise_type: technique,
  exercise_type_description: techniques[technique],
});

/** Two exercises back to back. */
export const superset = (first: Slot, second: Slot) =>
  [first, second].map((planned) => done('SUPERSET', planned));

/** Three exercises back to back. */
export const triset = (first: Slot, second: Slot, third: Slot) =>
  [first, second, third].map((planned) => done('TRISET', planned));

/** Each set has other reps, as on a ladder or on the way to a best. */
export const steps = (key: ExerciseKey, counts: number[], weight = 0) =>
  slot(
    key,
    counts.map((count) => ({ reps: count, weight, weight_unit: 'kg' })),
  );

/** Fewer reps in each set of a pyramid, more in those of a reverse one. */
export const pyramid = (key: ExerciseKey, counts: number[], weight?: number) =>
  done(
    (counts[0] ?? 0) > (counts.at(-1) ?? 0) ? 'PYRAMID_SET' : 'REVERSE_PYRAMID_SET',
    steps(key, counts, weight),
  );

/** A set that goes on with less weight when the strength ends. */
export const dropset = (key: ExerciseKey, counts: number[], sets: number) =>
  done(
    'DROPSET',
    slot(
      key,
      repeated(sets, { reps: counts[0], sub_sets: counts.map((count) => ({ reps: count })) }),
    ),
  );

export const untilFailure = (key: ExerciseKey, count: number, sets: number) =>
  done('UNTIL_FAILURE', reps(key, count, { sets }));

/** As long as she can: the clock counts up. */
export const holdUntilFailure = (key: ExerciseKey) =>
  done('UNTIL_FAILURE', slot(key, [{ reps: null, time: null, weight: 0 }]));

/** Work and rest in turns, for as long as she likes. */
export const intervals = (key: ExerciseKey, work: number, rest: number): Slot => ({
  ...slot(key, [{ reps: null, time: work }]),
  active_time: work,
  rest_time: rest,
  rest_between_exercise: rest,
});

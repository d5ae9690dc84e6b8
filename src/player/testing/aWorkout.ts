import type { TrackedSet, Workout, WorkoutExercise, WorkoutGroupInfo } from '@/workout/types';

// Workouts for tests. Exercises are named A, B, C, and a test names only what matters to it. Lengths are in seconds.

type Slot = Omit<WorkoutExercise, 'id' | 'exercise_group'> & { name: string };
export type Group = { info: WorkoutGroupInfo; slots: Slot[] };

type Sets = {
  sets?: number;
  /** Of each set. */
  time?: number;
  /** Between sets. */
  rest?: number;
  bothSides?: boolean;
};

const setsOf = ({ sets = 1, time }: Sets): TrackedSet[] =>
  Array.from({ length: sets }, () => (time ? { time } : { reps: 10 }));

const slot = (name: string, wish: Sets = {}, more: Partial<Slot> = {}): Slot => ({
  name,
  exercise: { id: 0, name, requires_both_sides: wish.bothSides },
  sets: setsOf(wish),
  ...more,
});

const names = (count: number) => [...'ABCDEFGHIJ'].slice(0, count);

export const group = (info: WorkoutGroupInfo, ...slots: Slot[]): Group => ({ info, slots });

/** Set by set, without a clock. */
export const plain = (name: string, wish: Sets = {}) =>
  group({ rest_between_sets: wish.rest }, slot(name, wish));

/** Sets that start and end by themselves. */
export const timed = (name: string, wish: Sets = {}) =>
  group({ is_timed: true, rest_between_sets: wish.rest }, slot(name, { time: 30, ...wish }));

export const superset = (first: string, second: string, wish: Sets = {}) =>
  group(
    { rest_between_sets: wish.rest },
    ...[first, second].map((name) => slot(name, wish, { exercise_type: 'SUPERSET' })),
  );

export const triset = (first: string, second: string, third: string, wish: Sets = {}) =>
  group(
    { rest_between_sets: wish.rest },
    ...[first, second, third].map((name) => slot(name, wish, { exercise_type: 'TRISET' })),
  );

export const hiit = (name: string, work: number, rest: number) =>
  group(
    {},
    slot(name, { time: work }, { active_time: work, rest_time: rest, rest_between_exercise: rest }),
  );

type Rounds = { rounds?: number; rest?: number };

const inRounds =
  (grouping_type: string, info: WorkoutGroupInfo = {}, sets: Sets = {}) =>
  (count: number, { rounds, rest }: Rounds = {}) =>
    group(
      {
        grouping_type,
        number_of_rounds: rounds,
        rest_between_exercises: rest,
        rest_between_rounds: rest,
        ...info,
      },
      ...names(count).map((name) => slot(name, sets)),
    );

export const emom = inRounds('EMOM');
export const rounds = inRounds('ROUNDS');
export const tabata = inRounds('TABATA', { is_timed: true }, { time: 20 });
export const forTime = inRounds('FOR_TIME');
export const circuit = (count: number, limit: number, rest = 0) =>
  inRounds('CIRCUIT', { circuit_time_limit: limit })(count, { rest });

/** Sixty seconds for as many reps as she can, as long as she can hold on, or a weight for ten reps. */
export const benchmark = (measure: 'TIME' | 'REPS' | 'WEIGHT', name = 'A') => {
  const info = { grouping_type: `BENCHMARK_${measure}` };
  if (measure !== 'TIME') return group(info, slot(name, measure === 'REPS' ? { time: 60 } : {}));
  return group(info, slot(name, {}, { exercise_type: 'UNTIL_FAILURE', sets: [{}] }));
};

export const repMax = (reps: number[], rest = 0) =>
  group(
    { grouping_type: 'REP_MAX', number_of_rep_max: reps.at(-1), rest_between_sets: rest },
    slot('A', {}, { sets: reps.map((count) => ({ reps: count })) }),
  );

export const optional = ({ info, slots }: Group): Group =>
  group({ ...info, optional: true }, ...slots);

/** The group under a name, from which its key follows. */
export const named = (name: string, { info, slots }: Group): Group =>
  group({ ...info, name }, ...slots);

export const finisher = (name = 'F') =>
  named('Finisher', group({ grouping_type: 'FINISHER' }, slot(name)));
export const warmUp = (name = 'W') => named('Warm Up', group({}, slot(name)));

/** Circuits are numbered, other groups get a letter. */
function withNames(groups: Group[]): Group[] {
  let circuits = 0;
  return groups.map((one, place) => {
    if (one.info.name) return one;
    const isCircuit = one.info.grouping_type === 'CIRCUIT';
    if (isCircuit) circuits += 1;
    return named(isCircuit ? `Circuit ${circuits}` : `Group ${place + 1}`, one);
  });
}

export function aWorkout(...groups: Group[]): Workout & { exercises: WorkoutExercise[] } {
  const exercises = withNames(groups)
    .flatMap(({ info, slots }, place) =>
      slots.map(({ name: _name, ...planned }) => ({
        ...planned,
        exercise_group: (info.name ?? '').toUpperCase().replaceAll(' ', '_'),
        workout_group: { id: place + 1, ...info },
      })),
    )
    .map((planned, place) => ({
      id: place + 1,
      order: place + 1,
      ...planned,
      exercise: { ...planned.exercise, id: 100 + place },
    }));
  return { id: 1, name: 'Test', trainer: { id: 7, first_name: 'Derud' }, exercises };
}

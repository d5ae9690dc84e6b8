/*
 * Describes how the exercises of a workout are grouped, timed and rested. Each builder passes its
 * slots and its differences to one shared function, which fills in the defaults. Rests and time
 * limits are in seconds, while callers of circuit give minutes. The grouping types are the keys
 * under which the app's explanations are stored.
 */
import type { WorkoutGroupInfo } from '../../src/workout/types';
import type { Slot } from './slots';

/** A group of a workout: how its exercises are done, and which they are. */
export type Group = { info: Omit<WorkoutGroupInfo, 'id'> & { name: string }; slots: Slot[] };

/**
 * An argument may be one slot or a list of slots, so a helper that returns several can be passed
 * without spreading.
 */
type Slots = (Slot | Slot[])[];

/**
 * The given info is spread last, so it wins over the defaults. flat() opens one level of lists,
 * which is as deep as Slots allows.
 */
const group = (name: string, slots: Slots, info: Omit<WorkoutGroupInfo, 'id' | 'name'> = {}) =>
  ({
    info: {
      name,
      grouping_type: null,
      optional: false,
      is_timed: false,
      number_of_rounds: null,
      number_of_rep_max: null,
      circuit_time_limit: null,
      rest_between_sets: 45,
      rest_between_exercises: 60,
      rest_between_rounds: 60,
      use_workout_exercise_times: false,
      can_finish_to_complete_group: false,
      ...info,
    },
    slots: slots.flat(),
  }) satisfies Group;

/**
 * Spread it before a group's own rests: circuit sets 60 seconds between rounds after it, and the
 * other order would undo that.
 */
const NO_REST = { rest_between_sets: 0, rest_between_exercises: 0, rest_between_rounds: 0 };

export const warmUp = (...slots: Slots) => group('Warm Up', slots, { ...NO_REST, is_timed: true });

/** The main part: set by set, exercise by exercise. */
export const sets = (...slots: Slots) => group('Workout', slots);

/** The same against the clock. */
export const timedSets = (...slots: Slots) =>
  group('Workout', slots, { is_timed: true, rest_between_sets: 20, rest_between_exercises: 20 });

/**
 * Sets keep the default rest of 45 seconds.
 */
export const abs = (...slots: Slots) => group('Abs', slots, { rest_between_exercises: 30 });

/** All exercises in a row, several times. */
export const rounds = (count: number, ...slots: Slots) =>
  group('Rounds', slots, {
    grouping_type: 'ROUNDS',
    number_of_rounds: count,
    rest_between_sets: 0,
    rest_between_exercises: 15,
  });

/** As many rounds as fit into the minutes. A workout has up to four circuits. */
export const circuit = (number: 1 | 2 | 3 | 4, minutes: number, ...slots: Slots) =>
  group(`Circuit ${number}`, slots, {
    ...NO_REST,
    grouping_type: 'CIRCUIT',
    circuit_time_limit: minutes * 60,
    rest_between_rounds: 60,
  });

/**
 * There is no rest here because what is left of each minute is the rest.
 */
export const emom = (count: number, ...slots: Slots) =>
  group('EMOM', slots, { ...NO_REST, grouping_type: 'EMOM', number_of_rounds: count });

/**
 * Sets just the rests. The 20 seconds of work must come from the slots: two rounds of four such
 * exercises make 160 seconds of work and 70 of rest.
 */
export const tabata = (count: number, ...slots: Slots) =>
  group('Tabata', slots, {
    grouping_type: 'TABATA',
    number_of_rounds: count,
    is_timed: true,
    rest_between_sets: 10,
    rest_between_exercises: 10,
    rest_between_rounds: 10,
  });

export const ladders = (...slots: Slots) =>
  group('Ladders', slots, { grouping_type: 'LADDERS', rest_between_sets: 20 });

/**
 * Every round repeats the slots, so 5 rounds of 10 squats and 10 pulses make 100 reps.
 */
export const forTime = (count: number, ...slots: Slots) =>
  group('For Time', slots, {
    ...NO_REST,
    grouping_type: 'FOR_TIME',
    number_of_rounds: count,
    can_finish_to_complete_group: true,
  });

/**
 * 'WEIGHT' becomes the name "Benchmark Weight" and the type BENCHMARK_WEIGHT.
 */
export const benchmark = (measure: 'WEIGHT' | 'REPS' | 'TIME', ...slots: Slots) =>
  group(`Benchmark ${measure[0]}${measure.slice(1).toLowerCase()}`, slots, {
    grouping_type: `BENCHMARK_${measure}`,
    rest_between_exercises: 120,
  });

/** Heavier each set, down to the last one of so many reps. */
export const repMax = (count: number, ...slots: Slots) =>
  group('Rep Max', slots, {
    grouping_type: 'REP_MAX',
    number_of_rep_max: count,
    rest_between_sets: 90,
  });

export const finisher = (...slots: Slots) =>
  group('Finisher', slots, {
    grouping_type: 'FINISHER',
    optional: true,
    is_timed: true,
    rest_between_sets: 10,
    rest_between_exercises: 10,
    can_finish_to_complete_group: true,
  });

/**
 * The stretch-routine route looks for this grouping type to tell whether a workout brings its own
 * stretches.
 */
export const stretchAndRecover = (...slots: Slots) =>
  group('Stretch and Recover', slots, {
    ...NO_REST,
    grouping_type: 'STRETCH_AND_RECOVER',
    optional: true,
    is_timed: true,
  });

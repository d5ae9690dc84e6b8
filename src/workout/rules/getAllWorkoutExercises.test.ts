/*
 * Runs `getAllWorkoutExercises` on small workouts and looks at the lists, groups and lookups it
 * returns. `flatten` covers the online case: its input is frozen deeply, so a rule that wrote to
 * the store's records would throw, and each slot is offered the same `logged` sets. `aGroup`
 * builds slots from technique names alone, and `idsOf` reduces the result to ids, where a nested
 * array means exercises done back to back. The offline test calls the function directly, since it
 * needs saved workouts.
 */
import { aSlot } from '../testing/aSlot';
import type { WorkoutExercise } from '../types';
import { getAllWorkoutExercises } from './getAllWorkoutExercises';

const planned = [{ reps: 12 }];
const logged = [{ reps: 10, savedToDB: true }];

/** As the store holds its records. */
function freeze<Value extends object>(value: Value): Value {
  // Parts are frozen before the whole, since `Object.freeze` reaches only one level. A record that
  // contains itself would recurse without end.
  for (const part of Object.values(value)) if (part && typeof part === 'object') freeze(part);
  return Object.freeze(value);
}

const flatten = (
  grouped: WorkoutExercise[][],
  params: Parameters<typeof getAllWorkoutExercises>[0] = {},
) => getAllWorkoutExercises(params, freeze({ raw: { id: 7 }, grouped }), {}, () => logged);

/** The exercises of a group, by their techniques, with ids from 1. */
const aGroup = (...types: (string | null)[]) =>
  types.map((exercise_type, i) => aSlot({ id: i + 1, exercise_type, sets: planned }));

const idsOf = (entries: (WorkoutExercise | WorkoutExercise[])[] = []) =>
  entries.map((entry) => (Array.isArray(entry) ? entry.map(({ id }) => id) : entry.id));

test.each([
  [
    'pairs and triples',
    ['SUPERSET', null, 'TRISET', null, 'DROPSET', null],
    [[1, 2], [3, 4, 5], 6],
  ],
  ['two supersets in a row are one pair', ['SUPERSET', 'SUPERSET'], [[1, 2]]],
  ['a triset that lacks its third', [null, 'TRISET', null], [1, [2, 3]]],
  ['a superset that lacks its second', [null, 'SUPERSET'], [1, 2]],
])('back to back: %s', (_what, types, entries) => {
  const { allExercises, exerciseGroups, backToBackLookup } = flatten([aGroup(...types)]);
  // The lookups number only the joined entries, so single exercises do not count: in `[1, [2, 3]]`
  // exercise 2 has group 0 and position 0.
  const joined = entries.filter((entry) => Array.isArray(entry));

  expect(idsOf(exerciseGroups[0]?.repetitions[0])).toEqual(entries);
  expect(idsOf(allExercises)).toEqual(entries.flat());
  expect(idsOf(backToBackLookup.groups)).toEqual(joined);
  for (const [index, ids] of joined.entries()) {
    for (const [position, id] of ids.entries()) {
      expect(backToBackLookup.exerciseIdToGroup[id]).toBe(index);
      expect(backToBackLookup.exerciseIdToPosition[id]).toBe(position);
    }
  }
  // An exercise done alone must have no key at all: the first case gives five keys for six
  // exercises.
  expect(Object.keys(backToBackLookup.exerciseIdToGroup)).toHaveLength(joined.flat().length);
});

test('logged sets take the place of the planned ones, except those of a benchmark', () => {
  // Any grouping type that contains BENCHMARK keeps its planned sets, though `getSets` would offer
  // logged ones here too.
  const plank = aSlot({ sets: planned, workout_group: { grouping_type: 'BENCHMARK_TIME' } });
  const { allExercises, exerciseGroups } = flatten([[aSlot({ sets: planned }), plank]]);
  expect(allExercises.map((slot) => slot.sets)).toEqual([logged, planned]);
  expect(exerciseGroups[0]?.exercises.map((slot) => slot.sets)).toEqual([logged, planned]);
});

test('the places of one exercise are told apart', () => {
  const [squat, lunge] = [{ id: 5 }, { id: 6 }];
  const groups = [
    [aSlot({ exercise: squat })],
    [lunge, squat].map((exercise) => aSlot({ exercise })),
  ];
  // The count runs on across groups: squat gets 0, lunge 0, and the second squat 1.
  expect(flatten(groups).allExercises.map((slot) => slot.exercise.exerciseIndex)).toEqual([
    0, 0, 1,
  ]);
});

test.each([
  ['while it runs', false, ['WARM_UP', 'WORKOUT', 'FINISHER']],
  ['once it is complete', true, ['WARM_UP', 'WORKOUT']],
])('a skipped finisher %s', (_when, workoutCompleted, keys) => {
  const groups = ['WARM_UP', 'WORKOUT', 'FINISHER'].map((key) => [aSlot({ exercise_group: key })]);
  const userWorkout = { skipped_finisher: true };
  // The empty group at the end must vanish in both cases, whether or not anything was skipped.
  const { exerciseGroups } = flatten([...groups, []], { workoutCompleted, userWorkout });
  expect(exerciseGroups.map((group) => group.exerciseGroup)).toEqual(keys);
});

test('offline the workout is read from the device', () => {
  const online = { raw: { id: 7 }, grouped: [[aSlot({ id: 1 })]] };
  const saved = { 7: { exercises: [[aSlot({ id: 2 })]] } };
  const idsFor = (id: number) =>
    getAllWorkoutExercises(
      { offline: true, workout: { id } },
      online,
      saved,
      () => [],
    ).allExercises.map((slot) => slot.id);
  // Workout 8 has no copy on the device, so the result is empty and does not fall back to the
  // online exercises.
  expect([idsFor(7), idsFor(8)]).toEqual([[2], []]);
});

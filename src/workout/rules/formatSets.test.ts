import { formatSets, type SetSummary, summariseSets } from './formatSets';

const reps = (...counts: number[]) => counts.map((count) => ({ reps: count }));
const times = (...seconds: number[]) => seconds.map((time) => ({ time }));
const withOwnTime = (active_time: number) => ({
  active_time,
  workout_group: { use_workout_exercise_times: true },
});

test.each<[string, SetSummary]>([
  ['3 Sets | 12 Reps Each Side', { sets: reps(12, 12, 12), requiresBothSides: true }],
  ['1 Set | 8-12 Reps', { sets: [{ reps: 8, max_reps: 12 }] }],
  ['SET TWO  | 12 Reps', { sets: reps(12, 12), current: 1 }],
  ['ROUND ONE  | 12 Reps', { sets: reps(12), current: 0, grouping: 'CIRCUIT' }],
  ['1 Set | 1 Minute 30 Seconds', { sets: times(90) }],
  ['8 ROUNDS | 20 Seconds', { sets: times(20), grouping: 'TABATA', rounds: 8 }],
  [
    '1 Set | 12, 10, 8 Reps (Drop-Set)',
    { sets: [{ sub_sets: reps(12, 10, 8) }], exerciseType: 'DROPSET' },
  ],
  ['3 Sets | 12, 10, 8 Reps (Pyramid-Set)', { sets: reps(12, 10, 8), exerciseType: 'PYRAMID_SET' }],
  [
    '3 Sets | 1, 2,  Minutes (Pyramid-Set)',
    { sets: times(60, 120, 30), exerciseType: 'PYRAMID_SET' },
  ],
  ['1 Set | 12 Reps Till Failure', { sets: reps(12), exerciseType: 'UNTIL_FAILURE' }],
  ['1 Set | 5, 5 Reps', { sets: reps(5), grouping: 'LADDERS' }],
  ['3 Sets | 2, 4, 6 Reps', { sets: reps(2, 4, 6), grouping: 'LADDERS' }],
  ['6 Sets | 2, 4... 10, 12 Reps', { sets: reps(2, 4, 6, 8, 10, 12), grouping: 'LADDERS' }],
  ['5 REPS', { sets: reps(5, 3), grouping: 'REP_MAX' }],
  ['0 Set | ', { sets: [], grouping: 'REP_MAX' }],
  ['2 Sets', { sets: [{ reps: null }, { reps: null }], grouping: 'REP_MAX' }],
  [
    '1 Set | 12, 8 Reps (Drop-Set)',
    { sets: [{ sub_sets: [{ reps: 12 }, { reps: null }, { reps: 8 }] }], exerciseType: 'DROPSET' },
  ],
  ['1 Set | Max Reps', { sets: times(60), grouping: 'BENCHMARK_REPS', asMaxReps: true }],
  ['1 Set | 45 Seconds', { sets: times(60), workoutExercise: withOwnTime(45) }],
  [
    '2 Sets | 12, 10 Reps 45 Seconds (Pyramid-Set)',
    { sets: reps(12, 10), exerciseType: 'PYRAMID_SET', workoutExercise: withOwnTime(45) },
  ],
  [
    '2 Sets | 45 Seconds (Pyramid-Set)',
    { sets: times(60, 30), exerciseType: 'PYRAMID_SET', workoutExercise: withOwnTime(45) },
  ],
])('%s', (text, summary) => {
  expect(summariseSets(summary)).toBe(text);
});

test.each<[string, Partial<SetSummary>]>([
  [' Second Side', { isSecondSide: true }],
  [' First Side', {}],
  [' Each Side', { sidesInTurn: false }],
  [' Each Side', { grouping: 'EMOM' }],
  [' Each Side', { sets: reps(12) }],
  [' First Side', { sets: reps(12), isTimed: true }],
  ['', { grouping: 'BENCHMARK_TIME' }],
])('sides in turn:%s %j', (side, changes) => {
  const text = summariseSets({
    sets: times(30),
    requiresBothSides: true,
    sidesInTurn: true,
    ...changes,
  });
  expect(text.match(/ \w+ Side$/)?.[0] ?? '').toBe(side);
});

test('all values in a row', () => {
  const exercise = withOwnTime(20);
  expect(
    formatSets([{}], 'SUPERSET', true, true, 1, true, 0, true, true, 'ROUNDS', 3, false, exercise),
  ).toBe('ROUND TWO  | 20 Seconds Second Side (Super-Set)');
});

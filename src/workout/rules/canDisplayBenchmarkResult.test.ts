import { canDisplayBenchmarkResult } from './canDisplayBenchmarkResult';

const slot = (grouping_type: string, number_of_rep_max?: number) => ({
  sets: [{ reps: 8 }],
  workout_group: { grouping_type, number_of_rep_max },
});
const competition = { workout_colour: 'COMPETITION_CHALLENGE' };

test.each([
  ['no workout', undefined, false],
  ['a benchmark without exercises', { is_benchmark: true, exercises: [] }, false],
  ['an ordinary workout', { exercises: [slot('ROUNDS')] }, false],
  ['one benchmark exercise', { exercises: [slot('ROUNDS'), slot('BENCHMARK_REPS')] }, true],
  ['a rep-max set', { exercises: [slot('REP_MAX', 8)] }, true],
  ['a rep-max group without such a set', { exercises: [slot('REP_MAX', 6)] }, false],
  ['a competition without an earlier result', competition, false],
  ['a competition with one', { ...competition, compareBenchmarkForWorkout: 4 }, true],
])('a result can be shown for %s: %p', (_what, workout, canShow) => {
  expect(canDisplayBenchmarkResult(workout).canShow).toBe(canShow);
});

import { aSlot, aSlotOf } from '../testing/aSlot';
import type { Exercise } from '../types';
import {
  filterBenchmarkExerciseGroups,
  formatExercisesToQueryHistory,
  getBenchmarkDifference,
  getBenchmarkPersonalBest,
  getSortedBenchmarkHistory,
} from './benchmarkHistory';
import type { ExerciseSwaps } from './getAlternativeExercise';

const light = { created_at: '2026-03-01T08:00:00Z', sets: [{ reps: 20, weight: 30, time: 60 }] };
const heavy = { created_at: '2026-05-01T08:00:00Z', sets: [{ reps: 8, weight: 50, time: 60 }] };
const history = [light, { created_at: '2026-04-01T08:00:00Z', sets: [] }, heavy];

test.each([
  ['BENCHMARK_WEIGHT', heavy],
  ['REP_MAX', heavy],
  ['BENCHMARK_REPS', light],
  ['BENCHMARK_TIME', light],
])('the best of %s', (type, best) => {
  expect(getBenchmarkPersonalBest(history, type)).toBe(best.sets[0]);
});

test.each([
  ['more', 60, 'kg', 130, 'lbs', 1],
  ['less', 130, 'lbs', 60, 'kg', -1],
  ['the same as far as it can be typed', 132, 'lbs', 60, 'kg', 0],
  ['more in pounds', 135, 'lbs', 130, 'lb', 5],
  ['a little more', 60.1, 'kg', 50.2, 'kg', 9.9],
])('%s: %s %s after %s %s', (_what, weight, unit, before, oldUnit, difference) => {
  const now = { weight, weight_unit: unit };
  const earlier = { weight: before, weight_unit: oldUnit };
  expect(getBenchmarkDifference(now, earlier, 'REP_MAX')).toBeCloseTo(difference);
  const best = getBenchmarkPersonalBest(
    [earlier, now].map((set) => ({ created_at: '', sets: [set] })),
    'REP_MAX',
  );
  expect(best).toBe(difference > 0 ? now : earlier);
});

test('the history begins with the newest result, and may be empty', () => {
  expect(getSortedBenchmarkHistory(history)[0]).toBe(heavy);
  expect(getSortedBenchmarkHistory(undefined)).toEqual([]);
  expect(getBenchmarkPersonalBest([], 'REP_MAX')).toBeUndefined();
});

test('of the groups only benchmarks are compared, and the groups themselves stay whole', () => {
  const squat = aSlotOf('BENCHMARK_REPS');
  const groups = [
    { group: 'Warm Up', exercises: [aSlot()] },
    { group: 'Test', exercises: [aSlot(), squat] },
  ];
  expect(filterBenchmarkExerciseGroups(groups)).toEqual([{ group: 'Test', exercises: [squat] }]);
  expect(groups[1]?.exercises).toHaveLength(2);
});

test('the history of each exercise that the member does is asked for once', () => {
  const slots = [
    aSlotOf('REP_MAX', { number_of_rep_max: 8 }, { id: 1, exercise: { id: 5 } }),
    aSlotOf('BENCHMARK_REPS', {}, { id: 2, exercise: { id: 5 } }),
    aSlotOf('BENCHMARK_REPS', {}, { id: 3, exercise: { id: 6 } }),
  ];
  const swaps: ExerciseSwaps<Exercise> = {
    70: {
      workoutExercises: {
        3: { WORKOUT: { alternativeExercises: { 6: 9 }, customExercises: { 9: { id: 9 } } } },
      },
    },
  };
  expect(formatExercisesToQueryHistory([{ exercises: slots }], swaps, 70)).toEqual([
    { exerciseId: 5, groupingType: 'REP_MAX', numberOfRepMax: 8 },
    { exerciseId: 9, groupingType: 'BENCHMARK_REPS' },
  ]);
});
